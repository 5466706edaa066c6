import {randomUUID} from 'node:crypto';
import {isDeepStrictEqual} from 'node:util';
import {Refusal} from './Refusal';

interface Preview {
  code: string;
  expires: number;
  /** Once it is carried out, or while it is. */
  used?: {request: object; answer: Promise<unknown>};
}

const LIFETIME = 15 * 60_000;

/** What the bank has looked at for a customer, who may have it carried out once. */
export class Previews {
  private readonly previews = new Map<string, Preview>();

  /** Gives the code of the preview. It takes the place of an earlier one of the same payment. */
  remember(payment: string): string {
    const code = randomUUID();
    this.previews.set(payment, {code, expires: Date.now() + LIFETIME});
    return code;
  }

  /**
   * Carries a previewed payment out. The same request once more, as phones and networks send it, gets the same answer.
   * After a refusal the customer may try again. Not every request names the code.
   */
  async carryOut<Answer>(
    payment: string,
    code: string | undefined,
    request: object,
    act: () => Promise<Answer>,
  ): Promise<Answer> {
    const preview = this.previews.get(payment);
    if (!preview || preview.expires < Date.now() || (code !== undefined && code !== preview.code))
      throw new Refusal('invalid_reference_error');
    if (preview.used) {
      if (!isDeepStrictEqual(preview.used.request, request))
        throw new Refusal('DuplicateTransactionException');
      return preview.used.answer as Promise<Answer>;
    }
    const answer = act();
    preview.used = {request, answer};
    try {
      return await answer;
    } catch (refusal) {
      preview.used = undefined;
      throw refusal;
    }
  }
}
