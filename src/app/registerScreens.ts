import {Navigation, type ScreenLoader} from '../platform/navigation';
import {loadFonts} from './fonts';

/** The logo neither waits for the fonts nor shares its time with them. */
const SPLASH = 'kolva-mobileApp.Splash';

/** Makes the screens known by their ids. None but the splash screen opens before the fonts are there. */
export const registerScreens = (screens: Record<string, ScreenLoader>): void => {
  let fonts: Promise<void> | undefined;
  for (const [id, load] of Object.entries(screens)) {
    Navigation.registerScreen(id, async () => {
      if (id === SPLASH) return load();
      const [Screen] = await Promise.all([load(), (fonts ??= loadFonts())]);
      return Screen;
    });
  }
};
