import {isPromise} from '../util/isPromise';

/**
 * Wraps an action so that calling it again does nothing until it has ended. The action must return the promise of
 * what it waits for:
 *
 *     private readonly pay = pressOnce(async () => { ... await Services.pay(...) ... });
 */
export const pressOnce = <Args extends unknown[]>(
  action: (...args: Args) => unknown,
): ((...args: Args) => Promise<void>) => {
  let running = false;
  return async (...args) => {
    if (running) return;
    running = true;
    try {
      const outcome = action(...args);
      if (isPromise(outcome)) await outcome;
    } finally {
      running = false;
    }
  };
};
