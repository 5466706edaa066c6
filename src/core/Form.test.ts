/*
 * Drives a `Form` directly, without rendering a component, and checks what it keeps in its state
 * and what it tells the customer. `open` builds a form with a user name and a password, hands it a
 * fake input, and returns helpers for typing and for watching the cursor. The tests type, call
 * `send`, then look at `form.state`, the `submit` and `done` mocks, and the mocked notices or the
 * sheet. Timers are fake, so a test moves the clock itself to get past the time in which sending
 * is blocked.
 */
import exceptions from '../i18n/en_us/exceptions';
import {refusalError} from '../server/errors';
import {ServiceError} from '../server/ServiceError';
import {eventEmitter, MISTAKE} from '../store/eventEmitter';
import {GlobalStore} from '../store/GlobalStore';
import {Form, type FormOptions} from './Form';
import {showError, showWarning} from './overlays/show';

jest.mock('./overlays/show');

const unanswered = Object.assign(new ServiceError({data: {error: {key: 'general_unknown'}}}, true), {
  isOutcomeUnknown: true,
});
const refusal = (key: string) => refusalError({data: {error: {key}}, headers: {}, status: 400});
const first = {username: 'sara', password: ''};
type Values = typeof first;

const open = (options: Partial<FormOptions<Values, string>> = {}) => {
  const form = new Form<Values, string>({
    first,
    secrets: ['password'],
    // A correct field still has its name in the result, with `undefined`: `send` looks for a text,
    // not for the name.
    check: ({password}) => ({password: password === '' ? 'Enter the password' : undefined}),
    submit: () => Promise.resolve('changed'),
    ...options,
  });
  const focus = jest.fn();
  // Registers the fake input as React would on mounting. Without it, `focus` would merely remember
  // the name and wait for the field to be drawn.
  form.field('password').ref({focus});
  const type = (text: string) => form.field('password').onChangeText(text);
  return {form, type, focus};
};

beforeEach(() => {
  jest.useFakeTimers();
  // The expected texts come from the English `exceptions`, so the form has to translate into the
  // same language.
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  jest.clearAllMocks();
});

test('a field that is wrong says so, has the cursor, and is fine again when it changes', async () => {
  const noticeGoes = jest.fn();
  eventEmitter.addListener('dismiss-notice', noticeGoes);
  const submit = jest.fn();
  const {form, type, focus} = open({submit});
  await form.send();
  expect(form.field('password')).toMatchObject({error: 'Enter the password', displayError: true});
  expect(focus).toHaveBeenCalledTimes(1);
  expect(showError).toHaveBeenCalledWith(expect.any(String), 'Enter the password', {about: MISTAKE});
  expect(submit).not.toHaveBeenCalled();
  // `set` removes the field's fault. As no other fault is left after a failed check, `change` also
  // takes the notice away.
  type('x');
  expect(form.field('password').displayError).toBe(false);
  expect(noticeGoes).toHaveBeenCalledWith(MISTAKE);
});

test('however often it is pressed, it is sent once; then the secrets are gone', async () => {
  // The real resolver is assigned when `submit` runs. `send` therefore has to reach `submit`
  // before its first wait, or `answer('changed')` below would call this placeholder and the test
  // would hang.
  let answer: (result: string) => void = () => undefined;
  const submit = jest.fn(() => new Promise<string>(resolve => (answer = resolve)));
  const done = jest.fn();
  const {form, type} = open({submit, done});
  type('secret');
  // The first call sets `isSending` before it waits for the answer, so the second returns at its
  // first check.
  const presses = [form.send(), form.send()];
  expect(form.state.isSending).toBe(true);
  answer('changed');
  await Promise.all(presses);
  expect(submit).toHaveBeenCalledTimes(1);
  expect(done).toHaveBeenCalledWith('changed');
  // Equals `first` because the password went back to its initial value and the user name was never
  // changed.
  expect(form.state).toMatchObject({values: first, faults: {}, isSending: false});
});

// The last column says whether the field gets marked: just the first row's key has an entry in
// `refusals` below.
test.each<[string, ServiceError, 'showError' | 'showWarning', boolean]>([
  ['the fault of a field', refusal('invalid_credential_error'), 'showError', true],
  ['another refusal', refusal('general_error'), 'showError', false],
  ['an answer that never came, which is no refusal', unanswered, 'showWarning', false],
])('keeps what was typed and tells %s', async (_, error, notice, isMarked) => {
  const {form, type} = open({
    submit: () => Promise.reject(error),
    refusals: {invalid_credential_error: {field: 'password'}},
  });
  type('secret');
  // Not awaited, because a wait on a fake timer inside would never end by itself. Advancing by 0
  // lets the pending promises settle.
  void form.send();
  await jest.advanceTimersByTimeAsync(0);
  expect({showError, showWarning}[notice]).toHaveBeenCalledTimes(1);
  expect(form.state.values.password).toBe('secret');
  expect(form.field('password').displayError).toBe(isMarked);
});

