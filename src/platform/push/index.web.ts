import {panelButton, panelText, showDevicePanel} from '../devicePanel';
import {throughHost} from '../http/throughHost';
import type {Push, PushMessage} from './types';

type Handler = (message: PushMessage) => unknown;

let open: Handler | undefined;

/** Plays the phone's list of notifications. */
const show = (message: PushMessage): void => {
  const {title, body} = message.notification ?? {};
  if (!title || !body) return;
  const panel = showDevicePanel(
    title,
    [
      panelText(title),
      panelText(body),
      panelButton('✓', 'notification_open', () => {
        panel.remove();
        open?.(message);
      }),
      panelButton('✗', 'notification_dismiss', () => panel.remove()),
    ],
    'top',
  );
};

/** The sandbox bank is the push service too; another server has none, and the stream stays closed. */
export const push: Push = {
  onReceived: receive => {
    const messages = new EventSource(throughHost('/sandbox/pushes'));
    messages.onmessage = ({data}: MessageEvent<string>) => {
      const message = JSON.parse(data) as PushMessage;
      receive(message);
      show(message);
    };
  },
  onOpened: handler => {
    open = handler;
  },
};
