/** So many seconds from now on. It never lasts longer than that, whatever the phone's clock is set to meanwhile. */
export class Wait {
  readonly startedAt = Date.now();
  private readonly runningSince = performance.now();

  constructor(private readonly seconds: number) {}

  /** Below zero when it is over. */
  secondsLeft(): number {
    // The clock goes on while the phone sleeps, but it can be set back; with the running time it's the other way round.
    const elapsed = Math.max(Date.now() - this.startedAt, performance.now() - this.runningSince);
    return this.seconds - Math.round(elapsed / 1000);
  }
}
