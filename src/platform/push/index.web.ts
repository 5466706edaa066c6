import {panelButton, panelText, showDevicePanel} from '../devicePanel';
import {throughHost} from '../http/throughHost';
import {secureStore} from '../secureStore';
import type {Push, PushMessage} from './types';

const TOKEN = 'pushToken';
const LAUNCH_MESSAGE = 'launchMessage';

let open: ((message: PushMessage) => unknown) | undefined;

const openInApp = (message: PushMessage) => open?.(message);

/** The app wasn't running: opening the message starts it. */
const startApp = (message: PushMessage) => {
  // Stored only when the old page closes: otherwise that page would still take the message.
  window.addEventListener('pagehide', () => sessionStorage.setItem(LAUNCH_MESSAGE, JSON.stringify(message)));
  location.reload();
};

/** Plays the phone's list of notifications. */
const show = (message: PushMessage, onOpen: (message: PushMessage) => unknown): void => {
  const {title, body} = message.notification ?? {};
  if (!title || !body) return;
  const panel = showDevicePanel(
    title,
    [
      panelText(title),
      panelText(body),
      panelButton('✓', 'notification_open', () => {
        panel.remove();
        onOpen(message);
      }),
      panelButton('✗', 'notification_dismiss', () => panel.remove()),
    ],
    'top',
  );
};

const newToken = async (): Promise<string> => {
  const token = crypto.randomUUID();
  await secureStore.set(TOKEN, token);
  return token;
};

/** The sandbox bank is the push service too; another server has none, and the stream stays closed. */
let stream: EventSource | undefined;
const service = () => (stream ??= new EventSource(throughHost('/sandbox/pushes')));

const messageOf = ({data}: MessageEvent<unknown>) => JSON.parse(String(data)) as PushMessage;

export const push: Push = {
  // Plays an older phone, which doesn't ask for this permission.
  requestPermission: () => Promise.resolve(true),

  getToken: async () => (await secureStore.get(TOKEN)) ?? newToken(),
  deleteToken: () => secureStore.remove(TOKEN),
  onNewToken: handler => {
    service().addEventListener('newToken', () => void newToken().then(handler));
  },
  subscribeToTopic: () => Promise.resolve(),

  onReceived: receive => {
    service().addEventListener('message', event => {
      const isInFront = document.visibilityState === 'visible';
      receive(messageOf(event), isInFront);
      if (!isInFront) show(messageOf(event), openInApp);
    });
    // It came while the app wasn't running.
    service().addEventListener('kept', event => {
      receive(messageOf(event), false);
      show(messageOf(event), startApp);
    });
  },
  createChannels: () => Promise.resolve(),
  show: message => Promise.resolve(show(message, openInApp)),

  onOpened: handler => {
    open = handler;
  },
  takeLaunchMessage: () => {
    const message = sessionStorage.getItem(LAUNCH_MESSAGE);
    sessionStorage.removeItem(LAUNCH_MESSAGE);
    return Promise.resolve(message ? (JSON.parse(message) as PushMessage) : undefined);
  },
};
