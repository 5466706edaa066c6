import {Navigation, type DrawerLayout} from '../../platform/navigation';
import {Constants} from '../../theme/Constants';
import {getStatusBarConfigs, LIGHT_STATUSBAR_CONFIGS} from './statusBar';

/** The side drawer of the "basic" theme. */
export const drawerDefaultProps: DrawerLayout = {
  name: 'kolva-mobileApp.DrawerScreen',
  width: 0.8 * Constants.screenWidth,
  options: {statusBar: getStatusBarConfigs(LIGHT_STATUSBAR_CONFIGS)},
};

/** A closed drawer can't be swiped open until it has been opened by its button again. */
export const setDrawerVisibility = (visible = true): void =>
  Navigation.setDrawer({visible, enabled: visible});
