import {useEffectEvent, useLayoutEffect} from 'react';
import {
  DeviceEventEmitter,
  NativeModules,
  PermissionsAndroid,
  Platform,
  requireNativeComponent,
  StyleSheet,
  type ViewProps,
} from 'react-native';
import {inPhoneWindow} from '../presence';
import type {CardCameraProps, CardScanner} from './types';

const NAME = 'CardScannerModule';

/** The native module, and a native view of the same name. Only the bank's own build of the app contains them. */
const {[NAME]: native} = NativeModules as {[NAME]?: {closeCamera(): void}};

const createScanner = (scanner: NonNullable<typeof native>): CardScanner => {
  const CameraView = requireNativeComponent<ViewProps & Pick<CardCameraProps, 'banksIIN'>>(NAME);
  const Camera = ({banksIIN, onCompleted, onFailed}: CardCameraProps) => {
    const complete = useEffectEvent(onCompleted);
    const fail = useEffectEvent(onFailed);
    // A layout effect, so that we listen before the native view appears: it may report a failure at once.
    useLayoutEffect(() => {
      const listeners = [
        DeviceEventEmitter.addListener('onCardScanCompleted', (pan: string) => complete(pan)),
        DeviceEventEmitter.addListener('onCardScanFailed', () => fail()),
      ];
      return () => {
        listeners.forEach(listener => listener.remove());
        if (Platform.OS === 'ios') scanner.closeCamera();
      };
    }, []);
    return <CameraView banksIIN={banksIIN} style={StyleSheet.absoluteFill} />;
  };
  return {
    mayUseCamera: async () => {
      if (Platform.OS !== 'android') return true;
      const {PERMISSIONS, RESULTS} = PermissionsAndroid;
      return (await inPhoneWindow(() => PermissionsAndroid.request(PERMISSIONS.CAMERA))) === RESULTS.GRANTED;
    },
    Camera,
  };
};

export const cardScanner: CardScanner | undefined = native && createScanner(native);
