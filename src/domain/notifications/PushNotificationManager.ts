import {push} from '../../platform/push';
import type {PushMessage} from '../../platform/push/types';
import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {inTurn} from '../../util/inTurn';
import {decodeJsonString} from '../../util/texts';
import {deactivateDigitalSignature} from '../signing/pushed/deactivateDigitalSignature';
import {channelOf, CHANNELS} from './channels';
import {fetchToken, onTokenReceived} from './deviceToken';
import {NotificationModel} from './NotificationModel';

/** Answers false while there is no screen yet that could show the message. */
type Show = (message: NotificationModel) => boolean;

let show: Show = () => false;
/** Opened, but not shown yet. */
let pending: NotificationModel | undefined;

const receive = async (message: PushMessage, isInFront: boolean): Promise<void> => {
  const model = NotificationModel.create(message);
  // Without the customer's permission it fails, and nothing is to be seen.
  if (isInFront && NotificationModel.hasNotification(model))
    push.show(message, channelOf(message)).catch(() => undefined);
  if (model.event?.type === 'DEACTIVATE_DIGITAL_SIGNATURE')
    await deactivateDigitalSignature(model.event.validKey);
};

const oneByOne = inTurn();
const REMEMBERED = 20;

/** A phone may hand on an opened message once more: to a later login screen, or when it has started the app anew. */
const isFirstOpening = ({messageId}: PushMessage): Promise<boolean> =>
  oneByOne(async () => {
    if (!messageId) return true;
    const stored = decodeJsonString(await storage.getItem(ASYNC_STORAGE_KEYS.OPENED_MESSAGES));
    const opened: unknown[] = Array.isArray(stored) ? stored : [];
    if (opened.includes(messageId)) return false;
    const remembered = JSON.stringify([...opened, messageId].slice(-REMEMBERED));
    await storage.setItem(ASYNC_STORAGE_KEYS.OPENED_MESSAGES, remembered);
    return true;
  }).catch(() => true);

const open = (model: NotificationModel): void => {
  if (NotificationModel.hasNotification(model)) pending = show(model) ? undefined : model;
};

/** Answers whether the message is opened now. */
const openOnce = async (message: PushMessage): Promise<boolean> => {
  if (!(await isFirstOpening(message))) return false;
  open(NotificationModel.create(message));
  return true;
};

/** What the bank sends to this phone by itself, and what the customer opens of it. */
export const PushNotificationManager = {
  /** Before the first screen. */
  init: (showMessage: Show): void => {
    show = showMessage;
    push.onReceived(receive);
    push.onOpened(openOnce);
    push.onNewToken(token => onTokenReceived(token).catch(() => undefined));
  },

  /** Each login screen begins with it, so that messages reach the phone. Answers whether they may be shown. */
  requestPermission: async (): Promise<boolean> => {
    // A phone asks the customer only once the app has a channel.
    await push.createChannels(CHANNELS).catch(() => undefined);
    const isGranted = await push.requestPermission().catch(() => false);
    await fetchToken();
    return isGranted;
  },

  /**
   * Each login screen begins with it: opens the message that has started the app. Answers whether the customer has come
   * to read a message, and so is not to be asked for anything else.
   */
  interactOnQuitState: async (): Promise<boolean> => {
    const isWaiting = pending !== undefined;
    const message = await push.takeLaunchMessage().catch(() => undefined);
    return (message !== undefined && (await openOnce(message))) || isWaiting;
  },

  /** Each login screen shows with it, whenever it appears, what was opened too early. */
  handlePendingNotification: (): void => {
    if (pending) open(pending);
  },
};
