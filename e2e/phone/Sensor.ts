/** What stands in the way, in the words of the library for secrets. */
export const REFUSALS = {
  cancelled: 'User canceled the authentication. Cancel',
  locked: 'Lockout. Too many attempts. Try again later.',
  lockedForGood: 'Lockout permanent. Too many attempts. Fingerprint sensor disabled.',
};

/** Asks for the finger of the phone's owner, in a window of the phone's own. */
export class Sensor {
  private settle?: (refusal?: string) => void;
  /** Another app lies in front of the one that asks. */
  isCovered = false;

  constructor(private readonly events: string[]) {}

  get isAsking(): boolean {
    return this.settle !== undefined;
  }

  ask(title: string): Promise<void> {
    if (this.settle) return Promise.reject(new Error('Authentication is already in progress'));
    if (this.isCovered) {
      // Nothing is shown, nobody hears of it, and who asks later is refused.
      this.settle = () => undefined;
      return new Promise(() => undefined);
    }
    this.events.push(`Asked: ${title}`);
    return new Promise((resolve, reject) => {
      this.settle = refusal => {
        this.settle = undefined;
        if (refusal) reject(new Error(`Could not Authenticate the user: ${refusal}`));
        else resolve();
      };
    });
  }

  answer(refusal?: string): void {
    this.settle?.(refusal);
  }

  forget(): void {
    this.settle = undefined;
  }
}
