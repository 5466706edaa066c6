import type {BaseScreen} from '../../core/BaseScreen';
import {TRANSPARENT_STATUSBAR_CONFIGS} from '../../core/navigation/statusBar';
import {appHasBiometricFeature, getBiometricInfo} from '../../domain/biometrics/sensor';
import {appIsOtp} from '../../store/build';

/** Nothing leads back to the password: in the generator's own app nothing stays below. */
export const openMainScreen = (screen: BaseScreen): void => {
  if (appIsOtp()) screen.resetToScreen('kolva-mobileApp.OtpMainScreen');
  else screen.navigateTo('kolva-mobileApp.OtpMainScreen', {popGesture: false});
};

/** Who has a new password is offered to do without it, where the phone has a sensor. */
export const offerBiometricUnlock = async (screen: BaseScreen): Promise<void> => {
  const sensor = appHasBiometricFeature() ? await getBiometricInfo().catch(() => undefined) : undefined;
  if (!sensor) return openMainScreen(screen);
  const options = {
    passProps: {sensor},
    statusBar: TRANSPARENT_STATUSBAR_CONFIGS,
  };
  if (appIsOtp()) screen.resetToScreen('kolva-mobileApp.ActivateBiometricScreen', options);
  else screen.navigateTo('kolva-mobileApp.ActivateBiometricScreen', {...options, popGesture: false});
};
