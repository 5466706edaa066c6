import {
  addNotificationResponseReceivedListener,
  registerTaskAsync,
  setNotificationHandler,
  type FirebaseRemoteMessage,
} from 'expo-notifications';
import {defineTask} from 'expo-task-manager';
import type {Push} from './types';

const RECEIVED = 'push-message-received';

// A message for the customer shows up in the same way whether the app is open or not.
setNotificationHandler({
  handleNotification: () =>
    Promise.resolve({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
});

export const push: Push = {
  // For a message that comes while the app isn't running, the phone starts its code without a screen.
  onReceived: handler => {
    defineTask<FirebaseRemoteMessage>(RECEIVED, async ({data: {messageId, notification, data}}) => {
      const {title, body} = notification ?? {};
      await handler({
        messageId: messageId ?? undefined,
        notification: title && body ? {title, body} : undefined,
        data,
      });
    });
    registerTaskAsync(RECEIVED).catch(() => undefined);
  },

  onOpened: handler => {
    addNotificationResponseReceivedListener(({notification: {request}}) => {
      const {title, body, data} = request.content;
      handler({
        messageId: request.identifier,
        notification: {title: title ?? '', body: body ?? ''},
        data: data as Record<string, string> | undefined,
      });
    });
  },
};
