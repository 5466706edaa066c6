import {useCameraPermissions} from 'expo-camera';
import {useEffect} from 'react';
import {AppState, Linking} from 'react-native';
import {inPhoneWindow} from '../presence';
import type {UseCameraPermission} from './types';

export {CodeCamera} from './CodeCamera';
export type {CameraPermission} from './types';

export const useCameraPermission: UseCameraPermission = () => {
  const [permission, request, check] = useCameraPermissions({get: false});
  useEffect(() => void inPhoneWindow(request), [request]);
  useEffect(() => {
    // The customer may have changed the permission in the phone's settings.
    const listener = AppState.addEventListener('change', state => {
      if (state === 'active') void check();
    });
    return () => listener.remove();
  }, [check]);
  const isFinal = permission?.canAskAgain === false;
  return {
    isGranted: permission?.granted,
    isFinal,
    askAgain: () => (isFinal ? Linking.openSettings() : inPhoneWindow(request)),
  };
};
