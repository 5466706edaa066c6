import {registerRootComponent} from 'expo';
import {createElement} from 'react';
import {Text} from 'react-native';
import {App} from '../../src/app/App';
import {registerScreens} from '../../src/app/registerScreens';
import {registry} from '../../src/app/registry';
import {AppConfiguration} from '../../src/core/AppConfiguration';
import {MenuPermissions} from '../../src/domain/permissions/MenuPermissions';

const StandIn = ({screenName}: {screenName: string}) => createElement(Text, {role: 'heading'}, screenName);

/** What menus, tabs and the buttons of the home screen lead to. */
const TARGETS = [...Object.keys(MenuPermissions), 'Dashboard', 'InboxScreen', 'WidgetStoreScreen'];

/** The app with a stand-in for each of these screens that it doesn't have: so every menu shows all its entries. */
AppConfiguration.init();
registerScreens({
  ...Object.fromEntries(TARGETS.map(name => [`kolva-mobileApp.${name}`, () => Promise.resolve(StandIn)])),
  ...registry,
});
registerRootComponent(App);
