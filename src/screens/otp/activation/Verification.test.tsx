/*
 * Renders Verification with a mocked activate and sends it links as window events, to check which
 * of them lead to an activation. Notices are counted through the spy on showOverlay.
 */
import {act, render} from '@testing-library/react';
import {Navigation} from '../../../platform/navigation';
import {GlobalStore} from '../../../store/GlobalStore';
import {activate} from './activate';
import type {OtpQrContent} from './qrContent';
import {Verification} from './Verification';

jest.mock('./activate', () => ({activate: jest.fn()}));

const notice = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('notice');
const qrContent: OtpQrContent = {
  cif: '1',
  token: 'abc',
  verificationCodeLength: 6,
  serviceChannelOtpType: 'MODERN_FIRST_PASSWORD',
};

const openLinks = (...links: string[]) =>
  act(async () => {
    for (const detail of links) window.dispatchEvent(new CustomEvent('appLink', {detail}));
    // Gives the submission that a link has started a turn to get past its await and call onEnd.
    await Promise.resolve();
  });

test('the code of a link activates once, however often the link is pressed', async () => {
  GlobalStore.set({key: 'ticketMethod', value: 'LINK'});
  const onEnd = jest.fn();
  render(<Verification qrContent={qrContent} selfActivation={false} onEnd={onEnd} />);
  await openLinks('bank://otp', 'bank://otp?token=%E0%A4%A');
  expect(notice).toHaveBeenCalledTimes(2);
  expect(activate).not.toHaveBeenCalled();
  // %20 is decoded, so the code is '12 34'. The second link arrives before any rerender, and it is
  // the isSent ref that stops it.
  await openLinks('bank://otp?token=12%2034', 'bank://otp?token=12%2034');
  expect(jest.mocked(activate).mock.calls).toEqual([[qrContent, '12 34']]);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
