import {i18n} from '../../i18n/i18n';
import {Navigation} from '../../platform/navigation';
import {afterPassword} from '../../server/afterPassword';
import type {NoticeOptions} from '../../store/CurrentScreen';
import {getStatusBarConfigs, TRANSPARENT_STATUSBAR_CONFIGS} from '../navigation/statusBar';
import {AlertDefaultConfigs, type AlertOptions} from './alertOptions';
import {ModalDefaultConfigs, type ModalOptions} from './modalOptions';
import {InAppNotificationDefaultConfigs, type NoticeType} from './noticeOptions';

const showOverlay = (name: string, passProps: object, modal = true): Promise<string> => {
  const options = {statusBar: getStatusBarConfigs(TRANSPARENT_STATUSBAR_CONFIGS)};
  return Navigation.showOverlay({name, passProps, modal, options});
};

/** Opens a sheet; with `bottomSheet` at the lower edge, otherwise in the middle. */
export const showModal = (options: ModalOptions): void => {
  const show = () =>
    void showOverlay('kolva-mobileApp.Modal', {...ModalDefaultConfigs, ...options}).catch(() => {
      showError('', i18n('exceptions.noConnection'));
      // Tell the opener that the sheet is closed, or it may never open it again.
      options.onClose?.();
    });
  if (options.comesFirst) show();
  else afterPassword(show);
};

export const showAlert = (options: AlertOptions): void => {
  const show = () => void showOverlay('kolva-mobileApp.Alert', {...AlertDefaultConfigs, ...options});
  if (options.mustBeRead) show();
  else afterPassword(show);
};

const notice =
  (type: NoticeType) =>
  (title: string, message = '', options: NoticeOptions = {}): void =>
    void showOverlay(
      'kolva-mobileApp.InAppNotification',
      {title, message, type, ...InAppNotificationDefaultConfigs, ...options},
      false,
    );

export const showInfo = notice('info');
export const showSuccess = notice('success');
export const showWarning = notice('warning');
export const showError = notice('error');
