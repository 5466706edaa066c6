/**
 * Keeps answers to their questions. Whoever asks for something that can be asked anew (a search, a filter, another
 * card) learns whether the answer still counts when it comes:
 *
 *     const isLatest = this.searches.ask();
 *     const rows = await Services.search(query);
 *     if (isLatest()) this.setState({rows});
 */
export class LatestOnly {
  private asked = 0;

  ask(): () => boolean {
    const question = ++this.asked;
    return () => question === this.asked;
  }

  /** No answer under way counts any more: the screen has gone, or another customer has logged in. */
  forget(): void {
    this.asked++;
  }
}