test('whoever changes a new password that was refused repeats it, too: nobody sees what they add to', async () => {
  const form = new Form({
    first: {next: '', repeated: ''},
    newPassword: ['next', 'repeated'],
    check: ({next, repeated}) => ({
      next: next.length < 8 ? 'Too weak' : undefined,
      repeated: next === repeated ? undefined : 'Not the same',
    }),
  });
  form.set('repeated', 'flower');
  // Nothing has been confirmed yet, so `tried` is empty and changing `next` leaves the repetition
  // alone.
  form.set('next', 'flower');
  expect(form.state.values).toEqual({next: 'flower', repeated: 'flower'});
  // "flower" has 6 characters, fewer than 8, so the check fails. `send` has already put both names
  // into `tried`, which makes the next change of `next` empty `repeated`.
  await form.send();
  form.set('next', 's');
  expect(form.state.values).toEqual({next: 's', repeated: ''});
});

test('an impatient tap sends nothing again while the customer begins to read that it may have happened', async () => {
  const submit = jest
    .fn()
    .mockRejectedValueOnce(unanswered)
    .mockRejectedValue(refusal('second_password_error'));
  const {form, type} = open({submit});
  type('secret');
  void form.send();
  // Halfway through the two seconds: `isUnread` is still true, so the `send` below returns without
  // calling `submit`. Another 1000 ms end the block.
  await jest.advanceTimersByTimeAsync(1000);
  await form.send();
  expect(submit).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1000);
  void form.send();
  expect(submit).toHaveBeenCalledTimes(2);
  // The second attempt is refused, but the first may have been carried out: both are told.
  await jest.advanceTimersByTimeAsync(0);
  // Both texts must stand in the same last warning, which also has to stay until it is closed.
  for (const text of [exceptions.second_password_error, exceptions.outcomeUnknown])
    expect(showWarning).toHaveBeenLastCalledWith(
      '',
      expect.stringContaining(text),
      expect.objectContaining({autoHide: false}),
    );
});

test('once it has been done, nobody reads any more that it may have been', async () => {
  const submit = jest
    .fn()
    .mockRejectedValueOnce(unanswered)
    .mockResolvedValueOnce('done')
    .mockRejectedValue(refusal('second_password_error'));
  const {form, type} = open({submit});
  // The three attempts end as unknown, done and refused. Each waits 2000 ms so that the block
  // after the first one is over.
  for (let attempt = 0; attempt < 3; attempt++) {
    // Typed again each time: the success empties the password, and the check would then stop the
    // third attempt.
    type('secret');
    void form.send();
    await jest.advanceTimersByTimeAsync(2000);
  }
  // The message must equal the refusal's text exactly, so an added hint about an unknown outcome
  // would fail here.
  expect(showError).toHaveBeenLastCalledWith(
    expect.anything(),
    exceptions.second_password_error,
    expect.anything(),
  );
});

test('in a sheet, what is wrong and what was refused is told there', async () => {
  const sheet = {showLoading: jest.fn(), hideLoading: jest.fn(), tell: jest.fn()};
  const {form, type} = open({sheet, submit: () => Promise.reject(refusal('general_error'))});
  await form.send();
  type('secret');
  await form.send();
  // The first call comes from the failed check, before anything is sent, the second from the
  // refused request.
  expect(sheet.tell.mock.calls).toEqual([
    [{message: 'Enter the password', isUnknown: false, about: MISTAKE}],
    [expect.objectContaining({key: 'general_error'})],
  ]);
  expect(showError).not.toHaveBeenCalled();
});

test('where nothing is sent, what was typed goes on', async () => {
  const done = jest.fn();
  // The explicit `undefined` overrides the default `submit` of `open`, so `send` passes the values
  // straight to `finish`.
  const {form, type} = open({submit: undefined, done});
  type('secret');
  await form.send();
  // The password is still there although it is a secret: `finish` empties the form's state, not
  // the values read before.
  expect(done).toHaveBeenCalledWith({username: 'sara', password: 'secret'});
});
