import {Linking} from 'react-native';

/** Opens an address in whatever the system has for it: the store, the browser, the dialler. */
export const openLink = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};
