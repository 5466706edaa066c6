/*
 * Drives CustomTextInput through DOM events the way keyboards, pastes and fingers do, and checks
 * the text shown, the caret and what the caller receives. Tables cover normalising, refusing,
 * caret positions and when a full or tried number gives way to a new one; single tests cover
 * sequences that depend on earlier events. A bar in a text marks the caret, both in what is fed in
 * and in what is expected. Most tests go through Form, which hands each accepted text back as the
 * new value; the others need a caller that behaves differently.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {Navigation} from '../../platform/navigation';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {AmountField} from './AmountField';
import {CustomTextInput} from './CustomTextInput';
import type {CustomTextInputProps} from './textInput/props';

const onChangeText = jest.fn();
/**
 * Stubbed so that a refusal opens no real notice; the calls are kept to check its type and
 * message.
 */
const showOverlay = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('notice');
const field = () => screen.getByLabelText<HTMLInputElement>('Field');
/** The text with "|" where the caret stands. */
const text = () => {
  const {value, selectionStart} = field();
  return `${value.slice(0, selectionStart!)}|${value.slice(selectionStart!)}`;
};

/** A screen that keeps what it gets. */
const Form = (props: CustomTextInputProps) => {
  // The value prop counts for the first render alone. A rerender can therefore change other props,
  // such as isTried, without touching the typed text.
  const [value, setValue] = useState(props.value);
  const keep = (...change: [string, string?]) => {
    setValue(change[0]);
    onChangeText(...change);
  };
  return <CustomTextInput placeholder="Field" {...props} value={value} onChangeText={keep} />;
};

/** Makes of the text, "|" being the caret, another one, as a keyboard does. */
const edit = (from: string, to: string) => {
  // The bar's index in the marked text equals the caret's offset once the bar is removed, so no
  // correction is needed. Both ends are set alike: nothing is selected.
  const caretIn = (marked: string) => ({
    selectionStart: marked.indexOf('|'),
    selectionEnd: marked.indexOf('|'),
  });
  // The old caret has to be announced before the input event, since the field needs both positions
  // to tell what was added or removed.
  act(() => field().focus());
  fireEvent.select(field(), {target: caretIn(from)});
  // A text that got shorter while the caret stayed put means the Delete key. From "6037|  9911" to
  // "6037| 9911" the caret stays at 4; from "1,|234" to "1|234" it moves from 2 to 1, which is
  // Backspace.
  const isForward = to.length < from.length && to.indexOf('|') === from.indexOf('|');
  const inputType = isForward ? 'deleteContentForward' : undefined;
  fireEvent.input(field(), {inputType, target: {value: to.replace('|', ''), ...caretIn(to)}});
};

const amount = {type: 'amount', keyboardType: 'numeric', fractionDigit: 2} as const;
/**
 * The limit counts digits, not the blanks between groups: 16 digits are shown as 22 characters.
 */
const card = {type: 'card', keyboardType: 'numeric', maxLength: 16} as const;
const numeric = {keyboardType: 'numeric'} as const;
/**
 * The limit leaves out the country letters: "ir" is dropped from a pasted IBAN and 24 digits
 * remain.
 */
const iban = {type: 'iban', keyboardType: 'number-pad', maxLength: 24} as const;
const pad = {keyboardType: 'number-pad'} as const;

// Set before each test because a later one switches to Persian and right to left, while the
// refusals below compare English messages.
beforeEach(() => {
  GlobalStore.multiSet([
    {key: KEYS.CURRENT_LOCALE, value: 'en_us'},
    {key: KEYS.IS_RTL, value: false},
  ]);
  onChangeText.mockClear();
  // mockClear forgets the calls but keeps the stubbed result, so the overlay stays closed in later
  // tests too.
  showOverlay.mockClear();
});

