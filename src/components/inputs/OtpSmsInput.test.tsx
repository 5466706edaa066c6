/*
 * Follows one field through a series of codes that arrive and texts that are typed, to pin down
 * which replaces which. The steps build on each other: each starts from the value and the typed
 * text that the previous one left behind.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef, useState} from 'react';
import {GlobalStore} from '../../store/GlobalStore';
import {OtpSmsInput} from './OtpSmsInput';

const receive = (code: string) =>
  act(async () => {
    window.dispatchEvent(new CustomEvent('sms', {detail: `Code: ${code}`}));
    // Waits for a timer turn inside `act`, so that promise callbacks already queued and the state
    // updates they cause are done before the next check.
    await new Promise(resolve => setTimeout(resolve));
  });

test('a code that comes late does not take the place of what was typed since it was requested', async () => {
  GlobalStore.set({key: 'otpSmsPatternsList', value: ['Code:']});
  const input = createRef<OtpSmsInput>();
  const Pin = () => {
    const [pin, setPin] = useState('');
    return <OtpSmsInput ref={input} placeholder="PIN" value={pin} onChangeText={setPin} />;
  };
  render(<Pin />);
  const shown = () => screen.getByLabelText<HTMLInputElement>('PIN').value;
  input.current?.expectSms();
  await receive('11');
  await receive('22');
  expect(shown()).toBe('22');
  fireEvent.change(screen.getByLabelText('PIN'), {target: {value: '1234'}});
  // The field holds exactly what was typed, '1234', so this code is dropped.
  await receive('33');
  expect(shown()).toBe('1234');
  // An emptied field protects nothing: 55 gets in, and since it differs from the typed '', 66 may
  // replace it.
  fireEvent.change(screen.getByLabelText('PIN'), {target: {value: ''}});
  await receive('55');
  await receive('66');
  expect(shown()).toBe('66');
  // Nobody sees what stands there: another code, typed behind it, takes its place.
  fireEvent.change(screen.getByLabelText('PIN'), {target: {value: '661'}});
  fireEvent.change(screen.getByLabelText('PIN'), {target: {value: '12'}});
  expect(shown()).toBe('12');
  // A new request forgets what was typed, so '12' now counts as old and typing a 3 behind it
  // leaves just '3'.
  act(() => input.current?.expectSms());
  fireEvent.change(screen.getByLabelText('PIN'), {target: {value: '123'}});
  expect(shown()).toBe('3');
  act(() => input.current?.expectSms());
  await receive('44');
  expect(shown()).toBe('44');
});
