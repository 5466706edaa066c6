import type {OnMenuKey} from './types';

/** Not needed on a phone: the screen reader offers the same actions. */
export const onMenuKey: OnMenuKey = () => ({});
