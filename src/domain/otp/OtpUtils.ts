import {appIsMobileBank, appIsOtp} from '../../store/build';
import {getUpdateInfo, isUpdateForced, setUpdateInfo} from '../update/knownUpdate';
import {getAllowableCardsToChangeOtpStatus} from './allowableCards';
import * as earlierApp from './earlierApp';
import * as password from './password';
import {addNewOtp, getOtpConfig, migrateCif} from './profiles';
import {resetAllOtpConfigs} from './resetAllOtpConfigs';
import {isInternalOtpEnabled, isSelfActivationFeatureEnabled} from './settings';

/** The generator of one-time passwords. */
export const OtpUtils = {
  ...earlierApp,
  ...password,
  addNewOtp,
  getOtpConfig,
  migrateCif,
  resetAllOtpConfigs,
  isOtpApp: appIsOtp,
  isMobileBank: appIsMobileBank,
  isInternalOtpEnabled,
  isSelfActivationFeatureEnabled,
  getUpdateInfo,
  isForceUpdateAvailable: isUpdateForced,
  setUpdateInfo,
  getAllowableCardsToChangeOtpStatus,
};
