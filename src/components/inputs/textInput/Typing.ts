import type {Typed} from '../../../platform/caret/types';
import {
  addedTo,
  atEnd,
  BACKSPACE,
  countTyped,
  DELETE,
  insertedText,
  keyBetween,
  placeCaret,
  splitAt,
  textOf,
  withoutNext,
  withoutPrevious,
} from './caret';
import {isFull, takeEntry, type Entry, type EntryRules} from './entry';

/** In milliseconds: so long after a finger has lifted, the caret may still follow it. */
const TOUCH = 500;

export interface TypingRules extends EntryRules {
  /** Nobody can add to the text, also where there is no `maxLength`. */
  isComplete?: boolean;
  /** Nobody can aim where they don't see the caret. */
  hidesCaret?: boolean;
  /** A number has the room of its field before it, not behind. */
  fromRight?: boolean;
  /** Returns true if it has handled the text. */
  takePasted?: (text: string) => boolean;
  /** Takes a key that is meant for the field before this one (-1) or for the one behind (1). */
  passOn?: (key: string, by: -1 | 1, isInside?: boolean) => void;
}

/**
 * What somebody types into a field, and where the caret belongs. The phone hears of the app's answers late: a quick key
 * still changes the text that stood there before.
 */
export class Typing {
  /** What the customer sees, or will see in a moment. */
  private answer: Typed;
  /** What the phone's field may hold instead: the last text heard, and the answers since. */
  private older: Typed[] = [];
  /** Whether they go on with a text of their own. Any other one may give way to what they type. */
  private isOwn = false;
  /** How many keys the phone may still show that aren't in the text. */
  private surplus = 0;
  /** Whether the answer to the last key isn't drawn yet. */
  private isDue = false;
  private isDeleting = false;
  private isSelected = false;
  /** The caret may stand before a number only because the customer has touched the room there. */
  private isBeside = false;
  /** When the finger has lifted; never, while it rests on the field. */
  private liftedAt = 0;

  constructor(
    text: string,
    private readonly readRules: () => TypingRules,
  ) {
    this.answer = atEnd(text);
  }

  get text(): string {
    return textOf(this.answer);
  }

  /** From right to left, a number or a Latin text ends at the edge of the field, and has its room before it. */
  get hasRoomAhead(): boolean {
    const isPersian = /(?=\p{L})\p{Script=Arabic}/u.test(this.text);
    return Boolean(this.readRules().fromRight) && this.text !== '' && !isPersian;
  }

  /** A finger touches the field. */
  readonly touch = (): void => {
    this.end();
    this.liftedAt = Infinity;
    // Android says nothing if the caret is put where it was last.
    this.isBeside = true;
  };

  /** The finger lifts. Only then a phone puts the caret where it was. */
  readonly lift = (): void => {
    this.liftedAt = Date.now();
  };

  /**
   * The customer has left the field, or confirmed its text: what they type next may take its place. Until then, the phone
   * will have had the answers to all keys.
   */
  readonly end = (): void => {
    this.isSelected = this.isOwn = false;
    this.older = [];
  };

  /** The cursor has come from a neighbour: what is typed next goes on with the text. */
  readonly goOn = (): void => {
    this.isOwn = true;
    this.surplus = 0;
  };

  /** The caret has moved. Returns whether it belongs behind the text. */
  moveCaret({start, end}: {start: number; end: number}): boolean {
    const isUnseen = Boolean(this.readRules().hidesCaret) && start === end;
    if (start !== end) this.isSelected = true;
    this.isBeside = end === 0 && this.hasRoomAhead && Date.now() - this.liftedAt <= TOUCH;
    return this.isBeside || (isUnseen && end < this.text.length);
  }

  /** A key is pressed. Returns whether that is all; if it changes the text, `hear` follows. */
  press(key: string): boolean {
    const {passOn} = this.readRules();
    const isBefore = passOn !== undefined && key === BACKSPACE && this.text === '';
    this.isDeleting = key === BACKSPACE && !isBefore;
    // A mouse never lifts.
    this.liftedAt = 0;
    if (isBefore) passOn(BACKSPACE, -1);
    return isBefore;
  }

