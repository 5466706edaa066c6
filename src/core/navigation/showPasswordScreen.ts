import {Navigation, type ScreenLayout} from '../../platform/navigation';
import {passwordNotAsked} from '../../server/afterPassword';

/**
 * Shows the password screen above everything else. If it can't be shown, the next request that fails because the
 * session has expired tries again.
 */
export const showPasswordScreen = async (layout: ScreenLayout): Promise<boolean> => {
  const isShown = await Navigation.showGuard(layout).catch((error: unknown) => {
    passwordNotAsked();
    throw error;
  });
  if (!isShown) passwordNotAsked();
  return isShown;
};
