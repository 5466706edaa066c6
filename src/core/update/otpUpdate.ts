import {isForceUpdateAvailable, setUpdateInfo} from '../../domain/otp/updateInfo';
import {Services} from '../../server/Services';
import {readUpdateInfo} from '../configuration/bankValues';
import {getDemandedUpdate} from './knownUpdate';

/** Answers whether the generator's own app must be updated before anything else. Without an answer it goes on. */
export const mustUpdateOtpApp = async (): Promise<boolean> => {
  try {
    setUpdateInfo(readUpdateInfo((await Services.cardLogin()).data?.update));
  } catch (error) {
    setUpdateInfo(getDemandedUpdate(error));
  }
  return isForceUpdateAvailable();
};
