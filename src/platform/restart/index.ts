import {reloadAppAsync} from 'expo';

/** Restarts the app's JavaScript, which clears all that it had in memory; the same on phone and in the browser. */
export const restartApp = (): Promise<void> => reloadAppAsync();
