import {Refusal} from './Refusal';

const MOST_FAILURES = 5;

/** Nobody may go on guessing a password, a PIN or whose card it is. */
export class Lockout {
  private readonly failures = new Map<string, number>();

  check(username: string, refusal = 'block_user_error'): void {
    if ((this.failures.get(username) ?? 0) >= MOST_FAILURES) throw new Refusal(refusal);
  }

  countFailure(username: string): void {
    this.failures.set(username, (this.failures.get(username) ?? 0) + 1);
  }

  forgetFailures(username: string): void {
    this.failures.delete(username);
  }

  /** Only a branch can help a customer who is locked out. */
  lock(username: string): void {
    this.failures.set(username, MOST_FAILURES);
  }
}
