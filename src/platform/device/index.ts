import {getAndroidId, getIosIdForVendorAsync} from 'expo-application';
import {manufacturer, modelId, modelName, osVersion} from 'expo-device';
import {Platform} from 'react-native';
import type {Device} from './types';

export const device: Device = {
  getUniqueId: async () =>
    Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId(),
  model: modelName ?? String(modelId ?? ''),
  osVersion: osVersion ?? '',
  manufacturer: manufacturer ?? '',
  platformName: Platform.OS === 'ios' ? 'ios' : 'android',
};
