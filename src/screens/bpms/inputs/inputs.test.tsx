/*
 * Tests the form's fields from the outside: `show` renders one field from a parameter, the test
 * types or presses, and the answer is taken through `takeAnswer`. An answer is undefined when the
 * field is empty, 'invalid' when it holds the form up, and otherwise the bare value. Messages and
 * action lists are mocked, so what is checked is the answer and the texts on the screen.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react';
import type {BpmsInput} from '../../../components/inputs/formField/contract';
import {takeAnswer} from '../../../components/inputs/formField/takeAnswer';
import type {BpmsParameter} from '../../../server/services/bpmsForms';
import {filePicker, type PickedFile} from '../../../platform/filePicker';
import {onceSeen} from '../../../platform/reach/testing/onceSeen';
import {GlobalStore} from '../../../store/GlobalStore';
import {BpmsField} from './BpmsField';
import {getFileErrors} from './fileRules';

// Its reader is compiled code, which these tests can't load.
jest.mock('../../../platform/codeCamera', () => ({}));
// Without a factory, Jest mocks the module itself: `showError` and `showSuccess` open nothing
// here.
jest.mock('../../../core/overlays/show');
// Chooses the first action at once.
jest.mock('../../../components/overlays/ActionListModal', () => ({
  showActions: ([first]: {onPress: () => unknown}[]) => void first?.onPress(),
}));

/**
 * Fills in an id and a title, which the parameter may override, and returns the means to type and
 * to take the answer. The loose type of `value` lets a test give only the parts it needs.
 */
const show = (parameter: Omit<Partial<BpmsParameter>, 'value'> & {value: object}) => {
  // The tests look for English labels and errors, so the locale is set before rendering.
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  const control: {current?: BpmsInput | null} = {};
  const full = {id: 'asked', title: 'Asked', ...parameter} as BpmsParameter;
  render(
    <BpmsField
      parameter={full}
      ref={input => {
        control.current = input;
      }}
    />,
  );
  // Matches a field with any placeholder. `getBy` throws when it finds several, so only one such
  // field may be on the screen.
  const type = (value: string) => fireEvent.change(screen.getByPlaceholderText(/./), {target: {value}});
  const answer = () => {
    let taken: ReturnType<typeof takeAnswer>;
    // Taking an answer can also put an error on the field; `act` lets React draw it before the
    // next check.
    act(() => void (taken = takeAnswer(control.current!, full.required)));
    return taken && taken !== 'invalid' ? taken.value : taken;
  };
  return {type, answer};
};

test.each([
  ['AMOUNT', '1234', '1,234', '1234'],
  ['AMOUNT', '1234.5', '1,234.5', '1234.5'],
  ['AMOUNT', '0', '0', '0'],
  ['STRING', 'one, two', 'one, two', 'one, two'],
])('an untouched %s of %s shows %s and is answered as it came', (valueType, values, shown, answered) => {
  const {answer} = show({value: {valueType, values, definitionValues: {CURRENCY: ['EUR']}}});
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe(shown);
  expect(answer()).toBe(answered);
});

// Typed 1234 is shown as 1,234: five characters but four digits, so it is too short. 12345 fits
// although its separator makes six characters. The sixth digit is refused and the former answer
// stays.
test('the separators of an amount count for nothing; one digit too many is not taken', () => {
  const {type, answer} = show({minLength: 5, maxLength: 5, value: {valueType: 'AMOUNT'}});
  type('1234');
  expect(answer()).toBe('invalid');
  type('12345');
  expect(answer()).toBe('12345');
  type('123456');
  expect(screen.getByText('The entered value exceeds the limit')).toBeTruthy();
  expect(answer()).toBe('12345');
});

// The comma is allowed because the text came with one. The semicolon didn't, so that whole change
// is dropped and the text before it stays.
test('a text that came with a comma can be corrected, and gets no other forbidden character', () => {
  const {type, answer} = show({value: {valueType: 'STRING', values: 'Vanak, 12'}});
  type('Vanak, 13');
  type('Vanak, 13;');
  expect(answer()).toBe('Vanak, 13');
});

// Persian digits and their decimal sign become 12.5. A comma that groups three digits is dropped,
// while 12,5 is refused rather than read as 125 or 12.5. Blanks and the direction mark U+200F are
// cut off the ends, but leading zeros stay. Blanks alone count as empty, which a required field
// doesn't allow.
test.each([
  ['NUMBER', '۱۲٫۵', '12.5'],
  ['NUMBER', '1,200', '1200'],
  ['NUMBER', '12,5', 'invalid'],
  ['NUMBER', '1,2.5', '12.5'],
  ['STRING', ' 0012345678\u200f ', '0012345678'],
  ['STRING', '   ', 'invalid'],
  ['IBAN', '62054', 'invalid'],
  ['CARD', '9097 0110', 'invalid'],
])('a required %s typed as "%s" is answered as %s', (valueType, typed, answered) => {
  const {type, answer} = show({required: true, maxLength: 10, value: {valueType}});
  type(typed);
  expect(answer()).toBe(answered);
});

test('a password is answered exactly as it was typed', () => {
  const {type, answer} = show({value: {valueType: 'PASSWORD'}});
  type('p@ss,#1!');
  expect(answer()).toBe('p@ss,#1!');
});

test.each([
  ['true', 'true'],
  [['true'], 'true'],
  [true, 'true'],
  ['false', 'false'],
  [undefined, 'false'],
])('an untouched switch of %j answers %s', (values, answered) => {
  expect(show({value: {valueType: 'BOOLEAN', values}}).answer()).toBe(answered);
});

