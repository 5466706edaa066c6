import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {Wait} from '../util/Wait';
import {errorRecordOf, ServiceError} from './ServiceError';

/** By these, the bank says that a password or a code was wrong. It counts them, and blocks a card or a login after a few. */
const COUNTED: readonly string[] = [
  'authentication_error',
  'card_otp_invalid_error',
  'constraint_parameter_error',
  'invalid_authenticates_error',
  'invalid_credential_error',
  'invalid_password_error',
  'invalid_pin_error',
  'invalid_ticket',
  'invalid_ticket_error',
  'otp_authentication_error',
  'otp_error',
  'second_password_error',
  'ticket_error',
];

/** By these, the bank says that it didn't accept the proof. The last two may be about something else. */
export const WRONG_PROOF: readonly string[] = [...COUNTED, 'digital_signature_error', 'validation_error'];

const isCounted = (error: unknown, wrongProof?: string): error is ServiceError => {
  if (!(error instanceof ServiceError) || error.isUnanswered) return false;
  const {key} = errorRecordOf(error);
  return key === wrongProof || COUNTED.includes(key);
};

/** In seconds. After that, the bank may have unblocked the customer. */
const MEMORY = 60;

interface RefusedProof {
  /** Of the request, which has a password in it. */
  digest: string;
  error: ServiceError;
  memory: Wait;
}

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** The latest one that the bank counts. */
    refusedProof: RefusedProof;
  }
}

/** A signature is made anew for each press. Beside something that was typed it doesn't count. */
const digestOf = (request: string): string =>
  bytesToHex(sha256(utf8ToBytes(request.replace(/,"digitalSignature":"[^"]*"/, ''))));

/** Call when the bank may have changed something, or has sent another code: what was wrong may be right now. */
export const forgetRefusal = () => GlobalStore.set({key: KEYS.REFUSED_PROOF, value: null});

/**
 * Sends a request, unless the bank has just refused the very same one for a wrong password or code: nobody sees the slip
 * behind the dots, so people press once more, and the bank would count that, too. They are told the same again.
 */
export const unlessRefused = async <Answer>(
  {request, wrongProof}: {request: string; wrongProof?: string},
  send: () => Promise<Answer>,
): Promise<Answer> => {
  const latest = GlobalStore.get(KEYS.REFUSED_PROOF);
  if (latest && latest.memory.secondsLeft() > 0 && latest.digest === digestOf(request)) throw latest.error;
  try {
    return await send();
  } catch (error) {
    if (isCounted(error, wrongProof)) {
      const value = {digest: digestOf(request), error, memory: new Wait(MEMORY)};
      GlobalStore.set({key: KEYS.REFUSED_PROOF, value});
    }
    throw error;
  }
};
