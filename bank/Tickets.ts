import {randomInt} from 'node:crypto';
import {Refusal} from './Refusal';
import type {Session} from './sessions';

interface Ticket {
  code: string;
  /** What it was asked for; it is good for nothing else. */
  purpose: string;
  expires: number;
  failures: number;
}

const LIFETIME = 2 * 60_000;
const MOST_FAILURES = 3;

/** The codes that customers get by SMS. Each is good once, in the session that asked for it; a new one replaces it. */
export class Tickets {
  private readonly open = new Map<string, Ticket>();

  /** Gives the code for the message. */
  issue({id}: Session, purpose: string): string {
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    this.open.set(id, {code, purpose, expires: Date.now() + LIFETIME, failures: 0});
    return code;
  }

  use({id}: Session, purpose: string, code: string | undefined): void {
    const ticket = this.open.get(id);
    const isAlive = ticket && ticket.purpose === purpose && ticket.expires > Date.now();
    if (isAlive && ticket.code === code) {
      this.open.delete(id);
      return;
    }
    if (ticket && ++ticket.failures === MOST_FAILURES) this.open.delete(id);
    throw new Refusal('ticket_error');
  }

  expireAll(): void {
    this.open.clear();
  }
}
