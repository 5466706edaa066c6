/*
 * Hands an address to the system; rejects if it can't be opened.
 */
import {Linking} from 'react-native';
import type {Links} from './types';

export const openLink: Links['openLink'] = async address => {
  await Linking.openURL(address);
};
