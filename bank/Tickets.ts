import {randomInt} from 'node:crypto';

export const TICKET_LENGTH = 6;
const LIFETIME = 2 * 60_000;

/** What a code is asked for; it is good for nothing else. */
export interface Purpose {
  type: string;
  /** Where the money comes from and goes to. */
  source?: string | number;
  destination?: string | number;
  amount?: number | string;
}

const describe = ({type, source = '', destination = '', amount}: Purpose): string =>
  [type, source, destination, amount === undefined ? '' : Number(amount)].join(' ');

/** The codes that customers get by SMS. Each is good once, for whoever asked for it; a new one replaces it. */
export class Tickets {
  private readonly open = new Map<string, {code: string; purpose: string; expires: number}>();

  /** Gives the code for the message. */
  issue(holder: string, purpose: Purpose): string {
    const code = String(randomInt(10 ** TICKET_LENGTH)).padStart(TICKET_LENGTH, '0');
    this.open.set(holder, {code, purpose: describe(purpose), expires: Date.now() + LIFETIME});
    return code;
  }

  /** Whether it is the right code. Then it is used up. */
  take(holder: string, purpose: Purpose, code: string | undefined): boolean {
    const ticket = this.open.get(holder);
    const isRight =
      ticket?.code === code && ticket?.purpose === describe(purpose) && ticket.expires > Date.now();
    if (isRight) this.open.delete(holder);
    return isRight;
  }

  expireAll(): void {
    this.open.clear();
  }
}
