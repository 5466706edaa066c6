import {Colors} from '../../../theme/Colors';
import type {ScreenViewProps} from './props';

/** For a screen whose top is in a colour of the bank's. It is opened with a status bar of the same colour. */
export const colouredTop = (color: string): Partial<ScreenViewProps> => ({
  safeAreaTopColor: color,
  topBarColor: color,
  topBarTextAndIconColor: Colors.white,
});
