import {getNetworkStateAsync, NetworkStateType} from 'expo-network';
import type {GetNetworkState, NetworkState} from './types';

const TYPES: Partial<Record<NetworkStateType, NetworkState['type']>> = {
  [NetworkStateType.NONE]: 'none',
  [NetworkStateType.UNKNOWN]: 'unknown',
  [NetworkStateType.WIFI]: 'wifi',
  [NetworkStateType.CELLULAR]: 'cellular',
};

export const getNetworkState: GetNetworkState = async () => {
  const {isConnected = false, type = NetworkStateType.UNKNOWN} = await getNetworkStateAsync();
  return {isConnected, type: TYPES[type] ?? 'other'};
};
