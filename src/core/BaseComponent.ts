import {Component} from 'react';
import {i18n} from '../i18n/i18n';
import {exitApp} from '../platform/appExit';
import {clearUserDataFromGlobalStore} from '../store/customerData';
import {subscribe, type Message, type Subscription, type Topic} from '../store/observer';
import {showAlert, showError, showInfo, showModal, showSuccess, showWarning} from './overlays/show';

/**
 * The base of screens and of what else needs React's classes. It passes on the notices, sheets and alerts of
 * `overlays/show`, which a function calls by itself, and ends subscriptions to the app-wide observer.
 */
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

  showInfo = showInfo;
  showSuccess = showSuccess;
  showWarning = showWarning;
  showError = showError;
  showModal = showModal;
  showAlert = showAlert;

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
}
