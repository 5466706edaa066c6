/*
 * Shows the migration form and connects its two ways out. A finished migration leads to the offer
 * of biometric unlock; a forgotten password leads through askToActivateAgain to clearing the old
 * data and starting at the login screen.
 */
import {BaseScreen} from '../../core/BaseScreen';
import {PushNotificationManager} from '../../domain/notifications/PushNotificationManager';
import {clearHarluneData} from '../../domain/otp/earlierApp';
import {askToActivateAgain} from './askToActivateAgain';
import {MigrationForm} from './migration/MigrationForm';
import {offerBiometricUnlock} from './openScreens';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpMigrationScreen': undefined;
  }
}

/** Takes over the one-time passwords that the bank's earlier app has left on this phone. */
export class OtpMigrationScreen extends BaseScreen {
  override componentDidMount() {
    void PushNotificationManager.interactOnQuitState();
    void PushNotificationManager.requestPermission();
  }

  override onShow() {
    PushNotificationManager.handlePendingNotification();
  }

  override render() {
    return (
      <MigrationForm
        onDone={() => offerBiometricUnlock(this)}
        onForgotten={() =>
          askToActivateAgain(() => {
            // Not awaited, and a failure is ignored: the login screen opens whether or not the
            // data could be cleared.
            clearHarluneData().catch(() => undefined);
            this.resetToOtpLoginScreen();
          })
        }
      />
    );
  }
}
