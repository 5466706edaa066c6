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

  /** Something was to be changed at the bank, a payment perhaps, and it may have happened. */
  isOutcomeUnknown = false;

  constructor(
    readonly response: ErrorResponse,
    /** The bank has not said that it refused. */
    readonly isUnanswered = false,
  ) {
    super(response.data.error.key);
  }
}

export const GENERAL_UNKNOWN = 'general_unknown';

/** The bank has had no answer itself, from those that it has asked: it may have happened. Their texts say what to check. */
export const UNDECIDED: readonly string[] = [
  'service_timeout_error',
  'card_issuer_not_response',
  'card_issuer_responsibility_error',
  'switch_responsibility_error',
];

/** What went wrong, of anything that was caught: a fault of the app itself has the general key. */
export const errorRecordOf = (error: unknown): ErrorRecord =>
  (error as Partial<ServiceError> | null | undefined)?.response?.data?.error ?? {key: GENERAL_UNKNOWN};
