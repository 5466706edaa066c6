import {registerRootComponent} from 'expo';
import {createElement} from 'react';
import {registerScreens} from '../../src/app/registerScreens';
import {registry} from '../../src/app/registry';
import {AppConfiguration} from '../../src/core/AppConfiguration';
import {Navigation, NavigationRoot} from '../../src/platform/navigation';
import {WorkbenchDrawer} from './WorkbenchDrawer';
import {WorkbenchScreen} from './WorkbenchScreen';

/** The app's own navigation and overlays with screens that only tests use. */
const start = async () => {
  await AppConfiguration.initClientConfigs();
  await AppConfiguration.preferencesReady();
  await Navigation.setRoot({screen: {name: 'kolva-mobileApp.Workbench'}});
};

const loadScreen = () => Promise.resolve(WorkbenchScreen);

registerScreens({
  ...registry,
  'kolva-mobileApp.Workbench': loadScreen,
  'kolva-mobileApp.Home': loadScreen,
  'kolva-mobileApp.Dashboard': loadScreen,
  'kolva-mobileApp.SettingsAndConfigurations': loadScreen,
  'kolva-mobileApp.DrawerScreen': () => Promise.resolve(WorkbenchDrawer),
});
registerRootComponent(() => createElement(NavigationRoot, {backgroundColor: '#ffffff'}));
void start();
