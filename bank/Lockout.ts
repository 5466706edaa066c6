import {Refusal} from './Refusal';

const MOST_FAILURES = 5;

/** Stops whoever tries out passwords, PINs, codes or owners of cards: five wrong ones in a row lock the secret. */
export class Lockout {
  private readonly failures = new Map<string, number>();

  /**
   * Returns what `open` finds, or refuses with `wrong` when it finds nothing. `target` names the secret and its owner;
   * once that is locked, even the right secret is refused, with `locked`.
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

  /** Call when its owner has chosen a new one. */
  unlock(target: string): void {
    this.failures.delete(target);
  }

  /** Locks it at once. */
  lock(target: string): void {
    this.failures.set(target, MOST_FAILURES);
  }
}
