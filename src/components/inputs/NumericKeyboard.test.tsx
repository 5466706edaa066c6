/*
 * Checks both press modes of the keyboard by clicking its buttons and comparing what the shared
 * mock has received, in order. The mock outlives a single test, so it is cleared before each one.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {NumericKeyboard} from './NumericKeyboard';

const pressed = jest.fn<void, [string]>();
const press = (...keys: string[]) =>
  keys.forEach(key => fireEvent.click(screen.getByRole('button', {name: key})));
const reports = () => pressed.mock.calls.map(([text]) => text);

beforeEach(() => pressed.mockClear());

it('builds a text no longer than allowed', () => {
  render(<NumericKeyboard onPress={pressed} maxLength={2} />);
  // The first backspace on an empty text still reports ''. The 3 would make '123', longer than 2,
  // so it reports nothing: six presses give five reports.
  press('backspace', '1', '2', '3', 'backspace', '4');
  expect(reports()).toEqual(['', '1', '12', '1', '14']);
});

it('reports single keys, in digits that can be computed with, whatever the language shows', () => {
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'fa_ir'});
  // With `maxLength` 1 all four presses still report, because the limit counts only for whole
  // texts.
  render(<NumericKeyboard onPress={pressed} pressMode="char" maxLength={1} decimal />);
  expect(screen.getByRole('button', {name: '7'}).textContent).toBe('۷');
  press('7', '.', '.', 'backspace');
  expect(reports()).toEqual(['7', '.', '.', 'back']);
});
