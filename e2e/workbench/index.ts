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

registerScreens({
  ...registry,
  'kolva-mobileApp.Workbench': () => Promise.resolve(WorkbenchScreen),
  'kolva-mobileApp.DrawerScreen': () => Promise.resolve(WorkbenchDrawer),
});
registerRootComponent(() => createElement(NavigationRoot, {backgroundColor: '#ffffff'}));
void start();
