import {Refusal} from './Refusal';

const MOST_FAILURES = 5;

/** Nobody may go on guessing a password, a PIN, a code or whose card it is. */
export class Lockout {
  private readonly failures = new Map<string, number>();

  /**
   * Gives what the right secret opens, and refuses a wrong one. The target says which secret it is, and whose: after a
   * few wrong ones not even the right one helps, until a right one was given in time.
   */
  open<Opened>(
    target: string,
    open: () => Opened | false | undefined,
    {wrong, locked = 'block_user_error'}: {wrong: string; locked?: string},
  ): Opened {
    const failures = this.failures.get(target) ?? 0;
    if (failures >= MOST_FAILURES) throw new Refusal(locked);
    const opened = open();
    if (!opened) {
      this.failures.set(target, failures + 1);
      throw new Refusal(wrong);
    }
    this.failures.delete(target);
    return opened;
  }

  /** Only a branch can help a customer who is locked out. */
  lock(target: string): void {
    this.failures.set(target, MOST_FAILURES);
  }
}
