import {createContext, useContext, type ReactNode} from 'react';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';

const Context = createContext<EdgeInsets>({top: 0, right: 0, bottom: 0, left: 0});

/** What the device itself takes of the screen's edges, also where a bar around the caller keeps clear of it already. */
export const useDeviceInsets = (): EdgeInsets => useContext(Context);

export const DeviceInsets = ({children}: {children: ReactNode}) => (
  <Context value={useSafeAreaInsets()}>{children}</Context>
);
