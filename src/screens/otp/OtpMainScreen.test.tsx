/*
 * Checks which screen the activation button opens for a customer who is already logged in,
 * depending on the types the server offers and on whether QR activation is enabled. The store
 * supplies the login and the fake server the settings; navigateTo is replaced, so only its
 * arguments are checked.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {onceSeen} from '../../platform/reach/testing/onceSeen';
import {fakeServer} from '../../server/testing/fakeServer';
import {GlobalStore} from '../../store/GlobalStore';
import {OtpMainScreen} from './OtpMainScreen';

jest.mock('../../platform/http');
jest.mock('../../platform/secureStore');

// No row expects a login screen, although self-activation is enabled in all three. Without types
// the QR setting decides: true leads to the scanner, false still to the type screen.
test.each([
  ['OtpTypeScreen', ['BRANCH'], true],
  ['OtpQrScannerScreen', [], true],
  ['OtpTypeScreen', [], false],
])('a customer who is logged in goes to %s: types %j, QR codes %s', async (id, availableOtpTypes, enable) => {
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'loginParams', value: {username: 'sara', cif: '1'}},
  ]);
  const selfActivation = {enable: true, availableChannels: ['mobile'], availableOtpTypes};
  fakeServer(() => ({body: {otp: {selfActivation, qrActivation: {enable}}}}));
  const navigateTo = jest.spyOn(OtpMainScreen.prototype, 'navigateTo').mockReturnValue(true);
  render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <OtpMainScreen />
    </SafeAreaInsetsContext>,
  );
  fireEvent.click(await onceSeen(await screen.findByRole('button', {name: 'Activate a new password'})));
  await waitFor(() =>
    expect(navigateTo).toHaveBeenLastCalledWith(`kolva-mobileApp.${id}`, expect.anything()),
  );
});
