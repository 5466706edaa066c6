import {i18n} from '../../i18n/i18n';
import {Navigation, type TabLayout, type TabsLayout} from '../../platform/navigation';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Fonts} from '../../theme/Fonts';
import {Images} from '../../theme/Images';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {getStatusBarConfigs, TRANSPARENT_STATUSBAR_CONFIGS} from './statusBar';
import type {ScreenId, StatusBar} from '../../store/screens';

export const TAB_IDS = {
  HOME: 'home',
  DASHBOARD: 'dashboard',
  ZELVO: 'zelvo',
  PROFILE: 'profile',
} as const;

type TabId = (typeof TAB_IDS)[keyof typeof TAB_IDS];

export const isTabId = (id: string | null | undefined): boolean =>
  Object.values<string | null | undefined>(TAB_IDS).includes(id);

const createTab = (
  tab: TabId,
  screenName: ScreenId,
  statusBar: StatusBar,
  passProps?: object,
): TabLayout => ({
  tab,
  name: screenName,
  label: i18n(`bottomTabs.${tab}`),
  icon: Images.bottomTabs[tab].normal,
  activeIcon: Images.bottomTabs[tab].active,
  passProps: {screenName, isModal: false, ...passProps},
  options: {statusBar: getStatusBarConfigs(statusBar)},
});

/** The tabs whose screens this build has. The home tab's screen receives the properties. */
export const getBottomTabItems = (homeProps?: object): TabLayout[] => {
  const transparent = TRANSPARENT_STATUSBAR_CONFIGS;
  const colored: StatusBar = {style: 'light', backgroundColor: CustomerColors.primary};
  const hasWidgets = PermissionUtils.userHasPermissions([Permissions.GENERATE_SSO_TOKEN]);
  return [
    createTab(TAB_IDS.HOME, 'kolva-mobileApp.Home', transparent, homeProps),
    createTab(TAB_IDS.DASHBOARD, 'kolva-mobileApp.Dashboard', colored),
    ...(hasWidgets ? [createTab(TAB_IDS.ZELVO, 'kolva-mobileApp.WidgetStoreScreen', transparent)] : []),
    createTab(TAB_IDS.PROFILE, 'kolva-mobileApp.SettingsAndConfigurations', transparent),
  ].filter(({name}) => Navigation.isRegistered(name));
};

export const getBottomTabs = (homeProps?: object): TabsLayout => ({
  name: 'AppBottomTabs',
  tabs: getBottomTabItems(homeProps),
  selected: TAB_IDS.HOME,
  look: {
    backgroundColor: Colors.white,
    fontFamily: Fonts.KolvaFontRegular,
    fontSize: 11,
    selectedFontSize: 10,
    color: Colors.darkGray,
    textColor: Colors.textDark2,
    selectedColor: CustomerColors.primary,
    dotColor: 'red',
  },
});
