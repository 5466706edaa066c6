interface Told {
  message: string;
  /** The bank hasn't said no: it may have happened. */
  isUnknown: boolean;
}

/** What one place has told of an act that may have happened: a refusal of the next attempt doesn't say that it hasn't. */
export class Unheard {
  private message?: string;

  /** The outcome with what still holds of those before it. */
  addTo<Outcome extends Told>(outcome: Outcome): Outcome {
    if (outcome.isUnknown) this.message = outcome.message;
    if (outcome.isUnknown || this.message === undefined) return outcome;
    return {...outcome, message: `${outcome.message}\n${this.message}`, isUnknown: true};
  }
}
