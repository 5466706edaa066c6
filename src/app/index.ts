import {registerRootComponent} from 'expo';
import {AppConfiguration} from '../core/AppConfiguration';
import {App} from './App';
import {receivePushMessages} from './pushMessages';
import {registerScreens} from './registerScreens';
import {registry} from './registry';

AppConfiguration.init();
registerScreens(registry);
receivePushMessages();
registerRootComponent(App);
