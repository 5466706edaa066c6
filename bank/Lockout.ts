import {Refusal} from './Refusal';

const MOST_FAILURES = 5;

/** Nobody may go on guessing a password. */
export class Lockout {
  private readonly failures = new Map<string, number>();

  check(username: string): void {
    if ((this.failures.get(username) ?? 0) >= MOST_FAILURES) throw new Refusal('block_user_error');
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
