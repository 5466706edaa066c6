/** Remembers what the customer has chosen until the bank has saved it: until then the bank would name the one before. */
export class UnsavedChoice {
  private unsaved?: string;
  private saving: Promise<unknown> = Promise.resolve();

  constructor(private readonly saveAtBank: (number: string) => Promise<unknown>) {}

  /** One after the other, so that the bank keeps the last choice. */
  save(number: string): void {
    this.unsaved = number;
    this.saving = this.saving
      .then(() => this.saveAtBank(number))
      .then(() => {
        if (this.unsaved === number) this.unsaved = undefined;
      })
      .catch(() => undefined);
  }

  /** Returns the choice that isn't saved yet. If saving it has failed, for example without a network, tries again. */
  resume(): string | undefined {
    const {unsaved} = this;
    if (unsaved) void this.saving.then(() => this.unsaved === unsaved && this.save(unsaved));
    return unsaved;
  }
}
