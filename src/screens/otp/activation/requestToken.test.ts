/*
 * Replaces the server call with a fixed answer, so that only the reading of it and the choice of
 * type run: the requested type is a default that a named one overrides.
 */
import {Services} from '../../../server/Services';
import {requestToken} from './requestToken';

test.each([
  ['the one that the bank names', {otpTokenGenerationType: 'BRANCH'}, 'BRANCH'],
  ['the one asked for, if the bank names none', {}, 'MODERN_FIRST_PASSWORD'],
])('the generator is activated for %s', async (_, named, type) => {
  const data = {cif: '1', token: 'abc', verificationCodeLength: 6, ...named};
  jest.spyOn(Services, 'generateToken').mockResolvedValue({data, headers: {}, status: 200});
  expect(await requestToken('MODERN_FIRST_PASSWORD')).toMatchObject({serviceChannelOtpType: type});
});
