/**
 * Ignores outdated answers. Use it for requests that the customer can replace by another one before the answer comes,
 * such as a search or a filter:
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

  /** Makes all answers still to come outdated. Call it when the screen closes or another customer logs in. */
  forget(): void {
    this.asked++;
  }
}
