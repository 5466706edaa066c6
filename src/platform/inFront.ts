import {AppState} from 'react-native';

/**
 * Resolves when the app is in the foreground. Wait for this before you ask for a finger or face: in the background,
 * Android shows no prompt, never answers, and refuses every later one until the app is killed.
 */
export const inFront = (): Promise<void> =>
  new Promise(resolve => {
    if (AppState.currentState === 'active') return resolve();
    const listener = AppState.addEventListener('change', state => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });
