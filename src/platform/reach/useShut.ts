import type {UseShut} from './types';

export const useShut: UseShut = covered => covered;
