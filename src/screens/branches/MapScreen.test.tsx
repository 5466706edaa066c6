/*
 * Takes one map screen from a refused phone permission to a grant in the settings and counts the
 * alerts on the way. The alerts, the phone state, the map view and the location are mocked, and
 * the listener for the app's state is caught, so that the test can send the app away and back. The
 * steps build on each other: the count runs from 1 to 3 on the same mounted screen.
 */
import {act, render} from '@testing-library/react';
import {createRef} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import type {AlertOptions} from '../../core/overlays/alertOptions';
import {showAlert} from '../../core/overlays/show';
import {phoneState} from '../../platform/phoneState';
import {Services} from '../../server/Services';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {MapScreen} from './MapScreen';

jest.mock('../../core/overlays/show');
jest.mock('../../platform/phoneState');
jest.mock('../../platform/map', () => ({MapView: () => <p>The map</p>}));
jest.mock('../../platform/location', () => ({location: {mayLocate: () => Promise.resolve(false)}}));

/**
 * Waits inside act, so that pending promises and the state changes they cause are done before the
 * next check.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 10)));

test('who refuses what Android asks for reads why there is no map, until the settings allow it', async () => {
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'en_us'});
  jest.spyOn(Services, 'getMapBranchList').mockRejectedValue(new Error('offline'));
  let changeAppState: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return {remove: () => undefined};
  });
  // Sends 'background' first, because the screen acts only when 'active' follows another state.
  const leaveAndReturn = async (mayRead: boolean) => {
    jest.mocked(phoneState.mayRead).mockResolvedValue(mayRead);
    changeAppState('background');
    changeAppState('active');
    await settle();
  };

  jest.mocked(phoneState.askToRead).mockResolvedValue(false);
  const map = createRef<MapScreen>();
  const screen = render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <MapScreen ref={map} componentId="map" />
    </SafeAreaInsetsContext>,
  );
  // The permission question is still unanswered here, so no alert is up and this call adds none.
  map.current?.onShow();
  await settle();
  // The alert is still there.
  await leaveAndReturn(false);
  expect(showAlert).toHaveBeenCalledTimes(1);
  // The customer had to enter the password, which has closed it.
  map.current?.onShow();
  expect(showAlert).toHaveBeenCalledTimes(2);

  const [{buttons = []}] = jest.mocked(showAlert).mock.lastCall as [AlertOptions];
  // The second button opens the settings. It also ends the explanation, so the next return without
  // the permission shows a third alert.
  buttons[1]?.onPress?.();
  expect(phoneState.openSettings).toHaveBeenCalled();
  await leaveAndReturn(false);
  expect(showAlert).toHaveBeenCalledTimes(3);
  expect(screen.queryByText('The map')).toBeNull();
  await leaveAndReturn(true);
  expect(screen.queryByText('The map')).not.toBeNull();
});
