import {storage} from '../../store/storage';
import {errorRecordOf} from '../../server/ServiceError';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {SigningFailure} from './SigningFailure';

const {DIGITAL_SIGNING_REFUSALS} = STORED;

/**
 * So many refused signatures in a row mean that the bank no longer accepts the certificate. One alone may have another
 * cause, and a new certificate may cost the customer a fee.
 */
const ENOUGH = 2;

/** The operations that the bank has refused since it last accepted a signature. */
const refusedOperations = async (): Promise<string[]> =>
  (await storage.getItem(DIGITAL_SIGNING_REFUSALS).catch(() => null))?.split('\n') ?? [];

/** Whether the bank no longer accepts the certificate on this phone: it has expired, was voided, or is somebody else's. */
export const isCertificateRefused = async (): Promise<boolean> =>
  (await refusedOperations()).length >= ENOUGH;

/**
 * Passes on the answer to a request that carries a signature, and keeps in mind whether the bank has accepted that.
 * When it no longer accepts the certificate, this fails with a `SigningFailure`. An `operation` that may be meant for
 * another customer has a name: however often it is refused, it counts once.
 */
export const heedRefusal = async <Answer>(
  request: Promise<Answer>,
  operation = String(Date.now()),
): Promise<Answer> => {
  try {
    const answer = await request;
    void storage.removeItem(DIGITAL_SIGNING_REFUSALS).catch(() => undefined);
    return answer;
  } catch (error) {
    if (errorRecordOf(error).key !== 'digital_signature_error') throw error;
    const refused = new Set([...(await refusedOperations()), operation]);
    await storage.setItem(DIGITAL_SIGNING_REFUSALS, [...refused].join('\n')).catch(() => undefined);
    throw refused.size < ENOUGH ? error : new SigningFailure('certificateRefused');
  }
};
