import {i18n} from '../../i18n/i18n';
import {BiometricFailure, biometrics} from '../../platform/biometrics';
import type {BiometricPrompt, SensorType} from '../../platform/biometrics/types';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Icons} from '../../theme/Icons';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {succeeds} from '../../util/succeeds';

declare module '../../store/GlobalStore' {
  interface GlobalState {
    biometricsType: SensorType;
    /** A sensor that the device has but that can't be used now. */
    biometricsTypeError: SensorType;
  }
}

export interface BiometricInfo {
  type: SensorType;
  title: string;
}

/** The icon and name of a sensor; without a type, those of a fingerprint reader. */
export const getBiometricIconAndTitle = (type?: string | null) =>
  type === 'Face ID'
    ? {biometricIcon: Icons.faceID, biometricTitle: i18n('biometricType.faceId')}
    : {biometricIcon: Icons.fingerPrint, biometricTitle: i18n('biometricType.fingerPrint')};

/** True if the phone recognises its owner by the face only. */
export const isByFace = (): boolean => GlobalStore.get(KEYS.BIOMETRICS_TYPE) === 'Face ID';

/** The question whether the customer wants to log in by this sensor from now on. */
export const biometricOffer = (sensorTitle: string): string =>
  replaceNamedPlaceholders(i18n('otp.authenticationScreen.loginConfig.activateBiometricLoginWith'), {
    BIOMETRIC_TYPE: sensorTitle,
  });

/** Why the owner wasn't recognised, or what else has failed. */
export const textOfFailure = (failure: unknown): string =>
  failure instanceof BiometricFailure
    ? i18n(`exceptions.biometrics.${isByFace() ? 'faceID' : 'fingerprint'}.${failure.name}`)
    : i18n('exceptions.general_unknown');

/** What the system asks the owner of the phone. */
export const ownerPrompt = (): BiometricPrompt => ({
  message: i18n(isByFace() ? 'homeScreen.faceIDLogin' : 'homeScreen.fingerPrintLogin'),
  cancelLabel: i18n('general.cancel'),
});

const keepSensor = (usable?: SensorType, unusable?: SensorType): void => {
  GlobalStore.multiSet([
    {key: KEYS.BIOMETRICS_TYPE, value: usable},
    {key: KEYS.BIOMETRICS_TYPE_ERROR, value: unusable},
  ]);
};

/** The device's sensor. Fails with a `BiometricFailure` when it has none, or none that can be used now. */
export const getBiometricInfo = async (): Promise<BiometricInfo> => {
  try {
    const type = await biometrics.getSensor();
    keepSensor(type);
    return {type, title: getBiometricIconAndTitle(type).biometricTitle};
  } catch (failure) {
    keepSensor(undefined, failure instanceof BiometricFailure ? failure.type : undefined);
    throw failure;
  }
};

/** The build offers the login by fingerprint or face. */
export const appHasBiometricFeature = (): boolean => GlobalStore.get(KEYS.BIOMETRIC_FEATURE) === true;

export const isBiometricAvailable = async (): Promise<boolean> =>
  appHasBiometricFeature() && (await succeeds(getBiometricInfo()));
