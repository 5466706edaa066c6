import {act, render, screen} from '@testing-library/react';
import {AppState, type AppStateStatus} from 'react-native';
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

test('a question of the iPhone’s own hides the codes, and does not ask for the password', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const calls: string[] = [];
  render(
    <OtpAuthenticationModal
      hideMainViewHandler={() => calls.push('hide')}
      showMainViewHandler={() => calls.push('show')}
      onCloseButtonPress={jest.fn()}
    />,
  );
  const [, change] = listen.mock.lastCall as [string, (state: AppStateStatus) => void];
  const showModal = jest.spyOn(Navigation, 'showOverlay');
  for (const state of ['active', 'inactive', 'active'] as const) change(state);
  expect(calls).toEqual(['hide', 'show']);
  expect(showModal).not.toHaveBeenCalled();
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