// After the name and the props come the raw input, the text that is both shown and handed on, and,
// for cards, the bare digits as second argument. In "1.250,50" the comma has the last word: the
// point before it separates thousands, which gives 1,250.50. In "5.000.000" both points separate
// groups.
it.each<[string, CustomTextInputProps, string, string, string?]>([
  ['Persian digits of an amount', amount, '۱۲۳۴۵۶۷', '1,234,567'],
  ['Arabic digits of an amount', amount, '١٢٣٤.٥٦', '1,234.56'],
  ['an amount without fraction', {...amount, fractionDigit: 0}, '12.5', '12.'],
  ['blanks in an amount', amount, ' 12 345 ', '12,345'],
  ['Persian digits of a card', card, '۶۰۳۷۹۹۱۱۲۲۳۳۴۴۵۵', '6037  9911  2233  4455', '6037991122334455'],
  ['a card number with blanks', card, '6037 9911 2233 4455', '6037  9911  2233  4455', '6037991122334455'],
  ['a card number with dashes', card, '6037-9911-2233-4455', '6037  9911  2233  4455', '6037991122334455'],
  ['an amount copied from a receipt', amount, '\u200e۱,۲۵۰', '1,250'],
  ['an amount with the separators of Persian', amount, '۱٬۲۳۴٬۵۰۰٫۷', '1,234,500.7'],
  ['an amount with points between its groups', {...amount, fractionDigit: 0}, '5.000.000', '5,000,000'],
  ['an amount with a comma before its fraction', amount, '1.250,50', '1,250.50'],
  ['a number from a text in two directions', pad, '\u2068\u061c12\u206034\u2069', '1234'],
  ['a number pasted with blanks and marks', {...pad, maxLength: 8}, '\u200e1234 5678 \n', '12345678'],
  ['a national code with dashes', {...pad, maxLength: 10}, '۰۰۸-۴۵۱۲۷۹-۴', '0084512794'],
  ['a point among the first digits of a card', card, '12.', '12', '12'],
  ['an IBAN with its country', iban, 'ir20 0170-0000-0000 0123 4567 89', '200170000000000123456789'],
  ['a deposit number with points', numeric, '۰۱۰۰.۱۲.۳', '0100.12.3'],
  ['a deposit number with dashes', {...pad, type: 'deposit'}, '۰۱۰۰-۱۲-۳', '0100-12-3'],
  ['blanks around a code', {...pad, secureTextEntry: true}, ' ۱۲۳۴ ', '1234'],
  ['any text where all may be typed', {allowSecureCharacters: true}, 'a;#%', 'a;#%'],
])('hands on %s in one form', (_, props, typed, ...expected) => {
  render(<Form {...props} />);
  fireEvent.input(field(), {target: {value: typed}});
  expect(onChangeText).toHaveBeenCalledWith(expected[0], expected[1]);
  expect(field().value).toBe(expected[0]);
});

// The first half gives the field a value from outside, the second none, so there it must remember
// by itself what it accepted last. A comma among whole rials is refused in "1,50" because two
// digits make no group and no fraction is allowed.
it.each<[string, CustomTextInputProps, string, string]>([
  ['a sign in a number', numeric, '12-3', 'Entered value is not allowed'],
  ['a sign before a code', pad, '-12', 'Entered value is not allowed'],
  ['a comma in a plain number', numeric, '1,000', 'Character , is not valid'],
  ['a letter in an amount', amount, '1,000a', 'Entered value is not allowed'],
  ['a second point in an amount', amount, '5.000.00', 'Entered value is not allowed'],
  ['a comma among whole rials', {...amount, fractionDigit: 0}, '1,50', 'Entered value is not allowed'],
  ['a letter in a card number', {type: 'card'}, '6037a', 'Entered value is not allowed'],
  ['a point among digits', pad, '12.4', 'Entered value is not allowed'],
  ['a number that is too long', {...pad, maxLength: 8}, '123 456 789', 'The entered value exceeds the limit'],
  ['too many digits of a card', card, '60379911223344556677', 'The entered value exceeds the limit'],
  ['a forbidden character', {}, '5$', 'Character $ is not valid'],
])('refuses %s and shows the last accepted text again', (_, props, typed, message) => {
  const {unmount} = render(<Form {...props} value="5" />);
  fireEvent.input(field(), {target: {value: typed}});
  expect(field().value).toBe('5');
  unmount();

  render(<CustomTextInput placeholder="Field" {...props} onChangeText={onChangeText} />);
  fireEvent.input(field(), {target: {value: '7'}});
  fireEvent.input(field(), {target: {value: typed}});
  expect(field().value).toBe('7');
  // The one call is for the 7. Neither of the two refused inputs reaches the caller, though each
  // opens a notice.
  expect(onChangeText).toHaveBeenCalledTimes(1);
  expect(showOverlay).toHaveBeenCalledTimes(2);
  expect(showOverlay.mock.calls[0]![0].passProps).toMatchObject({type: 'error', message});
});

