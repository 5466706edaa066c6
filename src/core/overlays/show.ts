import {i18n} from '../../i18n/i18n';
import {addBackHandler} from '../../platform/backButton';
import {Navigation} from '../../platform/navigation';
import {afterPassword, isAwaitingPassword} from '../../server/afterPassword';
import type {NoticeOptions} from '../../store/CurrentScreen';
import type {StatusBar} from '../../store/screens';
import {eventEmitter} from '../../store/eventEmitter';
import {isUpdateForced} from '../../domain/update/knownUpdate';
import {
  getStatusBarConfigs,
  LIGHT_STATUSBAR_CONFIGS,
  TRANSPARENT_STATUSBAR_CONFIGS,
} from '../navigation/statusBar';
import {AlertDefaultConfigs, type AlertOptions} from './alertOptions';
import {isBrightAtTop, ModalDefaultConfigs, type ModalOptions} from './modalOptions';
import {InAppNotificationDefaultConfigs, type NoticeType} from './noticeOptions';

type Overlay = Parameters<typeof Navigation.showOverlay>[0];

const showOverlay = async (
  name: string,
  passProps: object,
  kind: Pick<Overlay, 'modal' | 'staysOnTop' | 'isWanted'>,
  statusBar?: StatusBar,
): Promise<void> => {
  // While a sheet is loading, the back button must not close the screen that has asked for it.
  const backButton = kind.modal && addBackHandler(() => true);
  const options = {statusBar: statusBar && getStatusBarConfigs(statusBar)};
  try {
    await Navigation.showOverlay({name, passProps, options, ...kind});
  } finally {
    if (backButton) backButton.remove();
  }
};

/**
 * For a sheet or an alert that the given event closes: it doesn't open if that comes while it is still loading, because
 * after a logout nothing of the customer may open.
 */
const unlessClosed = (event: 'close-modal' | 'dismiss-alert', onClose?: () => void) => {
  let isWanted = true;
  const listener = eventEmitter.addListener(event, () => (isWanted = false));
  return () => {
    // Once it is open, it listens itself.
    listener.remove();
    if (!isWanted) onClose?.();
    return isWanted;
  };
};

/**
 * Opens a sheet or an alert once it is the customer's turn: after the password, if that is being asked for. Nothing
 * opens over the prompt for a compulsory update.
 */
const inTurn = (show: () => void, onClose?: () => void): void =>
  afterPassword(() => (isUpdateForced() ? onClose?.() : show()));

/** Opens a sheet; with `bottomSheet` at the lower edge, otherwise in the middle. */
export const showModal = (options: ModalOptions): void => {
  const {comesFirst, closesByItselfOnly, comesBack, onClose} = options;
  const onUnopened = () => (comesBack && isAwaitingPassword() ? showModal(options) : onClose?.());
  const show = () => {
    eventEmitter.emit('sheet-opens');
    const isWanted = closesByItselfOnly ? undefined : unlessClosed('close-modal', onUnopened);
    const props = {...ModalDefaultConfigs, ...options};
    const statusBar = isBrightAtTop(props) ? TRANSPARENT_STATUSBAR_CONFIGS : LIGHT_STATUSBAR_CONFIGS;
    showOverlay('kolva-mobileApp.Modal', props, {modal: true, isWanted}, statusBar).catch(() => {
      showError('', i18n('exceptions.noConnection'));
      // Tell the opener that the sheet is closed, or it may never open it again.
      onClose?.();
    });
  };
  if (comesFirst) show();
  else inTurn(show, onClose);
};

export const showAlert = (options: AlertOptions): void => {
  const {mustBeRead} = options;
  const show = () => {
    const isWanted = mustBeRead ? undefined : unlessClosed('dismiss-alert');
    const props = {...AlertDefaultConfigs, ...options};
    const kind = {modal: true, staysOnTop: mustBeRead, isWanted};
    void showOverlay('kolva-mobileApp.Alert', props, kind, LIGHT_STATUSBAR_CONFIGS);
  };
  if (mustBeRead) show();
  else inTurn(show);
};

const notice =
  (type: NoticeType) =>
  (title: string, message = '', options: NoticeOptions = {}): void => {
    const props = {title, message, type, ...InAppNotificationDefaultConfigs, ...options};
    void showOverlay('kolva-mobileApp.InAppNotification', props, {modal: false});
  };

export const showInfo = notice('info');
export const showSuccess = notice('success');
export const showWarning = notice('warning');
export const showError = notice('error');
