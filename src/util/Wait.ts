/** Counts down from a number of seconds. A change of the phone's clock can't make it last longer. */
export class Wait {
  readonly startedAt = Date.now();
  private readonly runningSince = performance.now();

  constructor(private readonly seconds: number) {}

  /** Below zero when it is over. */
  secondsLeft(): number {
    // The clock can be set back, and `performance.now()` may stop while the phone sleeps: the larger value is right.
    const elapsed = Math.max(Date.now() - this.startedAt, performance.now() - this.runningSince);
    return this.seconds - Math.round(elapsed / 1000);
  }
}