// No selection is announced here, so the field sees just the old and the new text and must not
// blend them. "1,50" becomes 1.50 because a comma with two digits behind it can't separate
// thousands.
it.each([
  ['500,000', '1,250,000', '1,250,000'],
  ['50,000', '70000', '70,000'],
  ['45,000', '5,150', '5,150'],
  ['5,150', '1,50', '1.50'],
])('over the amount %s, %s is pasted as a whole or not at all', (before, pasted, shown) => {
  render(<Form {...amount} value={before} />);
  fireEvent.input(field(), {target: {value: pasted}});
  expect(field().value).toBe(shown);
});

// The last three texts are the one before, the one the keyboard makes, and the field's answer. A
// point in "1,2|50" leaves two digits behind it and is accepted as 12.50. In "46|,562" it would
// leave three, one more than fractionDigit allows, so text and caret stay. Removing a mere
// separator removes the digit next to it, before it for Backspace and behind it for Delete.
it.each<[string, CustomTextInputProps, string, string, string]>([
  ['a digit typed in the middle', amount, '12|,345', '129|,345', '129|,345'],
  ['a digit that moves the separators', amount, '1|,234', '19|,234', '19|,234'],
  ['a digit typed at the end', amount, '1,234|', '1,2345|', '12,345|'],
  ['a second point', amount, '12.3|', '12.3.|', '12.3|'],
  ['a point that would cut off digits', amount, '1,2|50', '1,2.|50', '12.|50'],
  ['a point that would cut off digits', amount, '46|,562', '46.|,562', '46|,562'],
  ['a digit removed', amount, '1,234|,567', '1,23|,567', '123|,567'],
  ['a digit removed from behind its separator', amount, '1,|234', '1|234', '|234'],
  [
    'a digit removed from before its separator, by the Delete key',
    card,
    '6037|  9911',
    '6037| 9911',
    '6037|  911',
  ],
  ['a Persian digit', numeric, '12|34', '12۵|34', '125|34'],
  ['a digit at the end of a group', card, '6037|  9911', '60375|  9911', '6037  5|991  1'],
  ['a refused character', {}, 'ab|cd', 'ab%|cd', 'ab|cd'],
  ['a digit less of a number that is too long', {...pad, maxLength: 4}, '001234|', '00123|', '00123|'],
])('keeps the caret behind %s', (_, props, from, to, expected) => {
  render(<Form {...props} value={from.replace('|', '')} />);
  edit(from, to);
  expect(text()).toBe(expected);
});

/**
 * Tells the field of a press without moving focus or caret, so a test can separate the two
 * effects.
 */
const press = () => {
  fireEvent.mouseDown(field());
  fireEvent.mouseUp(field());
};

/** Types or pastes at the caret. */
const enter = (entered: string) => {
  // Reads the field anew for each key, so every key builds on the formatted answer to the one
  // before. It inserts at the caret and doesn't replace a selection.
  const {value, selectionStart} = field();
  const caret = selectionStart! + entered.length;
  const next = value.slice(0, selectionStart!) + entered + value.slice(selectionStart!);
  fireEvent.input(field(), {target: {value: next, selectionStart: caret, selectionEnd: caret}});
};

const pin = {...pad, secureTextEntry: true, maxLength: 8};
/**
 * With takesLast the surplus digits push out the first ones: 2029 ends as 29, where the field of
 * two digits without it keeps 12 of 123.
 */
const year = {...pad, maxLength: 2, takesLast: true};

// An array of single digits is typed key by key, a longer string arrives at once like a paste. In
// the first case the 5 clears the full card number although the caret stands in its middle, and 8
// and 9 then join it, since the new number isn't full.
it.each<[string, CustomTextInputProps, string, string[], string]>([
  ['a full number gives way to another', card, '6037  99|11  2233  4455', [...'589'], '589'],
  [
    'a full number gives way to a pasted one',
    card,
    '|6037  9911  2233  4455',
    ['6037991800001111'],
    '6037  9918  0000  1111',
  ],
  ['a surplus digit of the new number is ignored', {...pad, maxLength: 2}, '08|', [...'123'], '12'],
  ['a number that isn’t full goes on', {...pad, maxLength: 4}, '12|', ['3'], '123'],
  ['a PIN that was tried gives way', {...pin, isTried: true}, '12|34', ['5'], '5'],
  [
    'a PIN that was tried gives way to one of full length',
    {...pin, isTried: true},
    '1234|',
    ['12345678'],
    '12345678',
  ],
  ['a PIN that the customer hasn’t typed gives way', pin, '1234|', ['5'], '5'],
  ['a year may be typed with its century', year, '08|', [...'2029'], '29'],
])('%s', (_, props, from, entered, expected) => {
  render(<Form {...props} value={from.replace('|', '')} />);
  const caret = {selectionStart: from.indexOf('|'), selectionEnd: from.indexOf('|')};
  act(() => field().focus());
  fireEvent.select(field(), {target: caret});
  entered.forEach(enter);
  expect(field().value).toBe(expected);
});

