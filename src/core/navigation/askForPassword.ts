import {Navigation, type ScreenLayout} from '../../platform/navigation';
import {passwordNotAsked} from '../../server/afterPassword';

/**
 * Shows the screen that asks for the password in front of everything. When it doesn't come, the next call that meets
 * the end of the session asks again.
 */
export const askForPassword = async (layout: ScreenLayout): Promise<boolean> => {
  const isShown = await Navigation.showGuard(layout).catch((error: unknown) => {
    passwordNotAsked();
    throw error;
  });
  if (!isShown) passwordNotAsked();
  return isShown;
};
