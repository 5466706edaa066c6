import {convertBankIdToHarluneBankId, isEligibleToMigrateFromHarlune} from './earlierApp';
import {getOtpConfig} from './profiles';
import {resetAllOtpConfigs} from './resetAllOtpConfigs';
import {isInternalOtpEnabled} from './settings';
import {getUpdateInfo, setUpdateInfo} from './updateInfo';

/** The generator of one-time passwords. */
export const OtpUtils = {
  getOtpConfig,
  isInternalOtpEnabled,
  resetAllOtpConfigs,
  getUpdateInfo,
  setUpdateInfo,
  convertBankIdToHarluneBankId,
  isEligibleToMigrateFromHarlune,
};
