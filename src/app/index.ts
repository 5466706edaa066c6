import {registerRootComponent} from 'expo';
import {showNotification} from '../components/overlays/messages/showNotification';
import {AppConfiguration} from '../core/AppConfiguration';
import {PushNotificationManager} from '../domain/notifications/PushNotificationManager';
import {App} from './App';
import {registerScreens} from './registerScreens';
import {registry} from './registry';

AppConfiguration.init();
PushNotificationManager.init(showNotification);
registerScreens(registry);
registerRootComponent(App);
