import {readProfiles} from '../../../domain/otp/profiles';
import {platformStorage} from '../../../platform/storage';
import {Services} from '../../../server/Services';
import {fakeServer} from '../../../server/testing/fakeServer';
import {takeOver} from './takeOver';

jest.mock('../../../platform/http');
jest.mock('../../../platform/secureStore');

test('only what the bank accepts is taken over: other codes would open nothing', async () => {
  const data = {
    channels: ['CARD_SECOND_PASSWORD', 'MODERN_FIRST_PASSWORD'],
    cardOtpSecretKey: '00',
    modernOtpSecretKey: '01',
    refreshPeriod: 30_000,
    cardSecondPasswordOtpLength: 6,
    modernOtpLength: 6,
  };
  await platformStorage.setItem('earlierApp', JSON.stringify(data));
  const removeResults = [
    {otpType: 'CARD_SECOND_PASSWORD', removeStatus: 'SUCCESS'},
    {otpType: 'MODERN_FIRST_PASSWORD', removeStatus: 'INVALID_OTP'},
  ];
  jest.spyOn(Services, 'getPublicKey').mockResolvedValue('key');
  jest.spyOn(Services, 'encryptByECDH').mockResolvedValue('hidden');
  fakeServer(() => ({body: {cif: '7', removeResults}}));
  const refused = await takeOver({nationalCode: '0069514232', pin: '1357'});
  expect(refused.map(({otpType}) => otpType)).toEqual(['MODERN_FIRST_PASSWORD']);
  expect(Object.keys(await readProfiles())).toEqual(['CARD_SECOND_PASSWORD']);
});
