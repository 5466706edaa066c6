import {isForceUpdateAvailable, setUpdateInfo} from '../../domain/otp/updateInfo';
import {ServiceError} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {readUpdateInfo} from '../configuration/bankValues';

/** Answers whether the generator's own app must be updated before anything else. Without an answer it goes on. */
export const mustUpdateOtpApp = async (): Promise<boolean> => {
  try {
    setUpdateInfo(readUpdateInfo((await Services.cardLogin()).data?.update));
  } catch (error) {
    const update = error instanceof ServiceError ? error.response.data.update : undefined;
    setUpdateInfo(readUpdateInfo(update));
  }
  return isForceUpdateAvailable();
};
