import {getRandomBytes} from 'expo-crypto';
import {keepResult} from '../keepResult';
import {platformStorage} from '../storage';
import type {Device} from './types';

const KEY = 'deviceId';

const getUniqueId = keepResult(async () => {
  const stored = await platformStorage.getItem(KEY);
  if (stored) return stored;
  const id = Array.from(getRandomBytes(16), byte => byte.toString(16).padStart(2, '0')).join('');
  await platformStorage.setItem(KEY, id);
  return id;
});

/** The browser plays an Android phone. */
export const device: Device = {
  getUniqueId,
  model: 'Browser',
  osVersion: /Chrome\/([\d.]+)/.exec(navigator.userAgent)?.[1] ?? '',
  manufacturer: 'Browser',
  platformName: 'android',
};
