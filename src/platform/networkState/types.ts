export interface NetworkState {
  isConnected: boolean;
  /** "unknown" when the system can't tell how the device is connected. */
  type: 'none' | 'unknown' | 'wifi' | 'cellular' | 'other';
}

export type GetNetworkState = () => Promise<NetworkState>;
