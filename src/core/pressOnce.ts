/**
 * An action that counts once: until it has ended, calling it again does nothing. What it must wait for is the promise
 * that it returns:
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
      if (outcome instanceof Promise) await outcome;
    } finally {
      running = false;
    }
  };
};