  /** The text in the phone's field has changed. Returns what becomes of it; nothing if all stays as it was. */
  hear(heard: Typed): Entry | undefined {
    const {text, isSelected} = this;
    const found = isSelected ? undefined : this.findKey(heard);
    const added = isSelected ? '' : (found?.key ?? addedTo(text, heard));
    this.older = [heard];
    this.isDue = true;
    this.isDeleting = this.isSelected = false;
    if (found?.isQuick) return this.enter(found.key);
    this.surplus = 0;
    if (added === '') return this.change(heard);
    this.answer = splitAt(text, text.length - heard.behind.length - (added === DELETE ? 1 : 0));
    return this.enter(added);
  }

  /** A key that was pressed in the field before this one (1), or in the one behind (-1). */
  take(key: string, by: -1 | 1): Entry | undefined {
    if (by < 0) this.goOn();
    this.older.push(this.answer);
    this.answer = atEnd(this.text);
    this.isDue = true;
    return this.enter(key);
  }

  /** The field is drawn with a text. Returns where its caret belongs, if the phone may have it elsewhere. */
  draw(text: string): number | undefined {
    const {answer, isDue} = this;
    this.isDue = false;
    if (isDue) {
      // The caller may have had a say in it, and refused a key.
      this.surplus += Math.max(0, countTyped(this.text) - countTyped(text));
      this.answer = placeCaret(text, answer);
      const [heard] = this.older;
      const {ahead, behind} = this.answer;
      return ahead === heard?.ahead && behind === heard.behind ? undefined : ahead.length;
    }
    if (text !== this.text) {
      this.answer = atEnd(text);
      this.end();
    }
    return undefined;
  }

  /**
   * The single key that makes the new text of whatever the phone's field may have held. A quick one was pressed before
   * the phone had the last answer.
   */
  private findKey(heard: Typed): {key: string; isQuick: boolean} | undefined {
    const {answer, older} = this;
    const found = [answer, ...[...older].reverse()].flatMap(held => {
      const key = keyBetween(textOf(held), heard);
      const isQuick = held !== answer;
      return key && (!isQuick || held.behind === heard.behind) ? {key, isQuick} : [];
    });
    return found.find(({key}) => (key === BACKSPACE) === this.isDeleting) ?? found[0];
  }

  /** A key, or a pasted text, comes in at the caret. */
  private enter(key: string): Entry | undefined {
    const {text, answer} = this;
    const {ahead, behind} = answer;
    const rules = this.readRules();
    if (key === DELETE) return this.change({ahead, behind: withoutNext(behind, rules)});
    if (key === BACKSPACE && this.surplus === 0 && text !== '')
      return this.change({ahead: withoutPrevious(ahead, rules), behind});
    if (key === BACKSPACE) {
      // What isn't in the text was ignored, or has gone on to the next field.
      rules.passOn?.(key, this.surplus > 0 ? 1 : -1, behind !== '');
      this.surplus = Math.max(0, this.surplus - 1);
      return undefined;
    }
    if (!this.isOwn && (rules.isComplete || isFull(text, rules))) return this.change(atEnd(key), '');
    const isAtEnd = rules.hidesCaret || (this.isBeside && ahead === '' && this.hasRoomAhead);
    const entry = this.change(isAtEnd ? atEnd(text + key) : {ahead: ahead + key, behind});
    if (key.length > 1 || this.text !== text) return entry;
    this.surplus++;
    if (entry && 'refused' in entry) return entry;
    rules.passOn?.(key, 1, behind !== '');
    return undefined;
  }

  /** `before` is empty if the old text gives way to the new one. */
  private change(typed: Typed, before = this.text): Entry | undefined {
    const rules = this.readRules();
    const text = textOf(typed);
    // The field's own rules refuse the "+" of a pasted number, also when one digit of it is changed.
    const isPasted = insertedText(this.text, text).length > 1 || /\D/.test(this.text);
    const isTaken = isPasted && rules.takePasted?.(text);
    const entry = isTaken ? {text} : takeEntry(text, {...rules, before});
    this.isBeside = false;
    if ('refused' in entry) {
      this.answer = splitAt(this.text, this.text.length - typed.behind.length);
      return entry;
    }
    this.isOwn = true;
    this.answer = placeCaret(entry.text, rules.hidesCaret ? atEnd(text) : typed);
    return isTaken ? undefined : entry;
  }
}
