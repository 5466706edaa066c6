/** Resolves with true if the promise succeeds and with false if it fails. Never rejects. */
export const succeeds = (action: Promise<unknown>): Promise<boolean> =>
  action.then(
    () => true,
    () => false,
  );
