import {device} from '../../platform/device';
import {Services} from '../../server/Services';
import {errorRecordOf} from '../../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {DeviceCredentials} from './DeviceCredentials';
import {SignatureSdk} from './SignatureSdk';
import {SigningFailure} from './SigningFailure';
import {record, text} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

/** The operations that can be signed. */
const SERVICE_NAMES = {
  DEPOSIT_TO_DEPOSIT_TRANSFER: 'DEPOSIT_TO_DEPOSIT_TRANSFER',
  DEPOSIT_TO_CARD_TRANSFER: 'DEPOSIT_TO_CARD_TRANSFER',
  RTGS_TRANSFER: 'RTGS_TRANSFER',
  ACH_TRANSFER: 'ACH_TRANSFER',
  POL_TRANSFER: 'POL_TRANSFER',
  DEPOSIT_BATCH_BILL_PAYMENT: 'DEPOSIT_BATCH_BILL_PAYMENT',
  DEPOSIT_LOAN_PAYMENT: 'DEPOSIT_LOAN_PAYMENT',
  DEPOSIT_CREDIT_BILL_PAYMENT: 'DEPOSIT_CREDIT_BILL_PAYMENT',
  DEPOSIT_THIRD_PARTY_PAYMENT: 'DEPOSIT_THIRD_PARTY_PAYMENT',
  APPROVE_KARTABL: 'APPROVE_KARTABL',
  EXECUTE_KARTABL: 'EXECUTE_KARTABL',
  LOGIN: 'LOGIN',
} as const;

export interface SigningRequest {
  /** Describes the operation to the bank, which answers with the data to sign. */
  requestBody?: {serviceName?: keyof typeof SERVICE_NAMES; serviceInfo?: object};
  /** The data to sign, if it is known already. */
  rawData?: string;
  /** The owner of the phone has to prove who they are first. */
  useDeviceCredential?: boolean;
}

const readSignatureInfo = record<{rawData: string}>({rawData: text}, {});

/**
 * Gets the data to sign from the bank. Don't repeat this request in a new session: the bank wouldn't know the
 * operation there.
 */
const getRawData = async (requestBody: SigningRequest['requestBody']): Promise<string> => {
  try {
    if (requestBody) {
      const {data} = await Services.generateDigitalSignatureRawData(requestBody);
      return requireAnswer(readSignatureInfo(data.digitalSignatureInfo)).rawData;
    }
  } catch (error) {
    // Whoever has confirmed a payment reads after the password that it was not made.
    if (errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR) throw error;
    // The customer sees the same message for every other error.
  }
  throw new SigningFailure('generateRawDataServiceError');
};

/** Gives the signature of an operation. It fails with a `SigningFailure`, or because the session has ended. */
const doActionWithDigitalSignature = async ({
  requestBody,
  rawData,
  useDeviceCredential,
}: SigningRequest): Promise<string> => {
  // The signing component works on Android only. Say so before the customer gets a certificate or shows a finger.
  if (device.platformName === 'ios') throw new SigningFailure('unavailable');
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

export const PkcsUtils = {SERVICE_NAMES, doActionWithDigitalSignature};
