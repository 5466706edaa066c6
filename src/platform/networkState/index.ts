import {getNetworkStateAsync, NetworkStateType} from 'expo-network';
import {Platform} from 'react-native';
import type {GetNetworkState, NetworkState} from './types';

const TYPES: Partial<Record<NetworkStateType, NetworkState['type']>> = {
  [NetworkStateType.NONE]: 'none',
  [NetworkStateType.UNKNOWN]: 'unknown',
  [NetworkStateType.WIFI]: 'wifi',
  [NetworkStateType.CELLULAR]: 'cellular',
};

/** Before Android 10, a phone without a network calls that unknown, too. */
const knowsNone = Platform.OS !== 'android' || Platform.Version >= 29;

/** The library takes a network that the system can't name for none at all. */
export const getNetworkState: GetNetworkState = async () => {
  const {isConnected, isInternetReachable, type = NetworkStateType.UNKNOWN} = await getNetworkStateAsync();
  const isUnknown = type === NetworkStateType.UNKNOWN;
  return {
    isConnected: (isUnknown ? knowsNone || isInternetReachable : isConnected) ?? false,
    type: TYPES[type] ?? 'other',
  };
};
