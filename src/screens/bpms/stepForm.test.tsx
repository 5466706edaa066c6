/*
 * Checks that raw forms, even malformed ones, are read into fields that can be drawn and used.
 * `draw` sends parameters through `readForm` and renders each resulting field, so these tests
 * judge by what is on the screen. The last table draws nothing: it passes the result of `endOf` to
 * `readForm`, as a process does that has no next step.
 */
import {act, render, screen} from '@testing-library/react';
import {GlobalStore} from '../../store/GlobalStore';
import {BpmsField} from './inputs/BpmsField';
import {endOf, readForm} from './stepForm';

// Its reader is compiled code, which these tests can't load.
jest.mock('../../platform/codeCamera', () => ({}));

/**
 * The parameters are `unknown` so that a test can pass shapes that the types would forbid.
 */
const draw = (...parameters: unknown[]) => {
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  const {groups} = readForm({groupedParameters: [{name: '', parameters}]});
  render(
    <>
      {groups
        .flatMap(group => group.parameters)
        .map(parameter => (
          <BpmsField key={parameter.id} parameter={parameter} ref={() => undefined} />
        ))}
    </>,
  );
};

test.each([
  ['choices that are no list', {valueType: 'ENUM_SINGLE_SELECT', values: 'x', definitionValues: {}}],
  ['choices that are a text', {valueType: 'ENUM_MULTI_SELECT', definitionValues: 'abc'}],
  ['a table that is none', {valueType: 'TABLE', values: 'x', definitionValues: []}],
  ['rows without cells', {valueType: 'TABLE', values: [{}], definitionValues: {}}],
  [
    'cells of another kind',
    {
      valueType: 'TABLE',
      values: [
        {
          columnValues: [
            {columnName: 'x', value: {fileName: {}}},
            {columnName: 'y', value: [{}]},
          ],
        },
      ],
      definitionValues: {},
    },
  ],
  ['no value', undefined],
])('%s take no other field with them', (_, value) => {
  // Both parameters share one group. If reading or drawing the first one threw, or made the group
  // invalid, the second would be missing too.
  draw({id: 'wrong', title: 'Wrong', value}, {id: 'sound', title: 'Sound', value: {valueType: 'STRING'}});
  expect(screen.getByPlaceholderText('Sound')).toBeTruthy();
});

test('numbers and lists of one are read as texts; a column may write its kind as a field does', () => {
  const column = {id: 'name', title: 'Name', value: {valueType: 'string'}};
  draw(
    {id: 'one', title: 'One', value: {valueType: 'amount', values: 1234.5}},
    {id: 'two', title: 'Two', value: {valueType: 'AMOUNT', values: ['77']}},
    {
      id: 'table',
      title: 'Table',
      value: {valueType: 'table', definitionValues: {columns: [{parameterDto: column}], rowAddable: true}},
    },
  );
  // The table adds no text box of its own until it is opened, so exactly two are expected.
  expect(screen.getAllByRole<HTMLInputElement>('textbox').map(({value}) => value)).toEqual(['1,234.5', '77']);
  // This is a plain DOM click, so `act` is needed to have the update rendered before the next line
  // looks for the column's field.
  act(() => screen.getByRole('button', {name: 'Table'}).click());
  expect(screen.getByPlaceholderText('Name')).toBeTruthy();
});

// A cancelled process ends with a receipt whatever the status says, as the last row shows:
// NOT_EXIST alone would mean that it goes on elsewhere.
test.each([
  [undefined, false, {isElsewhere: false, formType: 'RECEIPT'}],
  ['EXIST_RELATED_TO_CHANNEL', false, {isElsewhere: false, formType: 'RECEIPT'}],
  ['EXIST_NOT_RELATED_TO_CHANNEL', false, {isElsewhere: true, formType: ''}],
  ['NOT_EXIST', false, {isElsewhere: true, formType: ''}],
  ['NOT_EXIST', true, {isElsewhere: false, formType: 'RECEIPT'}],
])(
  'without a next step, and the status %s, the process has not always ended here',
  (existenceStatus, isCancelled, form) => {
    // `isOver` holds in all rows, but for two reasons: the page is a receipt, or it is elsewhere
    // and has no form type.
    expect(readForm(endOf({existenceStatus}, isCancelled))).toMatchObject({...form, isOver: true});
  },
);
