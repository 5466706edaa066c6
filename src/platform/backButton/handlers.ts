import type {BackHandler} from './types';

let handlers: readonly BackHandler[] = [];

export const addHandler = (handler: BackHandler): {remove(): void} => {
  // A new function for each call: if a handler was added twice, `remove` takes away only its own entry.
  const entry = () => handler();
  handlers = [entry, ...handlers];
  return {remove: () => void (handlers = handlers.filter(other => other !== entry))};
};

export const pressBack = (): boolean => handlers.some(handler => handler());
