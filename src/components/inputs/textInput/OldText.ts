import {addedText, type Change} from './caret';

/**
 * What stood in a field before the customer came to it, was filled in, or was tried in vain. It can give way to what
 * they type: nobody looks for the key that deletes before they type a password again.
 */
export class OldText {
  /** What the customer has typed since they came to the field, and the text before it: the caller may refuse the new one. */
  private own: string[] = [];
  /** The caller has changed what the customer typed: whatever stands there now is theirs. */
  private isTaken = false;
  /** The text that gave way last. */
  private gone?: Change;

  /** Call when the customer comes to the field, also when they press into it again. */
  readonly begin = (): void => {
    this.own = [];
    this.isTaken = false;
  };

  /** Call with each text that the field accepts, and the one before. */
  readonly keep = (text: string, before: string): void => {
    this.own = [text, before];
    this.isTaken = false;
  };

  /** Call when the caller has made something else of what was typed. */
  readonly take = (): void => {
    this.isTaken = true;
  };

  /** The change without the old text, if that is to give way. */
  readonly leaveOut = (
    change: Change,
    {isTried, givesWay}: {isTried: boolean; givesWay: boolean},
  ): Change => {
    const {gone} = this;
    const {before, isSelected} = change;
    this.gone = undefined;
    if (isSelected || before === '') return change;
    // On a phone, quick keys still arrive behind the text that has just given way.
    const late = gone ? addedText({...gone, typed: change.typed}) : '';
    if (late.length > before.length && late.startsWith(before)) {
      this.gone = gone;
      return {before, caret: before.length, typed: late};
    }
    const isOwn = this.isTaken || this.own.includes(before);
    const added = givesWay && (isTried || !isOwn) ? addedText(change) : '';
    if (added === '') return change;
    this.gone = change;
    return {before: '', caret: 0, typed: added};
  };
}
