/*
 * Runs the generator's code display beside a plain input that shares its value, with a fixed key
 * and a fake clock, so the codes are the same in each run. The tests follow what happens to the
 * field when a period ends, when the customer types and when a code is sent.
 */
import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import * as owner from '../../domain/otp/owner';
import {platformStorage} from '../../platform/storage';
import {sendCodes, sentCodes} from '../../server/sentCodes';
import {ServiceError} from '../../server/ServiceError';
import {GlobalStore} from '../../store/GlobalStore';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {InAppCode} from './InAppCode';

const PERIOD = 30_000;
const texts = {getCode: 'Get a code', autoUpdate: 'Renewed by itself', notActive: ''};

/**
 * Stands in for a form: the generator and the customer write to the same value.
 */
const Field = () => {
  const [value, setValue] = useState('');
  return (
    <>
      <InAppCode otpType="CARD_SECOND_PASSWORD" texts={texts} value={value} onCode={setValue} />
      <input value={value} onChange={event => setValue(event.target.value)} />
    </>
  );
};

/**
 * The async variant also lets promises settle between timers, so `pass(0)` waits for the mocked
 * storage and key.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

// The list of sent codes is shared by the whole module and would carry over from one test to the
// next.
beforeEach(async () => {
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  sentCodes.change({made: []});
  const profile = {otpGenerationPeriod: PERIOD, otpLength: 6};
  await platformStorage.setItem('activeItems', JSON.stringify({CARD_SECOND_PASSWORD: profile}));
  // 59 s lies in the second period, from 30 to 60 s, with 1 s left.
  jest.useFakeTimers({now: 59_000});
  jest.spyOn(KeyStoreUtils, 'get').mockResolvedValue('3132333435363738393031323334353637383930');
  jest.spyOn(owner, 'isOwnerLoggedIn').mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

const show = async () => {
  render(<Field />);
  fireEvent.click(screen.getByRole('button', {name: texts.getCode}));
  await pass(0);
  return screen.getByRole<HTMLInputElement>('textbox');
};

const type = (field: HTMLInputElement, value: string) => fireEvent.change(field, {target: {value}});

/**
 * The code is displayed in two groups: 287082 as "287 082".
 */
const inView = (code: string) =>
  screen.queryByText(new RegExp(`${code.slice(0, 3)} ${code.slice(3)}`)) !== null;

test('codes renew themselves in the field until the customer enters another, such as one from an SMS', async () => {
  const field = await show();
  expect(field.value).toBe('287082');
  await pass(PERIOD);
  const code = field.value;
  // Six digits, but not the former code.
  expect(code).toMatch(/^(?!287082)\d{6}$/);
  type(field, '4711');
  expect(inView(code)).toBe(true);
  await pass(PERIOD);
  expect(field.value).toBe('4711');
  // Pressing the button again replaces even what the customer has typed.
  fireEvent.click(screen.getByRole('button', {name: texts.getCode}));
  expect(field.value).toMatch(/^\d{6}$/);
});

test('whoever types the code that they see can finish it, in any digits', async () => {
  const field = await show();
  // The beginning of the code in view, in Persian digits. It holds the renewal back, though the
  // period ends.
  type(field, '۲۸');
  await pass(PERIOD);
  expect([inView('287082'), field.value]).toEqual([true, '۲۸']);
  // Once complete, it counts as the code itself and is renewed when the next period ends.
  type(field, '۲۸۷۰۸۲');
  await pass(PERIOD);
  expect([inView('287082'), inView(field.value)]).toEqual([false, true]);
});

test('a code that the bank has taken gives way to the next one; without an answer it stays, but not in another sheet', async () => {
  const field = await show();
  const send = (answer: () => Promise<unknown>) =>
    act(() => sendCodes(`{"pin":"${field.value}"}`, answer).catch(() => undefined));
  // Taken by the bank: the field stays empty for the second that is left of this period.
  await send(() => Promise.resolve());
  expect(field.value).toBe('');
  expect(screen.queryByText(/has been used.* 1 s/)).toBeTruthy();
  await pass(1000);
  const next = field.value;
  expect(next).toMatch(/^\d{6}$/);
  // A failure that leaves open whether the code was used.
  await send(() => Promise.reject(new ServiceError({data: {error: {key: 'general_unknown'}}}, true)));
  expect(field.value).toBe(next);
  // The clock stands at 60 s, the start of a period, so a newly drawn field has to wait the full
  // 30 s.
  cleanup();
  expect((await show()).value).toBe('');
  expect(screen.queryByText(/has been used.* 30 s/)).toBeTruthy();
});
