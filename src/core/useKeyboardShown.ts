import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

/** Small phones have no room for the keyboard and all else. */
export const useKeyboardShown = (): boolean => {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => listeners.forEach(listener => listener.remove());
  }, []);
  return isShown;
};
