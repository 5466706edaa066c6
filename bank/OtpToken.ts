import {createHmac, randomBytes} from 'node:crypto';

const LENGTH = 8;
/** How far a code may be ahead of the last used one: customers press the button without using the code. */
const MOST_SKIPPED = 10;

/** The little device that makes one-time passwords in a customer's hand, as the bank knows it. */
export class OtpToken {
  private readonly secret = randomBytes(20);
  private used = 0;

  /** What it shows at the next press of its button. */
  showNext(): string {
    return this.answer(String(this.used + 1));
  }

  /** What it shows when the customer types in what the bank has asked. */
  answer(challenge: string): string {
    const digest = createHmac('sha256', this.secret).update(challenge).digest();
    return String(digest.readUInt32BE() % 10 ** LENGTH).padStart(LENGTH, '0');
  }

  /** Whether the code is right. After that, neither it nor an earlier one is accepted. */
  useCode(code: string): boolean {
    for (let next = this.used + 1; next <= this.used + MOST_SKIPPED; next++)
      if (this.answer(String(next)) === code) {
        this.used = next;
        return true;
      }
    return false;
  }
}
