import {addedText, type Change} from './caret';

/**
 * What stood in a field before the customer came to it, was filled in, or was tried in vain. It can give way to what
 * they type: nobody looks for the key that deletes before they type a password again.
 */
export class OldText {
  /** What the customer has typed since they came to the field, and the text before: the caller may have kept that. */
  private own: string[] = [];
  /** The text that gave way last. */
  private gone?: Change;

  /** Call when the customer comes to the field, also when they press into it again. */
  readonly begin = (): void => {
    this.own = [];
  };

  /** Call with each text that the field accepts, and the one before. */
  readonly keep = (text: string, before: string): void => {
    this.own = [text, before];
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
    const isOld = before !== '' && (isTried || !this.own.includes(before));
    const added = isOld && givesWay ? addedText(change) : '';
    this.gone = added ? change : undefined;
    return added ? {before: '', caret: 0, typed: added} : change;
  };
}