describe('a table', () => {
  const column = (id: string, rest: object) => ({parameterDto: {id, title: id, ...rest}});
  const row = {columnValues: [{columnName: 'name', value: 'Ali'}]};
  // Has one column of each sort: `name` is entered, `secret` is left out of the editor as a
  // password, and `kind` gives its own value. `rest` replaces parts of the definition, such as the
  // columns or the limits.
  const table = (rest: object = {}, values: object[] = []) => ({
    value: {
      valueType: 'TABLE',
      values,
      definitionValues: {
        columns: [
          column('name', {required: true, value: {valueType: 'STRING'}}),
          column('secret', {required: true, value: {valueType: 'PASSWORD'}}),
          column('kind', {type: 'CONSTANT', required: true, value: {valueType: 'STRING', values: 'guest'}}),
        ],
        rowAddable: true,
        rowRemovable: true,
        ...rest,
      },
    },
  });

  // Confirming the empty row first shows the error of the required name and leaves the editor
  // open. The finished row has no cell for `secret`: although required, a column that isn't
  // entered can't hold the row up.
  test('takes a row once it is whole, the given columns included', async () => {
    const {type, answer} = show(table());
    // The table isn't required and has no rows, so it counts as unanswered, not as wrong.
    expect(answer()).toBeUndefined();
    fireEvent.click(screen.getByRole('button', {name: 'Asked'}));
    fireEvent.click(await onceSeen(screen.getByRole('button', {name: 'Confirm'})));
    expect(screen.getByText('Please fill in this field')).toBeTruthy();
    type('Sara');
    fireEvent.click(await onceSeen(screen.getByRole('button', {name: 'Confirm'})));
    expect(answer()).toEqual({
      values: [
        {
          columnValues: [
            {columnName: 'name', value: 'Sara'},
            {columnName: 'kind', value: 'guest'},
          ],
        },
      ],
    });
  });

  // Cancelling drops the half-entered Sara and clears the error, so the row from before is
  // answered alone.
  test('holds the form up while a row is being entered, which would be lost', async () => {
    const {type, answer} = show(table({}, [row]));
    fireEvent.click(screen.getByRole('button', {name: 'Asked'}));
    type('Sara');
    expect(answer()).toBe('invalid');
    expect(screen.getByText('Please confirm the new row, or cancel it')).toBeTruthy();
    fireEvent.click(await onceSeen(screen.getByRole('button', {name: 'Cancel'})));
    expect(answer()).toEqual({values: [row]});
  });

  test('keeps the row that is being entered when another one is deleted', async () => {
    const {type, answer} = show(table({}, [row]));
    fireEvent.click(screen.getByRole('button', {name: 'Asked'}));
    type('Sara');
    fireEvent.click(screen.getByRole('button', {name: 'Remove'}));
    fireEvent.click(await onceSeen(screen.getByRole('button', {name: 'Confirm'})));
    // `toMatchObject` also compares the length of lists, so this proves that Ali's row is gone.
    expect(answer()).toMatchObject({values: [{columnValues: [{value: 'Sara'}, {value: 'guest'}]}]});
  });

  test('shows what was chosen in words', () => {
    const options = [{name: 'X1', value: 'Furniture'}];
    const columns = [
      column('insured', {value: {valueType: 'BOOLEAN'}}),
      column('purposes', {value: {valueType: 'ENUM_MULTI_SELECT', definitionValues: options}}),
    ];
    const cells = [
      {columnName: 'insured', value: 'true'},
      {columnName: 'purposes', value: ['X1']},
    ];
    show(table({columns}, [{columnValues: cells}]));
    expect(screen.getByText('Yes')).toBeTruthy();
    expect(screen.getByText('Furniture')).toBeTruthy();
  });

  // The table has one row: 1 is below a minimum of 2 and above a maximum of 0. Zero is thus a real
  // limit and doesn't mean "no limit".
  test.each([
    ['too few', {minRowCount: 2}, 'invalid'],
    ['too many', {maxRowCount: 0}, 'invalid'],
    ['without limits', {}, {values: [row]}],
  ])('with %s rows', (_, limits, answered) => {
    expect(show(table(limits, [row])).answer()).toEqual(answered);
  });
});

// With no size in the store the limit is 800 × 1000 = 800,000 bytes, so this file is one byte too
// large.
test('a refused file holds the form up until the customer takes it back', async () => {
  const {answer} = show({value: {valueType: 'FILE'}});
  // Called without a file, it acts as a picker that was closed with nothing chosen. The name is
  // matched by its start only, since the button's label may go on after the title.
  const pick = (file?: object) => {
    jest.spyOn(filePicker, 'pickFile').mockResolvedValue(file as PickedFile | undefined);
    fireEvent.click(screen.getByRole('button', {name: /^Asked/}));
  };
  pick({name: 'payslip.pdf', type: 'application/pdf', size: 800_001});
  await screen.findByText('The file is too large. Please choose another one.');
  expect(answer()).toBe('invalid');
  pick();
  // The picker's result arrives later and leaves no text to wait for, so the answer is asked for
  // until it is empty.
  await waitFor(() => expect(answer()).toBeUndefined());
});

// A size equal to the limit is accepted. Size and type are judged separately, so both faults can
// be reported, but a missing type ends the check with a single one.
test.each([
  [{type: 'application/pdf', size: 500_000}, 0],
  [{type: 'application/pdf', size: 500_001}, 1],
  [{type: 'text/html', size: 500_001}, 2],
  [{type: '', size: 1}, 1],
])('a file of %j has %i faults', (file, count) => {
  expect(getFileErrors(file, {types: ['application/pdf'], maxSize: 500_000})).toHaveLength(count);
});
