/*
 * Feeds activate an answer with status 200 but no fields, so reading the secret fails.
 */
import en_us from '../../../i18n/en_us';
import {Services} from '../../../server/Services';
import {GlobalStore} from '../../../store/GlobalStore';
import {activate, describeFailure} from './activate';

test('an activation whose answer can’t be read may have been made: only another one helps', async () => {
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  jest.spyOn(Services, 'activateOtp').mockResolvedValue({data: {}, headers: {}, status: 200});
  const content = {
    cif: '1',
    token: 'abc',
    verificationCodeLength: 6,
    serviceChannelOtpType: 'BRANCH',
  } as const;
  // The catch turns the rejection into a value for describeFailure, where false selects the text
  // for an activation by QR code.
  const failure = await activate(content, '123456').catch((error: unknown) => error);
  expect(describeFailure(failure, false)).toBe(en_us.otp.exceptions.activationUnanswered.qrActivation);
});
