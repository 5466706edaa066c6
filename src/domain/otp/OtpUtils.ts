import {convertBankIdToHarluneBankId, isEligibleToMigrateFromHarlune} from './earlierApp';
import {getOtpConfig} from './profiles';
import {resetAllOtpConfigs} from './resetAllOtpConfigs';
import {isInternalOtpEnabled, isSelfActivationFeatureEnabled} from './settings';
import {getUpdateInfo, setUpdateInfo} from './updateInfo';

/** The generator of one-time passwords. */
export const OtpUtils = {
  getOtpConfig,
  isInternalOtpEnabled,
  isSelfActivationFeatureEnabled,
  resetAllOtpConfigs,
  getUpdateInfo,
  setUpdateInfo,
  convertBankIdToHarluneBankId,
  isEligibleToMigrateFromHarlune,
};
