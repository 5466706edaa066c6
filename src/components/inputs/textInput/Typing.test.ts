/*
 * Checks that typing comes to the same whether the phone's field takes over each answer at once or
 * only after the last key. A simulated field edits its own text, reports it through `press` and
 * `hear`, and then lets `draw` place the caret. The later tests call `Typing` directly, with texts
 * that a phone may still hold after the app has changed its own.
 */
import type {Typed} from '../../../platform/caret/types';
import {atEnd, BACKSPACE, splitAt, textOf} from './caret';
import {Typing, type TypingRules} from './Typing';

/** A phone's field: it has the app's answers at once, or not before the customer rests. */
class Field {
  readonly typing: Typing;
  readonly passedOn: string[] = [];
  private text: Typed;
  private answer?: Typed;

  constructor(
    marked: string,
    rules: TypingRules,
    private readonly isQuick: boolean,
  ) {
    this.text = splitAt(marked.replace('|', ''), marked.indexOf('|'));
    // The direction stands before the key: "15" is a 5 for the field behind, "-1⌫" a deletion for
    // the one before.
    const passOn = (key: string, by: number) => this.passedOn.push(`${by}${key === BACKSPACE ? '⌫' : key}`);
    this.typing = new Typing(textOf(this.text), () => ({numeric: true, passOn, ...rules}));
  }

  /** "⌫" deletes, "!" touches where the caret is. */
  press(key: string) {
    if (key === '!') return this.typing.touch();
    const {ahead, behind} = this.text;
    const isDone = this.typing.press(key === '⌫' ? BACKSPACE : key);
    // With nothing ahead of the caret, a deletion changes no text, so there is nothing to hear.
    if (isDone || (key === '⌫' && ahead === '')) return;
    if (key === '⌫') this.text = {ahead: ahead.slice(0, -1), behind};
    else this.text = {ahead: ahead + key, behind};
    this.typing.hear(this.text);
    const {text} = this.typing;
    const caret = this.typing.draw(text);
    // Without a caret from `draw`, what the phone holds is already right.
    this.answer = caret === undefined ? this.text : splitAt(text, caret);
    // A quick field goes on from its raw text: 1234567 is heard without commas, and only the last
    // answer is shown.
    if (!this.isQuick) this.rest();
  }

  rest() {
    this.text = this.answer ?? this.text;
  }

  get shown(): string {
    return `${this.text.ahead}|${this.text.behind}`;
  }
}

const type = (from: string, keys: string, rules: TypingRules, isQuick: boolean) => {
  const field = new Field(from, rules, isQuick);
  for (const key of keys) field.press(key);
  field.rest();
  return [field.shown, field.passedOn.join(' ')];
};

const amount = {type: 'amount'} as const;
const card = {type: 'card'} as const;
const two = {maxLength: 2, digitsOnly: true};

test.each<[string, TypingRules, string, string, string, string?]>([
  ['an amount', amount, '|', '1234567', '1,234,567|'],
  ['digits deleted behind separators', amount, '1,234,567|', '⌫⌫⌫⌫', '123|'],
  ['a digit deleted and typed again', amount, '1,234|', '⌫⌫56', '1,256|'],
  ['the digit before a separator', amount, '1,250,|000', '⌫⌫', '12|,000'],
  ['digits in the middle', card, '60|37  9911', '55', '6055|  3799  11'],
  ['a full number that is typed anew', two, '12|', '!345', '34|', '15'],
  ['deletions beyond the first digit', two, '1|', '⌫⌫⌫', '|', '-1⌫ -1⌫'],
  ['an amount touched in the room before it', {...amount, fromRight: true}, '|12', '!50000', '1,250,000|'],
  ['another first digit', {...amount, fromRight: true}, '5|,000', '⌫7', '7|,000'],
])('%s: quick keys and calm ones come to the same', (_, rules, from, keys, shown, passedOn = '') => {
  const ends = [false, true].map(isQuick => type(from, keys, rules, isQuick));
  expect(ends).toEqual([
    [shown, passedOn],
    [shown, passedOn],
  ]);
});

// The text is full at 12, so 3 and 4 go on and count as surplus. Two deletions follow them to the
// neighbour; the third removes the 2.
test('quick keys behind a full text have gone on to the neighbour, and so do their deletions', () => {
  expect(type('1|', '234⌫⌫⌫', two, true)).toEqual(['1|', '13 14 1⌫ 1⌫']);
});

test('a key that comes from a neighbour counts also before the phone shows it', () => {
  const typing = new Typing('', () => ({numeric: true, maxLength: 3}));
  typing.take('3', 1);
  typing.draw('3');
  // The phone's field was still empty.
  typing.hear(atEnd('1'));
  // The 1 fits no single change of "3", but it does fit the empty text held before, so it is added
  // behind the 3.
  expect(typing.text).toBe('31');
});

test.each([
  ['emptied, and pasted into', '500', '', '5000'],
  ['filled, and emptied by an iPhone at the next key', '1', '123456', ''],
])('a field that the app has %s', (_, typed, set, heard) => {
  const typing = new Typing('', () => ({numeric: true}));
  typing.hear(atEnd(typed));
  typing.draw(typed);
  // The first `draw` settles the answer that was due; this one counts as the app's own change and
  // forgets older texts. Otherwise "5000" would look like a quick 0 typed behind "500".
  typing.draw(set);
  typing.hear(atEnd(heard));
  expect(typing.text).toBe(heard);
});

// One text lacks the last digit, the other has it replaced. Both still go to `takePasted`, because
// the old text holds a "+", which `digitsOnly` would refuse.
test.each(['+98912345678', '+989123456780'])('a pasted +989123456789 can become %s', next => {
  const takePasted = (text: string) => text.startsWith('+');
  const typing = new Typing('+989123456789', () => ({numeric: true, digitsOnly: true, takePasted}));
  typing.hear(atEnd(next));
  expect(typing.text).toBe(next);
});

test('a quick deletion of a key that the caller has refused', () => {
  const typing = new Typing('1234', () => ({}));
  typing.hear(atEnd('12345'));
  typing.draw('1234');
  typing.press(BACKSPACE);
  // The refused 5 left a surplus of one. This deletion uses it up, so the 4 stays.
  typing.hear(atEnd('1234'));
  expect(typing.text).toBe('1234');
});
