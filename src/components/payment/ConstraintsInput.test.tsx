/*
 * Renders the inputs twice with the same preview object and follows which number is shown: the
 * preview's own at first, a fetched one after an authentication error, and another fetched one
 * when the step is opened again.
 */
import {act, render, screen} from '@testing-library/react';
import {Services} from '../../server/Services';
import {OBSERVER_TOPICS, publish} from '../../store/topics';
import {ConstraintsInput} from './ConstraintsInput';

const field = () => ({
  value: '',
  onChangeText: jest.fn(),
  error: undefined,
  displayError: false,
  isTried: false,
  ref: jest.fn(),
});

test('whoever goes back a step after a wrong answer is asked for the answer to another number of the bank', async () => {
  // Both renders share this one object, because a shown number is remembered by the object's
  // identity; an equal copy would count as new and show 1111 again.
  const otpChallengeValues = {first: '1111'};
  const show = () =>
    render(
      <ConstraintsInput
        demands={['otpChallenge']}
        field={field}
        otpOption="otpChallenge"
        onOtpOptionChange={jest.fn()}
        otpChallengeValues={otpChallengeValues}
        onError={jest.fn()}
      />,
    );
  const numbers = ['2222', '3333'];
  jest
    .spyOn(Services, 'getOtpChallengeValues')
    .mockImplementation(() =>
      Promise.resolve({data: {otpChallengeValues: {first: numbers.shift()}}, headers: {}, status: 200}),
    );
  const {unmount} = show();
  expect(screen.getByRole('status').textContent).toBe('1111');
  await act(async () => {
    publish([OBSERVER_TOPICS.OTP_AUTHENTICATION_ERROR]);
    await Promise.resolve();
  });
  expect(screen.getByRole('status').textContent).toBe('2222');
  unmount();
  show();
  expect(await screen.findByText('3333')).toBeTruthy();
});
