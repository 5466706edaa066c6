import {appThemeIsPro} from '../../../store/build';
import {Icons} from '../../../theme/Icons';

const glyphs: Record<string, string> = appThemeIsPro() ? Icons.homeButtonsFill : Icons.homeButtons;

/** The bank names the icon of an entry; nothing is drawn for one that the app doesn't have. */
export const menuGlyph = (icon: string): string | undefined =>
  Object.hasOwn(glyphs, icon) ? glyphs[icon] : undefined;
