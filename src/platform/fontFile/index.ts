import {File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';
import type {ReadFont} from './types';

/** Where the native project has its fonts. */
const FOLDER = Platform.OS === 'android' ? ['fonts'] : [];

export const readFont: ReadFont = async family => {
  const content = await new File(Paths.bundle, ...FOLDER, `${family}.ttf`).base64();
  return `data:font/ttf;base64,${content}`;
};
