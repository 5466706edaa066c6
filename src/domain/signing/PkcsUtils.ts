import {Services} from '../../server/Services';
import {DeviceCredentials} from './DeviceCredentials';
import {SignatureSdk} from './SignatureSdk';
import {SigningFailure} from './SigningFailure';

export interface SigningRequest {
  /** Describes the operation to the bank, which answers with the data to sign. */
  requestBody?: {serviceName: string; serviceInfo?: object};
  /** Data to sign that is there already. */
  rawData?: string;
  /** The owner of the phone has to prove who they are first. */
  useDeviceCredential?: boolean;
}

const getRawData = async (requestBody: SigningRequest['requestBody']): Promise<string> => {
  try {
    if (requestBody) {
      const {data} = await Services.generateDigitalSignatureRawData(requestBody);
      if (data.digitalSignatureInfo) return data.digitalSignatureInfo.rawData;
    }
  } catch {
    // What the customer reads is the same for every reason.
  }
  throw new SigningFailure('generateRawDataServiceError');
};

/** Gives the signature of an operation. It fails with a `SigningFailure`. */
const doActionWithDigitalSignature = async ({
  requestBody,
  rawData,
  useDeviceCredential,
}: SigningRequest): Promise<string> => {
  const data = rawData || (await getRawData(requestBody));
  try {
    await SignatureSdk.certificateIsExist();
  } catch {
    throw new SigningFailure('noCertificate');
  }
  if (useDeviceCredential) await DeviceCredentials.checkDeviceCredentials();
  try {
    return await SignatureSdk.signPKCS7(data);
  } catch {
    throw new SigningFailure('signError');
  }
};

export const PkcsUtils = {doActionWithDigitalSignature};
