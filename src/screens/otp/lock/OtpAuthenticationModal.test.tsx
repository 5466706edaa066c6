/*
 * Mounts the lock over the codes and sends it out of sight and back, once by calling its listener
 * directly and once through the document's visibility under a navigation root. Both tests first
 * complete a proof, because the check at mount would otherwise lock at once and add a call to
 * hide.
 */
import {act, render, screen} from '@testing-library/react';
import {AppState, type AppStateStatus} from 'react-native';
import {Modal} from '../../../components/overlays/Modal';
import {addNewOtp} from '../../../domain/otp/profiles';
import {setPassword, setPasswordLenInGlobalStore} from '../../../domain/otp/password';
import {Navigation, NavigationRoot} from '../../../platform/navigation';
import {beginProof} from '../../../platform/presence';
import {closeOverlays} from '../../../store/eventEmitter';
import {OtpAuthenticationModal} from './OtpAuthenticationModal';

jest.mock('../../../platform/secureStore');

/**
 * Real time, so that screens load and pending reads finish before the next expectation.
 */
const settle = () => act(() => new Promise<void>(resolve => setTimeout(resolve, 600)));

const turnApp = (visibility: DocumentVisibilityState) =>
  act(() => {
    // Without `configurable`, the second call, from hidden to visible, would throw.
    Object.defineProperty(document, 'visibilityState', {value: visibility, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  });

test('a question of the iPhone’s own hides the codes, and does not ask for the password', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const calls: string[] = [];
  beginProof('generator')();
  render(
    <OtpAuthenticationModal
      hideMainViewHandler={() => calls.push('hide')}
      showMainViewHandler={() => calls.push('show')}
      onCloseButtonPress={jest.fn()}
      onReset={jest.fn()}
    />,
  );
  // The modal's own onChange is the last listener added, as no Login is mounted here.
  const [, change] = listen.mock.lastCall as [string, (state: AppStateStatus) => void];
  const showModal = jest.spyOn(Navigation, 'showOverlay');
  // The first 'active' changes nothing, because cover ignores a repeated state; 'inactive' hides
  // and the last 'active' shows.
  for (const state of ['active', 'inactive', 'active'] as const) change(state);
  expect(calls).toEqual(['hide', 'show']);
  expect(showModal).not.toHaveBeenCalled();
});

test('who leaves the app finds it locked, also when the end of the session closes all other sheets', async () => {
  await setPassword('1357');
  setPasswordLenInGlobalStore(4);
  const profile = {otpLength: 6, otpGenerationPeriod: 60_000, secretKey: '00'};
  // With no profile stored, lock would reveal the codes instead of asking for the password.
  await addNewOtp({...profile, otpType: 'BRANCH'});
  const hide = jest.fn();
  const reveal = jest.fn();
  beginProof('generator')();
  const Screen = () => (
    <OtpAuthenticationModal
      hideMainViewHandler={hide}
      showMainViewHandler={reveal}
      onCloseButtonPress={jest.fn()}
      onReset={jest.fn()}
    />
  );
  Navigation.registerScreen('kolva-mobileApp.Modal', () => Promise.resolve(Modal));
  Navigation.registerScreen('codes', () => Promise.resolve(Screen));
  render(<NavigationRoot backgroundColor="white" />);
  void Navigation.setRoot({screen: {name: 'codes'}});
  await settle();
  expect(hide).not.toHaveBeenCalled();

  turnApp('hidden');
  // No settling is needed: lock hides before it waits for hasProfiles.
  expect(hide).toHaveBeenCalledTimes(1);
  await settle();
  act(closeOverlays);
  await settle();
  // The dots of the password entry have this role, so finding it means the sheet has survived.
  expect(screen.getByRole('meter')).toBeTruthy();
  expect(reveal).not.toHaveBeenCalled();

  // Whoever has come back before the codes open may be somebody else.
  turnApp('visible');
  // The new root mounts a modal that isn't locked yet; its check finds no owner present and hides
  // a second time.
  void Navigation.setRoot({screen: {name: 'codes'}});
  await settle();
  expect(hide).toHaveBeenCalledTimes(2);
  expect(screen.getByRole('meter')).toBeTruthy();
});
