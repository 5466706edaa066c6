import {act, render, screen} from '@testing-library/react';
import {Modal} from '../../../components/overlays/Modal';
import {addNewOtp} from '../../../domain/otp/profiles';
import {setPassword, setPasswordLenInGlobalStore} from '../../../domain/otp/password';
import {Navigation, NavigationRoot} from '../../../platform/navigation';
import {closeOverlays} from '../../../store/eventEmitter';
import {OtpAuthenticationModal} from './OtpAuthenticationModal';

jest.mock('../../../platform/secureStore');

const settle = () => act(() => new Promise<void>(resolve => setTimeout(resolve, 600)));

const leaveApp = () =>
  act(() => {
    Object.defineProperty(document, 'visibilityState', {value: 'hidden', configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  });

test('who leaves the app finds it locked, also when the end of the session closes all other sheets', async () => {
  await setPassword('1357');
  setPasswordLenInGlobalStore(4);
  const profile = {otpLength: 6, otpGenerationPeriod: 60_000, secretKey: '00'};
  await addNewOtp({...profile, otpType: 'BRANCH'});
  const hide = jest.fn();
  const reveal = jest.fn();
  const Screen = () => (
    <OtpAuthenticationModal
      hideMainViewHandler={hide}
      showMainViewHandler={reveal}
      onCloseButtonPress={jest.fn()}
    />
  );
  Navigation.registerScreen('kolva-mobileApp.Modal', () => Promise.resolve(Modal));
  Navigation.registerScreen('codes', () => Promise.resolve(Screen));
  render(<NavigationRoot backgroundColor="white" />);
  void Navigation.setRoot({screen: {name: 'codes'}});
  await settle();
  expect(hide).not.toHaveBeenCalled();

  leaveApp();
  expect(hide).toHaveBeenCalledTimes(1);
  await settle();
  act(closeOverlays);
  await settle();
  expect(screen.getByRole('meter')).toBeTruthy();
  expect(reveal).not.toHaveBeenCalled();
});
