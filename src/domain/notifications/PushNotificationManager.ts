import {push} from '../../platform/push';
import type {PushMessage} from '../../platform/push/types';
import {storage} from '../../store/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {inTurn} from '../../util/inTurn';
import {decodeJsonString} from '../../util/texts';
import {deactivateDigitalSignature} from '../signing/pushed/deactivateDigitalSignature';
import {channelOf, CHANNELS} from './channels';
import {CustomerInformationManager} from './CustomerInformationManager';
import {fetchToken, onTokenReceived} from './deviceToken';
import {NotificationModel} from './NotificationModel';

/** Returns false if there is no screen yet that could show the message. */
type Show = (message: NotificationModel) => boolean;

let show: Show = () => false;
/** A message that the customer has opened, but that couldn't be shown yet. */
let pending: NotificationModel | undefined;

const receive = async (message: PushMessage, isInFront: boolean): Promise<void> => {
  const model = NotificationModel.create(message);
  // Fails without the customer's permission; nothing is shown then.
  if (isInFront && NotificationModel.hasNotification(model))
    push.show(message, channelOf(message)).catch(() => undefined);
  // A message for the customer before says nothing of the certificate that is here now.
  if (
    model.event?.type === 'DEACTIVATE_DIGITAL_SIGNATURE' &&
    (await CustomerInformationManager.getsOwnMessages())
  )
    await deactivateDigitalSignature(model.event.validKey);
};

const oneByOne = inTurn();
const REMEMBERED = 20;

/**
 * True the first time a message is opened. The phone may report the same one again, to a later login screen or after a
 * restart of the app.
 */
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

/** Returns false if the message has been opened before. */
const openOnce = async (message: PushMessage): Promise<boolean> => {
  if (!(await isFirstOpening(message))) return false;
  open(NotificationModel.create(message));
  return true;
};

/** Receives push messages, and shows those that the customer opens. */
export const PushNotificationManager = {
  /** Call before the first screen opens. */
  init: (showMessage: Show): void => {
    show = showMessage;
    push.onReceived(receive);
    push.onOpened(openOnce);
    push.onNewToken(token => onTokenReceived(token).catch(() => undefined));
  },

  /**
   * Called by each login screen when it opens: asks for the permission to show messages, and gets the push token.
   * Returns true if messages may be shown.
   */
  requestPermission: async (): Promise<boolean> => {
    // Android asks the customer only if the app has a channel.
    await push.createChannels(CHANNELS).catch(() => undefined);
    const isGranted = await push.requestPermission().catch(() => false);
    await fetchToken();
    return isGranted;
  },

  /**
   * Called by each login screen when it opens: opens the message that has started the app. Returns true if the
   * customer has come to read a message; don't ask them for anything else then.
   */
  interactOnQuitState: async (): Promise<boolean> => {
    const isWaiting = pending !== undefined;
    const message = await push.takeLaunchMessage().catch(() => undefined);
    return (message !== undefined && (await openOnce(message))) || isWaiting;
  },

  /** Called by each login screen when it appears: shows a message that was opened too early. */
  handlePendingNotification: (): void => {
    if (pending) open(pending);
  },
};
