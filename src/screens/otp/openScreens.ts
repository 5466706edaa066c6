import type {BaseScreen} from '../../core/BaseScreen';
import {TRANSPARENT_STATUSBAR_CONFIGS} from '../../core/navigation/statusBar';
import {appHasBiometricFeature, getBiometricInfo} from '../../domain/biometrics/sensor';
import {appIsOtp} from '../../store/build';

/** Opens the codes. Back doesn't return to the password; in the generator's own app no screen stays below. */
export const openMainScreen = (screen: BaseScreen): void => {
  if (appIsOtp()) screen.resetToScreen('kolva-mobileApp.OtpMainScreen');
  else screen.navigateTo('kolva-mobileApp.OtpMainScreen', {popGesture: false});
};

/**
 * Call after a new password was set. Offers to open the generator by fingerprint or face, if the phone has a sensor.
 */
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
