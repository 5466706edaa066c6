import {registerRootComponent} from 'expo';
import {showNotification} from '../components/overlays/messages/showNotification';
import {demandUpdate} from '../components/update/demandUpdate';
import {AppConfiguration} from '../core/AppConfiguration';
import {PushNotificationManager} from '../domain/notifications/PushNotificationManager';
import {onUpdateDemanded} from '../server/forceUpdate';
import {App} from './App';
import {registerScreens} from './registerScreens';
import {registry} from './registry';

AppConfiguration.init();
onUpdateDemanded(update => void demandUpdate(update));
PushNotificationManager.init(showNotification);
registerScreens(registry);
registerRootComponent(App);
