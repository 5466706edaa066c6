import {convertBankIdToHarluneBankId, isEligibleToMigrateFromHarlune} from './earlierApp';
import {resetAllOtpConfigs} from './resetAllOtpConfigs';
import {getUpdateInfo, setUpdateInfo} from './updateInfo';

/** The generator of one-time passwords. */
export const OtpUtils = {
  resetAllOtpConfigs,
  getUpdateInfo,
  setUpdateInfo,
  convertBankIdToHarluneBankId,
  isEligibleToMigrateFromHarlune,
};
