/** Waits for all promises, also after a failure. Then rejects with the first failure, if there was any. */
export const allSettled = async (results: readonly Promise<unknown>[]): Promise<void> => {
  const outcomes = await Promise.allSettled(results);
  const failed = outcomes.find(outcome => outcome.status === 'rejected');
  if (failed) throw failed.reason;
};
