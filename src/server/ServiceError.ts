import type {AnswerHeaders} from './ServerAnswer';
import type {UpdateInfo} from './UpdateInfo';

export interface ErrorRecord {
  /** Each key has its text in the table `exceptions`. */
  key: string;
  /** The server's own wording. */
  message?: string;
  /** Narrows the key down; some screens have a text for it. */
  reason?: string;
}

interface ErrorResponse {
  /** Missing when no answer came. */
  status?: number;
  headers?: AnswerHeaders;
  data: {error: ErrorRecord; update?: UpdateInfo};
}

/** The one way in which every operation of the server fails. */
export class ServiceError extends Error {
  override readonly name = 'ServiceError';

  /** The request was to change something at the bank, such as a payment, and may have done so. */
  isOutcomeUnknown = false;

  /** The customer's session had ended before the bank was to change something: for certain it was not done. */
  isNotDone = false;

  constructor(
    readonly response: ErrorResponse,
    /** The bank has not refused it: no answer came, or none that says what has happened. */
    readonly isUnanswered = false,
  ) {
    super(response.data.error.key);
  }
}

export const GENERAL_UNKNOWN = 'general_unknown';

/**
 * Errors by which the bank says that another system hasn't answered it: the payment may have been made. Their texts
 * tell the customer what to check.
 */
export const UNDECIDED: readonly string[] = [
  'service_timeout_error',
  'card_issuer_not_response',
  'card_issuer_responsibility_error',
  'switch_responsibility_error',
];

/** Errors that name no cause. The bank itself has failed, perhaps after it had done what it was asked for. */
export const CAUSELESS: readonly string[] = [
  GENERAL_UNKNOWN,
  'general_error',
  'Exception',
  'service_error',
  'serviceError',
  'service_call_error',
  'connection_refused_error',
  'SystemMalFunctionException',
];

/** The error record of anything that was caught. An error in the app itself gets the general key. */
export const errorRecordOf = (error: unknown): ErrorRecord =>
  (error as Partial<ServiceError> | null | undefined)?.response?.data?.error ?? {key: GENERAL_UNKNOWN};
