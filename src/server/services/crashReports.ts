/*
 * Uploads a crash report file to the server, labelled with the customer's number where one is
 * known.
 */
import {files} from '../../platform/files';
import {appIsOtp} from '../../store/build';
import {readCustomerInformation} from '../customerInformation';
import {Networking} from '../Networking';
import type {ServerAnswer} from '../ServerAnswer';

const getUserId = async (): Promise<string> => {
  // The OTP app and the mobile bank keep separate customer records. A missing record and an empty
  // `cif` both end as 'general'.
  const {OTP, MOBILE_BANK} = await readCustomerInformation();
  return (appIsOtp() ? OTP : MOBILE_BANK)?.BANK?.cif || 'general';
};

/** Sends a crash report from the cache folder. */
export const uploadCrashlyticsError = async ({
  fileName,
  filePath,
}: {
  fileName: string;
  filePath: string;
}): Promise<ServerAnswer<string>> => {
  // Both run side by side, and if either fails nothing is uploaded.
  const [data, UserId] = await Promise.all([files.read(filePath), getUserId()]);
  return Networking.upload(
    'crashlytics/error',
    [{name: 'crashlytics', filename: fileName, type: 'file', data}],
    {headers: {UserId}, outlivesLogin: true},
  );
};
