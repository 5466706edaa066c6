/*
 * Renders the deposit field in a DOM and types into its textboxes, then checks the number that the
 * caller gets and where the cursor stands. The pattern in GlobalStore decides how many textboxes
 * there are, so a test sets it before it renders. Form plays a screen that owns the number: it
 * records a change and hands it back as the value, so the fields show what has been joined and
 * split again. The tests share that recorder and look at its last call.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {createRef, useState} from 'react';
import {Navigation} from '../../platform/navigation';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {getDepositNumberFault, isDepositNumberReady} from '../../util/depositNumber';
import {DepositInput, type DepositField} from './DepositInput';

const typed = jest.fn();

const Form = ({first = ''}) => {
  const [number, setNumber] = useState(first);
  const change = (text: string) => {
    typed(text);
    setNumber(text);
  };
  return <DepositInput value={number} onChangeText={change} />;
};

const use = (depositPattern: string) => GlobalStore.set({key: KEYS.DEPOSIT_PATTERN, value: depositPattern});
const fields = () => screen.getAllByRole<HTMLInputElement>('textbox');
const type = (field: number, value: string) => fireEvent.change(fields()[field]!, {target: {value}});

test('the cursor goes from part to part, and back from one that is emptied', () => {
  use('####-###-#');
  render(<Form />);
  type(0, '۰۱۰۴');
  expect(document.activeElement).toBe(fields()[1]);
  type(1, '31');
  expect(document.activeElement).toBe(fields()[1]);
  type(1, '');
  expect(document.activeElement).toBe(fields()[0]);
  // Whoever has emptied a part goes on typing it there.
  type(0, '0104۵');
  expect(fields().map(({value}) => value)).toEqual(['0104', '5', '']);
  expect(document.activeElement).toBe(fields()[1]);
  // Whoever goes back to a part by themself types that one anew.
  type(1, '');
  fireEvent.mouseDown(fields()[0]!);
  type(0, '01045');
  // The first part was full when it was touched, so the 5 added to 0104 replaces it instead of
  // passing on to the next part.
  expect(fields().map(({value}) => value)).toEqual(['5', '', '']);
  type(0, '');
  type(0, '0104');
  type(2, '7');
  // An empty part keeps its dash; otherwise the 7 would be read as the second part.
  expect(typed).toHaveBeenLastCalledWith('0104--7');
  // Deleting goes on in the part before an emptied one.
  type(2, '');
  type(1, '31');
  type(1, '');
  type(0, '010');
  type(0, '0');
  expect(typed).toHaveBeenLastCalledWith('0--');
  type(0, '0104');
  type(2, '7');
  // Quick keys still arrive in the part that they have completed: the phone hears late where the cursor goes.
  type(0, '010');
  fields()[0]!.focus();
  // With its focus replaced, the second input never takes the cursor, and the next keys still
  // arrive in the first. The 3 and the 1 behind the full 0104 must nevertheless end up together as
  // 31.
  fields()[1]!.focus = jest.fn();
  type(0, '0104');
  type(0, '01043');
  type(0, '010431');
  expect(fields().map(({value}) => value)).toEqual(['0104', '31', '7']);
});

test('a mistake in the last digit of a part is deleted from the next one, where the cursor has gone', () => {
  use('####-###-#');
  render(<Form />);
  type(0, '0105');
  fireEvent.keyDown(fields()[1]!, {key: 'Backspace'});
  expect(typed).toHaveBeenLastCalledWith('010--');
  expect(document.activeElement).toBe(fields()[0]);
});

test('one key too many inside a part goes on to the next one, but never replaces it', () => {
  use('####-###-#');
  render(<Form first="0104-21-7" />);
  const insert = (value: string, caret: number) =>
    fireEvent.input(fields()[1]!, {target: {value, selectionStart: caret, selectionEnd: caret}});
  insert('201', 2);
  // The caret shows that 9 is the new digit in 2091, not the 1 at the end. It is too much for 201,
  // and as the last part holds 7, it is dropped. Once that part is empty, the same key lands
  // there.
  insert('2091', 3);
  expect(typed).toHaveBeenLastCalledWith('0104-201-7');
  type(2, '');
  insert('2091', 3);
  expect(typed).toHaveBeenLastCalledWith('0104-201-9');
});

// The second one has no dashes, so the pattern has to cut its eight digits into 4, 3 and 1.
test.each(['\u200e۰۱۰۴-۳۱۰-۷', '01043107'])('%s can be pasted as a whole, into any part', copied => {
  use('####-###-#');
  render(<Form first="99--" />);
  type(1, copied);
  expect(fields().map(({value}) => value)).toEqual(['0104', '310', '7']);
  expect(typed).toHaveBeenLastCalledWith('0104-310-7');
});

test('without a pattern one field takes the number, whichever digits the keyboard has', () => {
  use('');
  render(<Form first="12" />);
  expect(fields().map(({value}) => value)).toEqual(['12']);
  type(0, '۱۲-۳');
  expect(typed).toHaveBeenLastCalledWith('123');
});

test('it keeps the number itself for a screen that only asks', () => {
  use('####-###-#');
  const showOverlay = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');
  const [completed, forget] = [jest.fn(), jest.fn()];
  const field = createRef<DepositField>();
  const told = {onDepositNumberCompleted: completed, setDepositInfo: forget};
  render(<DepositInput ref={field} initialValue="0104-310-" {...told} />);
  expect(field.current?.isValid()).toBe(false);
  expect(showOverlay).toHaveBeenCalledTimes(1);
  type(2, '7');
  expect(completed).toHaveBeenLastCalledWith('0104-310-7');
  expect([field.current?.isValid(), field.current?.getValue()]).toEqual([true, '0104-310-7']);
  type(0, '');
  // One call in all: neither the first drawing nor the completed number makes the caller drop the
  // owner.
  expect(forget.mock.calls).toEqual([[undefined, '']]);
});

// Not ready doesn't mean faulty: 010 is too short for "####" and loads no owner, yet isValid would
// accept it. A part may also be shorter than its pattern, as the 3 in 0104-3-7, but not empty.
test.each([
  ['####-###-#', '', false, 'transfer.validation.enterDeposit'],
  ['####-###-#', '0104--7', false, 'transfer.validation.depositIsNotValid'],
  ['####-###-#', '0104-3-7', true, undefined],
  ['####', '010', false, undefined],
  ['####', '0104', true, undefined],
  ['', '0104', false, undefined],
])('with the pattern "%s" the number "%s" is ready: %s', (pattern, number, isReady, fault) => {
  use(pattern);
  expect([isDepositNumberReady(number), getDepositNumberFault(number)]).toEqual([isReady, fault]);
});
