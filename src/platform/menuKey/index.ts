import type {OnMenuKey} from './types';

/** There the screen reader offers it. */
export const onMenuKey: OnMenuKey = () => ({});
