import {isRootedExperimentalAsync} from 'expo-device';
import type {IsDeviceCompromised} from './types';

export const isDeviceCompromised: IsDeviceCompromised = isRootedExperimentalAsync;
