import {render} from '@testing-library/react';
import {DeviceEventEmitter} from 'react-native';
import type {CardScanner} from './types';

const mockCloseCamera = jest.fn();
jest.mock('react-native', () => ({
  DeviceEventEmitter: jest.requireActual<object>('react-native/Libraries/EventEmitter/RCTDeviceEventEmitter'),
  NativeModules: {CardScannerModule: {closeCamera: mockCloseCamera}},
  Platform: {OS: 'ios'},
  requireNativeComponent: () => () => null,
  StyleSheet: {},
}));

const {cardScanner} = jest.requireActual<{cardScanner: CardScanner}>('./index.tsx');

test('whoever has left the scanner hears no more of it, and its camera is off', () => {
  const onCompleted = jest.fn();
  const {Camera} = cardScanner;
  const scan = () => render(<Camera banksIIN={[]} onCompleted={onCompleted} onFailed={jest.fn()} />);
  scan().unmount();
  expect(mockCloseCamera).toHaveBeenCalledTimes(1);
  scan();
  DeviceEventEmitter.emit('onCardScanCompleted', '6104');
  expect(onCompleted.mock.calls).toEqual([['6104']]);
});
