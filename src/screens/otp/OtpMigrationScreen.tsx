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

/** The bank's earlier app has left its one-time passwords on this phone: its owner can go on with them. */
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
            clearHarluneData().catch(() => undefined);
            this.resetToOtpLoginScreen();
          })
        }
      />
    );
  }
}
