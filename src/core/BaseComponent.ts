import {Component} from 'react';
import {i18n} from '../i18n/i18n';
import {exitApp} from '../platform/appExit';
import {Navigation} from '../platform/navigation';
import type {NoticeOptions} from '../store/CurrentScreen';
import {subscribe, type Message, type Subscription, type Topic} from '../store/observer';
import {clearUserDataFromGlobalStore} from './userData';
import {AlertDefaultConfigs, type AlertOptions} from './overlays/alertOptions';
import {ModalDefaultConfigs, type ModalOptions} from './overlays/modalOptions';
import {InAppNotificationDefaultConfigs, type NoticeType} from './overlays/noticeOptions';

const OVERLAY_STATUS_BAR = {
  style: 'dark',
  backgroundColor: 'transparent',
  drawBehind: true,
  visible: true,
} as const;

const showOverlay = (name: string, passProps: object, modal = true) =>
  void Navigation.showOverlay({name, passProps, modal, options: {statusBar: OVERLAY_STATUS_BAR}});

/** The base of screens, overlays and most components: notices, sheets, alerts and the app-wide observer. */
export class BaseComponent<Props = object, State = object> extends Component<Props, State> {
  /** The id under which navigation shows this screen or overlay; empty for a component inside one. */
  readonly currentComponentId: string;
  private subscriptions: Subscription[] = [];

  constructor(props: Props) {
    super(props);
    this.currentComponentId = (props as {componentId?: string} | undefined)?.componentId ?? '';
  }

  subscribe<T extends Topic>(topics: readonly T[], handler: (message: Message<T>) => void): void {
    this.subscriptions.push(subscribe(topics, handler));
  }

  unsubscribe(): void {
    this.subscriptions.forEach(subscription => subscription.unsubscribe());
    this.subscriptions = [];
  }

  showInfo = (title: string, message?: string, options?: NoticeOptions) =>
    this.showNotice('info', title, message, options);
  showSuccess = (title: string, message?: string, options?: NoticeOptions) =>
    this.showNotice('success', title, message, options);
  showWarning = (title: string, message?: string, options?: NoticeOptions) =>
    this.showNotice('warning', title, message, options);
  showError = (title: string, message?: string, options?: NoticeOptions) =>
    this.showNotice('error', title, message, options);

  showModal(options: ModalOptions): void {
    showOverlay('kolva-mobileApp.Modal', {...ModalDefaultConfigs, ...options});
  }

  showAlert(options: AlertOptions): void {
    showOverlay('kolva-mobileApp.Alert', {...AlertDefaultConfigs, ...options});
  }

  confirmAppExit = (): void =>
    this.showAlert({
      title: i18n('login.exitAppAlertTitle'),
      message: i18n('login.areYouSure'),
      cancelable: true,
      buttons: [
        {text: i18n('general.yes'), style: 'danger', onPress: this.exitApp},
        {text: i18n('general.no')},
      ],
    });

  exitApp = (): void => {
    clearUserDataFromGlobalStore();
    exitApp();
  };

  private showNotice(type: NoticeType, title: string, message = '', options: NoticeOptions = {}): void {
    const notice = {title, message, type, ...InAppNotificationDefaultConfigs, ...options};
    showOverlay('kolva-mobileApp.InAppNotification', notice, false);
  }
}
