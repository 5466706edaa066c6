import {Navigation, type ScreenLoader} from '../platform/navigation';
import {loadFonts} from './fonts';

/** The logo doesn't wait for the fonts. */
const SPLASH = 'kolva-mobileApp.Splash';

/** Makes the screens known by their ids. None but the splash screen opens before the fonts are there. */
export const registerScreens = (screens: Record<string, ScreenLoader>): void => {
  const fonts = loadFonts();
  for (const [id, load] of Object.entries(screens)) {
    Navigation.registerScreen(id, async () => {
      const [Screen] = await Promise.all([load(), id === SPLASH ? undefined : fonts]);
      return Screen;
    });
  }
};
