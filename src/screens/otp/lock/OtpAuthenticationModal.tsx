import {Component} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {isOwnerHere, onLeave} from '../../../platform/presence';
import {hasProfiles} from '../../../domain/otp/profiles';
import {appIsOtp} from '../../../store/build';
import {closeOverlays, eventEmitter} from '../../../store/eventEmitter';
import {OBSERVER_TOPICS, subscribe} from '../../../store/topics';
import {askToActivateAgain} from '../askToActivateAgain';
import {Login} from './Login';
import {OtpPage} from './OtpPage';

interface OtpAuthenticationModalProps {
  /** Called when the app leaves the foreground, or something of the system's own covers it: hide the codes. */
  hideMainViewHandler: () => void;
  showMainViewHandler: () => void;
  /** Called when the customer leaves the generator instead of opening it. */
  onCloseButtonPress: () => void;
  /** Called when the customer had forgotten the password, and all that the generator held was deleted. */
  onReset: () => void;
}

/** Asks for the password of the generator again whenever the app has been out of sight. It draws nothing itself. */
export class OtpAuthenticationModal extends Component<OtpAuthenticationModalProps> {
  private listeners: readonly {remove(): void}[] = [];
  private isLocked = false;
  private isCovered = false;
  private sheet?: OpenModal;

  override componentDidMount() {
    const activation = subscribe([OBSERVER_TOPICS.OTP_ADD_ITEM], this.check);
    this.listeners = [
      onLeave(() => void this.lock()),
      AppState.addEventListener('change', this.onChange),
      {remove: () => activation.unsubscribe()},
    ];
    this.check();
  }

  override componentWillUnmount() {
    this.listeners.forEach(listener => listener.remove());
    this.listeners = [];
    this.sheet?.close();
  }

  override render() {
    return null;
  }

  /**
   * The app may have been left since the password was typed: at the offer to use the fingerprint, or while there was
   * nothing to lock before the first activation.
   */
  private readonly check = () => {
    if (isOwnerHere()) this.onChange(AppState.currentState);
    else void this.lock();
  };

  /** A window of the phone's own, such as the question for the camera, covers the app: the customer hasn't left it. */
  private readonly onChange = (state: AppStateStatus) => {
    if (!this.isLocked) this.cover(state !== 'active');
  };

  private cover(isCovered: boolean): void {
    if (isCovered === this.isCovered) return;
    this.isCovered = isCovered;
    if (isCovered) this.props.hideMainViewHandler();
    else this.props.showMainViewHandler();
  }

  /** Hides the codes at once, then checks whether there is anything to lock. */
  private async lock(): Promise<void> {
    if (this.isLocked) return;
    this.isLocked = true;
    this.isCovered = false;
    this.props.hideMainViewHandler();
    if (await hasProfiles()) this.show();
    else this.reveal();
  }

  private reveal(): void {
    this.isLocked = false;
    // An iPhone may show the list of recent apps just now.
    if (!this.isCovered) this.props.showMainViewHandler();
  }

  private show(): void {
    if (this.listeners.length === 0) return;
    showModal({
      // Read by screen readers; the sheet shows no header.
      title: i18n('otp.authenticationScreen.login.password'),
      fullScreen: true,
      headerVisible: false,
      innerViewPadding: 0,
      useScrollView: false,
      closeOnBackdropClick: false,
      handleHardwareBackButton: false,
      draggable: false,
      closesByItselfOnly: true,
      // The customer may have left the generator while the sheet was loading.
      onShow: () => {
        if (this.listeners.length === 0) this.sheet?.close();
      },
      innerView: sheet => {
        this.sheet = sheet;
        return (
          <OtpPage
            title=""
            onBack={appIsOtp() ? undefined : () => this.leave(sheet, this.props.onCloseButtonPress)}
          >
            <Login
              onCorrectPassword={() => this.unlock(sheet)}
              // In the mobile bank, the page to which the back button leads offers this.
              onForgotten={
                appIsOtp() ? () => askToActivateAgain(() => this.leave(sheet, this.props.onReset)) : undefined
              }
            />
          </OtpPage>
        );
      },
    });
  }

  /** Unlocks before the sheet has closed: if the app is left meanwhile, it has to lock again. */
  private unlock(sheet: OpenModal): void {
    this.isLocked = false;
    sheet.close(() => {
      if (!this.isLocked) this.reveal();
    });
  }

  /** The sheets under this one belong to the codes: nobody may go on in them without the password. */
  private leave(sheet: OpenModal, goOn: () => void): void {
    closeOverlays();
    eventEmitter.emit('dismiss-notice');
    goOn();
    sheet.close();
  }
}
