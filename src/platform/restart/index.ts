import {reloadAppAsync} from 'expo';

/** Starts the app anew, with nothing of what it had in memory; the same on phone and in the browser. */
export const restartApp = (): Promise<void> => reloadAppAsync();
