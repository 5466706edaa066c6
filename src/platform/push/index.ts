import {getApps} from '@react-native-firebase/app';
import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
  subscribeToTopic,
  type Messaging,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  getPermissionsAsync,
  PermissionStatus,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  type Notification,
} from 'expo-notifications';
import {inPhoneWindow} from '../presence';
import type {Push, PushMessage} from './types';

/** Undefined in a build without the bank's configuration file for the push service: it gets no messages. */
const service = getApps().length > 0 ? getMessaging() : undefined;

const needService = (): Messaging => {
  if (!service) throw new Error('This build is not connected to a push service.');
  return service;
};

const isText = (entry: [string, unknown]): entry is [string, string] => typeof entry[1] === 'string';

const messageOf = ({messageId, notification, data = {}}: RemoteMessage): PushMessage => ({
  messageId,
  notification,
  data: Object.fromEntries(Object.entries(data).filter(isText)),
});

/** How the library marks notifications that the app didn't create, and also a link that starts the app. */
const FROM_OUTSIDE = 'push';

/** The message from which the app created this notification; undefined if it comes from somewhere else. */
const messageBehind = ({request: {trigger, content}}: Notification) =>
  trigger && 'type' in trigger && trigger.type === FROM_OUTSIDE
    ? undefined
    : (content.data?.remoteMessage as PushMessage | undefined);

// Only the app's own notifications: the push service shows its own, and they would appear twice.
setNotificationHandler({
  handleNotification: notification => {
    const isOwn = messageBehind(notification) !== undefined;
    return Promise.resolve({
      shouldShowBanner: isOwn,
      shouldShowList: isOwn,
      shouldPlaySound: isOwn,
      shouldSetBadge: false,
    });
  },
});

export const push: Push = {
  requestPermission: async () => {
    // Android says "denied" even before the first question, so check whether we can ask.
    const {granted, canAskAgain, status} = await getPermissionsAsync();
    const answer = !granted && canAskAgain ? await inPhoneWindow(requestPermissionsAsync) : {status};
    return answer.status === PermissionStatus.GRANTED;
  },

  getToken: async () => getToken(needService()),
  deleteToken: async () => deleteToken(needService()),
  onNewToken: handler => {
    if (service) onTokenRefresh(service, handler);
  },
  subscribeToTopic: async topic => subscribeToTopic(needService(), topic),

  onReceived: handler => {
    if (!service) return;
    onMessage(service, message => handler(messageOf(message), true));
    // For a message that comes while the app isn't running, the phone starts its code without a screen.
    setBackgroundMessageHandler(service, async message => {
      await handler(messageOf(message), false);
    });
  },
  createChannels: async channels => {
    for (const {id, name} of channels)
      await setNotificationChannelAsync(id, {name, importance: AndroidImportance.DEFAULT});
  },
  show: async (message, channelId) => {
    await scheduleNotificationAsync({
      identifier: message.messageId,
      content: {...message.notification, data: {remoteMessage: message}},
      trigger: {channelId},
    });
  },

  onOpened: handler => {
    if (service) onNotificationOpenedApp(service, message => handler(messageOf(message)));
    addNotificationResponseReceivedListener(({notification}) => {
      clearLastNotificationResponse();
      const message = messageBehind(notification);
      if (message) handler(message);
    });
  },
  takeLaunchMessage: async () => {
    const response = getLastNotificationResponse();
    clearLastNotificationResponse();
    const own = response ? messageBehind(response.notification) : undefined;
    const opened = !own && service ? await getInitialNotification(service) : null;
    return opened ? messageOf(opened) : own;
  },
};
