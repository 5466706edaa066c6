import type {GetNetworkState} from './types';

/** A page knows whether it is connected, not how. */
export const getNetworkState: GetNetworkState = () =>
  Promise.resolve(navigator.onLine ? {isConnected: true, type: 'other'} : {isConnected: false, type: 'none'});
