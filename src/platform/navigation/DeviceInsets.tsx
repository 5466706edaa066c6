import {createContext, useContext, type ReactNode} from 'react';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';

const Context = createContext<EdgeInsets>({top: 0, right: 0, bottom: 0, left: 0});

/**
 * The safe area of the device itself. `useSafeAreaInsets` gives 0 for an edge that a bar around the caller covers
 * already.
 */
export const useDeviceInsets = (): EdgeInsets => useContext(Context);

export const DeviceInsets = ({children}: {children: ReactNode}) => (
  <Context value={useSafeAreaInsets()}>{children}</Context>
);
