import {loadAsync} from 'expo-font';
import {Fonts} from '../theme/Fonts';

const FILES: Record<(typeof Fonts)[keyof typeof Fonts], number> = {
  [Fonts.KolvaFontRegular]: require('../theme/fonts/Vazir-Regular.ttf') as number,
  [Fonts.KolvaFontBold]: require('../theme/fonts/Vazir-Bold.ttf') as number,
  [Fonts.KolvaFontRegularFarsiNumber]: require('../theme/fonts/Vazir-Regular-FD.ttf') as number,
  [Fonts.KolvaIconFontV1]: require('../theme/fonts/kolvaFontIcon.ttf') as number,
  [Fonts.KolvaIconFontV2]: require('../theme/fonts/kolvaicon.ttf') as number,
};

/** Also resolves if a font can't be loaded: the system's own font is used then. */
export const loadFonts = (): Promise<void> => loadAsync(FILES).catch(() => undefined);
