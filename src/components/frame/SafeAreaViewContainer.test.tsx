/*
 * Checks that the heights in the global store come from the device's own insets, not from the
 * nearest provider.
 */
import {render} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {getSafeAreaHeight} from '../../core/safeArea';
import {DeviceInsets} from '../../platform/navigation/DeviceInsets';
import {SafeAreaViewContainer} from './SafeAreaViewContainer';

test('the device’s own edges are known also to a screen that lies below the status bar', () => {
  const device = {top: 47, right: 0, bottom: 34, left: 0};
  render(
    <SafeAreaInsetsContext value={device}>
      <DeviceInsets>
        <SafeAreaInsetsContext value={{...device, top: 0}}>
          <SafeAreaViewContainer />
        </SafeAreaInsetsContext>
      </DeviceInsets>
    </SafeAreaInsetsContext>,
  );
  // The inner provider says 0 for the top, so 47 can only have come from the outer one.
  expect([getSafeAreaHeight('top'), getSafeAreaHeight('bottom')]).toEqual([47, 34]);
});
