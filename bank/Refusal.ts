/** Thrown where the bank says no: the app turns the key into words. */
export class Refusal extends Error {
  constructor(
    readonly key: string,
    readonly details: {status?: number; reason?: string; message?: string} = {},
  ) {
    super(key);
  }
}
