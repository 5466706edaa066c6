import type {BackHandler} from './types';

let handlers: readonly BackHandler[] = [];

export const addHandler = (handler: BackHandler): {remove(): void} => {
  // Of its own, so that a handler given twice is removed once.
  const entry = () => handler();
  handlers = [entry, ...handlers];
  return {remove: () => void (handlers = handlers.filter(other => other !== entry))};
};

export const pressBack = (): boolean => handlers.some(handler => handler());
