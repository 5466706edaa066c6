import {BackHandler} from 'react-native';

/** Closes the app. */
export const exitApp = (): void => BackHandler.exitApp();
