import {Navigation, type ScreenLoader} from '../platform/navigation';
import {loadFonts} from './fonts';

/** Opens without waiting for the fonts. They start to load with the next screen. */
const SPLASH = 'kolva-mobileApp.Splash';

/** Registers the screens by their ids. All but the splash screen wait for the fonts. */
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
