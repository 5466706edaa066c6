import {Component} from 'react';
import {subscribe, type Message, type Subscription, type Topic} from '../store/topics';
import {confirmAppExit, exitApp} from './exitApp';
import {showAlert, showError, showInfo, showModal, showSuccess, showWarning} from './overlays/show';

/**
 * The base of screens, and of components that subscribe to news from the bank. Its notices, sheets and alerts come
 * from `overlays/show`; other code imports them from there.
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

  confirmAppExit = confirmAppExit;
  exitApp = exitApp;
}
