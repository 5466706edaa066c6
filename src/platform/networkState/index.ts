import {getNetworkStateAsync, NetworkStateType} from 'expo-network';
import {Platform} from 'react-native';
import type {GetNetworkState, NetworkState} from './types';

const TYPES: Partial<Record<NetworkStateType, NetworkState['type']>> = {
  [NetworkStateType.NONE]: 'none',
  [NetworkStateType.UNKNOWN]: 'unknown',
  [NetworkStateType.WIFI]: 'wifi',
  [NetworkStateType.CELLULAR]: 'cellular',
};

/** Before Android 10, "unknown" may also mean that there is no network. */
const knowsNone = Platform.OS !== 'android' || Platform.Version >= 29;

/** For a network of unknown type, the library says `isConnected: false` even if there is a connection. */
export const getNetworkState: GetNetworkState = async () => {
  const {isConnected, isInternetReachable, type = NetworkStateType.UNKNOWN} = await getNetworkStateAsync();
  const isUnknown = type === NetworkStateType.UNKNOWN;
  return {
    isConnected: (isUnknown ? knowsNone || isInternetReachable : isConnected) ?? false,
    type: TYPES[type] ?? 'other',
  };
};
