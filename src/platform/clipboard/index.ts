import {getStringAsync, setStringAsync} from 'expo-clipboard';

/** The device's clipboard, the same on phone and in the browser. */
export const clipboard = {
  /** Empty when it holds no text. */
  read: (): Promise<string> => getStringAsync(),
  write: async (text: string): Promise<void> => {
    if (!(await setStringAsync(text))) throw new Error('The clipboard takes no text.');
  },
};
