import {randomUUID} from 'node:crypto';
import {isDeepStrictEqual} from 'node:util';
import {Refusal} from './Refusal';

interface Preview {
  code: string;
  expires: number;
  /** Set as soon as the payment is being carried out. */
  used?: {request: object; answer: Promise<unknown>};
}

const LIFETIME = 15 * 60_000;

/** Previewed payments. Each can be carried out once, within 15 minutes. */
export class Previews {
  private readonly previews = new Map<string, Preview>();

  /** Returns the preview's code. A new preview of the same payment replaces the earlier one. */
  remember(payment: string): string {
    const code = randomUUID();
    this.previews.set(payment, {code, expires: Date.now() + LIFETIME});
    return code;
  }

  /**
   * Carries out a previewed payment. The same request sent again gets the same answer and pays nothing more; a
   * different one is refused. After a refusal, the customer may try again. `code` is undefined for requests that don't
   * carry it.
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
