import {isUpdateForced, setUpdateInfo} from '../../domain/update/knownUpdate';
import {Services} from '../../server/Services';
import {readUpdateInfo} from '../configuration/readConfiguration';
import {getDemandedUpdate} from './updateAnswers';

/** Whether the app for one-time passwords must be updated before anything else. False if the bank doesn't answer. */
export const mustUpdateOtpApp = async (): Promise<boolean> => {
  try {
    setUpdateInfo(readUpdateInfo((await Services.cardLogin()).data?.update));
  } catch (error) {
    setUpdateInfo(getDemandedUpdate(error));
  }
  return isUpdateForced();
};
