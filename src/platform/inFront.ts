import {AppState} from 'react-native';

/**
 * Ends as soon as the customer has the app before them. Ask for their finger only then: behind another app Android shows
 * no question, never answers, and refuses every later one until the app is killed.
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