// The mark comes, goes and comes again. The first time the field is empty, so 1 and 2 simply make
// 12; the second time 12 has been tried, and 5 replaces it. A field that noticed the mark just
// once would show 125.
it('a PIN may be missing first, and wrong then', () => {
  const {rerender} = render(<Form {...pin} isTried />);
  enter('1');
  rerender(<Form {...pin} />);
  enter('2');
  rerender(<Form {...pin} isTried />);
  enter('5');
  expect(field().value).toBe('5');
});

it('from right to left, whoever touches the room beside a number types on at its end', () => {
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'fa_ir'});
  GlobalStore.set({key: KEYS.IS_RTL, value: true});
  // The clock is held still so that the length of a touch is exact: every touch below lasts one
  // second between pressing and letting go.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(10_000);
  render(<Form {...numeric} value="12" />);
  const touch = (place: number) => {
    fireEvent.mouseDown(field());
    act(() => field().focus());
    field().setSelectionRange(place, place);
    // The finger rests.
    clock.mockReturnValue(Date.now() + 1000);
    fireEvent.mouseUp(field());
  };
  // Place 0 is where the caret lands when the room beside the number is touched; the field moves
  // it to the end. Place 1 lies inside the number, and the touch at 0 after it must still lead to
  // the end.
  touch(0);
  expect(text()).toBe('12|');
  enter('3');
  // The field still has the focus.
  touch(0);
  touch(0);
  enter('4');
  touch(1);
  touch(0);
  enter('5');
  expect(text()).toBe('12345|');
  // A key may lead to the front, a touch before it doesn't count any more.
  touch(5);
  fireEvent.keyDown(field(), {key: 'Home'});
  field().setSelectionRange(0, 0);
  fireEvent(document, new Event('selectionchange'));
  enter('6');
  expect(text()).toBe('6|12345');
  // Gives the tests that follow the real clock again.
  clock.mockRestore();
});

// A deletion shows that the old PIN is being corrected, so 123 stays although it was tried.
// Without the announced selection, 12345 would look like 123 with 45 typed behind it.
it('an old number can be edited, and replaced by one that begins alike', () => {
  render(<Form {...pin} isTried value="1234" />);
  edit('1234|', '123|');
  expect(field().value).toBe('123');
  fireEvent.select(field(), {target: {selectionStart: 0, selectionEnd: 3}});
  fireEvent.input(field(), {target: {value: '12345'}});
  expect(field().value).toBe('12345');
});

// The 5 is dropped because the four digits were typed just now without a break. The press ends
// that run, so the 6 starts a new number.
it('whoever presses into a full field again means to type another number; one who types on doesn’t', () => {
  render(<Form {...pad} maxLength={4} />);
  act(() => field().focus());
  [...'12345'].forEach(enter);
  expect(field().value).toBe('1234');
  press();
  enter('6');
  expect(field().value).toBe('6');
});

// The PIN is neither full nor tried, so it goes on. Taken at the caret's place in front, 34 would
// make 3412, which nobody could notice behind the dots.
it('a PIN that is typed in two goes keeps its order, wherever the caret is', () => {
  render(<Form {...pin} />);
  act(() => field().focus());
  enter('12');
  press();
  fireEvent.select(field(), {target: {selectionStart: 0, selectionEnd: 0}});
  enter('34');
  expect(field().value).toBe('1234');
});

// Rendered without Form because the caller itself empties the value here. The 123 from before must
// not be compared with the pasted text any more.
it('a PIN that was refused and emptied can be pasted again as a whole', () => {
  const {rerender} = render(<CustomTextInput placeholder="Field" {...pin} value="1234" />);
  edit('1234|', '123|');
  rerender(<CustomTextInput placeholder="Field" {...pin} value="" onChangeText={onChangeText} />);
  fireEvent.input(field(), {target: {value: '567890'}});
  expect(onChangeText).toHaveBeenCalledWith('567890', undefined);
});

// The field has no maxLength, so it learns just from isComplete that 123 is full. The 4 must
// neither be added nor start a new number, because the customer is still typing.
it('a caller that takes no longer number keeps it, however many keys follow', () => {
  const Short = () => {
    const [value, setValue] = useState('');
    const take = (text: string) => text.length <= 3 && setValue(text);
    return (
      <CustomTextInput
        placeholder="Field"
        {...pad}
        value={value}
        isComplete={value.length === 3}
        onChangeText={take}
      />
    );
  };
  render(<Short />);
  [...'123456'].forEach(enter);
  expect(field().value).toBe('123');
});

const mobile = {...pad, maxLength: 11};

// The lists hold what the keyboard reports while it hasn't seen the field's answer yet, so each
// text builds on the keyboard's own last one. After "1,2345" the field shows 12,345, yet "1,23456"
// comes next, and the field has to find the one new key in it. Likewise the full mobile number
// gives way to 0, then 09, then 093, while the old digits still stand in front of every report.
it.each<[string, CustomTextInputProps, string, string[], string]>([
  ['keys', amount, '1,234', ['1,2345', '1,23456', '1,234567'], '1,234,567|'],
  ['deletions', amount, '1,234,567', ['1,234,56', '1,234,5'], '12,345|'],
  ['a comma for the point', amount, '12', ['12,', '12,5', '12,50'], '12.50|'],
  ['another number', mobile, '09121234567', ['091212345670', '0912123456709', '09121234567093'], '093|'],
  ['a correction in it', mobile, '09121234567', ['091212345670', '09121234567', '091212345675'], '5|'],
  ['a refused key', {}, 'ab', ['ab%', 'ab%c', 'ab%cd'], 'abcd|'],
  [
    'keys too many, deleted again',
    {...pad, maxLength: 2},
    '1',
    ['12', '123', '1234', '123', '12', '1'],
    '1|',
  ],
  ['a PIN that was tried', {...pin, isTried: true}, '1234', ['12345', '123456'], '56|'],
])(
  'on a phone, quick keys change what stood there before the field’s answer: %s',
  (_, props, first, heard, expected) => {
    render(<Form {...props} value={first} />);
    act(() => field().focus());
    // These events carry no caret: setting the value puts it at the end, where the keys are typed.
    for (const value of heard) fireEvent.input(field(), {target: {value}});
    expect(text()).toBe(expected);
  },
);

// Backspace on the second comma takes the 0 before it, which leaves 125,000. The next report still
// has the old text as its base and lacks one digit more, the 5, which leaves 12,000.
it('two quick deletions beside a separator delete two digits', () => {
  render(<Form {...amount} value="1,250,000" />);
  edit('1,250,|000', '1,250|000');
  fireEvent.input(field(), {target: {value: '1,25000', selectionStart: 4, selectionEnd: 4}});
  expect(field().value).toBe('12,000');
});

// The PIN was tried and 123478 begins with it, so read as typing it would leave 78. The selection,
// though already collapsed, shows that the whole text was replaced.
it('what replaces a selected text is taken whole, also if the phone lets go of the selection first', () => {
  render(<Form {...pin} isTried value="1234" />);
  act(() => field().focus());
  fireEvent.select(field(), {target: {selectionStart: 0, selectionEnd: 4}});
  fireEvent.select(field(), {target: {selectionStart: 4, selectionEnd: 4}});
  fireEvent.input(field(), {target: {value: '123478'}});
  expect(field().value).toBe('123478');
});

it.each([
  ['1,500,000', '150000', '150000'],
  ['', '1,250,000', '1250000'],
  ['12', '12.5', '12.5'],
])('on a phone that garbles separators, the amount %s can become %s', (before, typed, expected) => {
  // Has to be set before rendering, since AmountField reads the manufacturer while it renders.
  GlobalStore.set({key: KEYS.DEVICE_MAN, value: 'HUAWEI'});
  const Amount = () => {
    const [value, setValue] = useState(before);
    return <AmountField placeholder="Field" currency="IRR" value={value} onChangeText={setValue} />;
  };
  render(<Amount />);
  // The caller's value may still hold separators; they are taken out for display, and what is
  // typed comes back without any.
  expect(field().value).toBe(before.replaceAll(',', ''));
  fireEvent.input(field(), {target: {value: typed}});
  expect(field().value).toBe(expected);
});
