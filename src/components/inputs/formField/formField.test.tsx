/*
 * Tests the rules for texts directly, and then the way from typing to an answer. For the latter, a
 * small field built on `FormField` is rendered, text is put into it, and `takeAnswer` asks it for
 * its answer as a form would. The tests check both what is returned and which error text is on the
 * screen.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {GlobalStore} from '../../../store/GlobalStore';
import {CustomTextInput} from '../CustomTextInput';
import type {BpmsInputProps, BpmsInputValue} from './contract';
import {FormField} from './FormField';
import {findLengthError, loadPatternEngine, matchesPattern, type TextRules} from './rules';
import {takeAnswer} from './takeAnswer';

/**
 * The least a subclass needs: `inputProps` brings the error and the focus to the input, and
 * `toAnswer` tests the text when the answer is read.
 */
class TextField extends FormField<BpmsInputValue, BpmsInputProps & TextRules, {text: string}> {
  override state = {text: ''};
  getValue = () => ({id: this.props.id, value: this.toAnswer(this.state.text, this.props)});
  override render() {
    const {text} = this.state;
    return (
      <CustomTextInput {...this.inputProps} value={text} onChangeText={next => this.setState({text: next})} />
    );
  }
}

/**
 * The locale is set first because the tests look for English error texts. `type` replaces the
 * whole text rather than adding to it.
 */
const show = (props: BpmsInputProps & TextRules) => {
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  const field = createRef<TextField>();
  render(<TextField ref={field} {...props} />);
  const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), {target: {value}});
  const confirm = () => {
    let answer: ReturnType<typeof takeAnswer>;
    // `act` waits until the updates are rendered, including the transition in `setError`, so the
    // error can be looked up right afterwards.
    act(() => void (answer = takeAnswer(field.current as TextField, props.required)));
    return answer;
  };
  return {type, confirm};
};

// Without the engine every text matches, and the cases that expect false would fail.
beforeAll(loadPatternEngine);

it.each([
  ['a match anywhere', 'x12', '\\d{2}', true],
  ['an anchored pattern', 'x12', '^\\d{2}$', false],
  ['the digits of a Persian keyboard', '۰۱۲', '^\\d{3}$', true],
  ['nothing in an empty text', '', '^\\d+$', true],
  ['letters by their code', 'سلام', '^[\\u0600-\\u06FF]+$', true],
  ['nothing by a faulty pattern', 'x', '[', true],
])('tests %s', (_, text, validationPattern, matches) => {
  expect(matchesPattern(text, {validationPattern})).toBe(matches);
});

// An engine that backtracks would try an exponential number of ways to split the 50 letters before
// giving up at the "!".
test('no pattern keeps the app from going on', () => {
  const begin = Date.now();
  expect(matchesPattern('a'.repeat(50) + '!', {validationPattern: '^(a+)+$'})).toBe(false);
  expect(Date.now() - begin).toBeLessThan(1000);
});

test('lengths are bounded only where the server says so, and for an entered text', () => {
  const rules = {minLength: 2, maxLength: 3};
  expect(['', '1', '12', '1234'].map(text => findLengthError(text, rules))).toEqual([
    undefined,
    'minLength',
    undefined,
    'maxLength',
  ]);
  expect(findLengthError('1234', {minLength: 0, maxLength: 0})).toBeUndefined();
});

// The second `confirm` makes sure that asking again doesn't lose the error. "1234" then passes the
// pattern, and `toAnswer` clears it.
test('a wrong text stops the form though the field is optional; an empty one is left out', () => {
  const {type, confirm} = show({id: 'code', validationPattern: '^\\d{4}$'});
  expect(confirm()).toBeUndefined();
  type('12');
  expect(confirm()).toBe('invalid');
  expect(confirm()).toBe('invalid');
  expect(screen.getByText('The entered value is invalid')).toBeTruthy();
  type('1234');
  expect(confirm()).toEqual({id: 'code', value: '1234'});
  expect(screen.queryByText('The entered value is invalid')).toBeNull();
});

// `toAnswer` leaves a "required" error in place, and `takeAnswer` doesn't stop at it. It is
// cleared there once the answer has a value.
test('an empty required field says so until it is filled', () => {
  const {type, confirm} = show({required: true});
  expect(confirm()).toBe('invalid');
  expect(screen.getByText('Please fill in this field')).toBeTruthy();
  type('x');
  expect(confirm()).toEqual({id: undefined, value: 'x'});
  expect(screen.queryByText('Please fill in this field')).toBeNull();
});
