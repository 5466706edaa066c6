import type {StatusBarOptions} from '../../platform/navigation';
import type {StatusBar} from '../../store/screens';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';

export const TRANSPARENT_STATUSBAR_CONFIGS = {
  style: 'dark',
  backgroundColor: 'transparent',
  drawBehind: true,
} as const satisfies StatusBar;

/** Over what is dark up to the edge, such as the shade around a sheet. */
export const LIGHT_STATUSBAR_CONFIGS = {
  ...TRANSPARENT_STATUSBAR_CONFIGS,
  style: 'light',
} as const satisfies StatusBar;

/** Over screens whose top has the colour behind the customer's accounts. */
export const ACCOUNTS_STATUSBAR_CONFIGS = {
  style: 'light',
  backgroundColor: CustomerColors.depositAndCardsBackgroundColor,
} as const satisfies StatusBar;

export const getStatusBarConfigs = ({
  style = Constants.statusBarDefaults.style,
  backgroundColor = Constants.statusBarDefaults.backgroundColor,
  drawBehind = false,
}: StatusBar = {}): StatusBarOptions => ({style, backgroundColor, drawBehind, visible: true});
