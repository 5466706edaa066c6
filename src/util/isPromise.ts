/** Don't test for `instanceof Promise`: where the engine's promises are replaced, an async function returns others. */
export const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof (value as PromiseLike<unknown> | null | undefined)?.then === 'function';
