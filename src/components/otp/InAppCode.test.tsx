import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import * as owner from '../../domain/otp/owner';
import {platformStorage} from '../../platform/storage';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {InAppCode} from './InAppCode';

const PERIOD = 30_000;
const texts = {getCode: 'Get a code', autoUpdate: 'Renewed by itself', notActive: ''};

const Field = () => {
  const [value, setValue] = useState('');
  return (
    <>
      <InAppCode otpType="CARD_SECOND_PASSWORD" texts={texts} value={value} onCode={setValue} />
      <input value={value} onChange={event => setValue(event.target.value)} />
    </>
  );
};

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(async () => {
  const profile = {otpGenerationPeriod: PERIOD, otpLength: 6};
  await platformStorage.setItem('activeItems', JSON.stringify({CARD_SECOND_PASSWORD: profile}));
  jest.useFakeTimers({now: 59_000});
  jest.spyOn(KeyStoreUtils, 'get').mockResolvedValue('3132333435363738393031323334353637383930');
  jest.spyOn(owner, 'isOwnerLoggedIn').mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

test('codes renew themselves in the field until the customer enters another, such as one from an SMS', async () => {
  render(<Field />);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  const open = async () => {
    fireEvent.click(screen.getByRole('button', {name: texts.getCode}));
    await pass(0);
  };
  await open();
  expect(field.value).toBe('287082');
  await pass(PERIOD);
  expect(field.value).toMatch(/^(?!287082)\d{6}$/);

  const code = field.value;
  fireEvent.change(field, {target: {value: code[0]}});
  expect(screen.queryByText(texts.autoUpdate)).toBeTruthy();
  await pass(PERIOD);
  expect(field.value).toBe(code[0]);
  await open();
  fireEvent.change(field, {target: {value: 'x'}});
  await pass(PERIOD);
  expect(field.value).toBe('x');
  await open();
  expect(field.value).toMatch(/^\d{6}$/);
});
