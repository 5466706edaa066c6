import {addedText, type Change} from './caret';

/**
 * What stood in a field before the customer came to it, was filled in, or was tried in vain. It can give way to what
 * they type: nobody looks for the key that deletes before they type a password again.
 */
export class OldText {
  /** The last two texts that the customer has typed since they came to the field: whoever draws it may refuse one. */
  private own: (string | undefined)[] = [];
  /** The text that gave way last. */
  private gone?: Change;

  /** Call when the customer comes to the field. */
  readonly begin = (): void => {
    this.own = [];
  };

  /** Call with each text that the field accepts. */
  readonly keep = (text: string): void => {
    this.own = [text, this.own[0]];
  };

  /** The change without the old text, if that is to give way. */
  readonly leaveOut = (
    change: Change,
    {isTried, givesWay}: {isTried: boolean; givesWay: boolean},
  ): Change => {
    const {before} = change;
    // On a phone, quick keys still arrive behind the text that has just given way.
    const late = this.gone ? addedText({...this.gone, typed: change.typed}) : '';
    if (late.length > before.length && late.startsWith(before))
      return {before, caret: before.length, typed: late};
    const isOld = isTried || !this.own.includes(before);
    const added = isOld && givesWay ? addedText(change) : '';
    this.gone = added ? change : undefined;
    return added ? {before: '', caret: 0, typed: added} : change;
  };
}
