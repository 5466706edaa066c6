import {registerRootComponent} from 'expo';
import {AppConfiguration} from '../core/AppConfiguration';
import {App} from './App';
import {registerScreens} from './registerScreens';
import {registry} from './registry';

AppConfiguration.init();
registerScreens(registry);
registerRootComponent(App);
