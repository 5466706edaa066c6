import {i18n, knowsCode} from '../i18n/i18n';
import type {SectionKey} from '../i18n/keys';
import {getNetworkState} from '../platform/networkState';
import {isRecord} from '../util/readers';
import type {ServerAnswer} from './ServerAnswer';
import {CAUSELESS, GENERAL_UNKNOWN, ServiceError, UNDECIDED, type ErrorRecord} from './ServiceError';
import type {UpdateInfo} from './UpdateInfo';

type OwnKey =
  | 'noConnection'
  | 'invalid_amount_error'
  | 'perhapsPaid'
  | 'debtChanged'
  | 'codeIsUsed'
  | typeof GENERAL_UNKNOWN;

const errorRecord = (key: OwnKey): ErrorRecord => ({key, message: i18n(`exceptions.${key}`)});

/** Something failed on the device before anything was sent. */
export const appError = (key: OwnKey): ServiceError => new ServiceError({data: {error: errorRecord(key)}});

export const unknownError = (): ServiceError => appError(GENERAL_UNKNOWN);

/**
 * Returns what a reader has read, or throws if it could read nothing: an unreadable list must not look like an empty
 * one.
 */
export const requireAnswer = <Value>(read: Value | undefined): Value => {
  if (read === undefined) throw unknownError();
  return read;
};

/** How systems tell that a request found no network. */
const OFFLINE_DESCRIPTIONS = ['The Internet connection appears to be offline.', 'Network is unreachable'];

const isOffline = async (failure: unknown): Promise<boolean> => {
  const description = failure instanceof Error ? failure.message : '';
  if (OFFLINE_DESCRIPTIONS.some(text => description.includes(text))) return true;
  try {
    const {isConnected, type} = await getNetworkState();
    return !isConnected || type === 'unknown';
  } catch {
    return false;
  }
};

/**
 * Throws if there is no network, before anything is sent. The customer then knows for certain that nothing has
 * happened.
 */
export const demandNetwork = async (): Promise<void> => {
  const network = await getNetworkState().catch(() => undefined);
  if (network?.isConnected === false) throw appError('noConnection');
};

export const unansweredError = async (failure?: unknown): Promise<ServiceError> => {
  const key = (await isOffline(failure)) ? 'noConnection' : GENERAL_UNKNOWN;
  return new ServiceError({data: {error: errorRecord(key)}}, true);
};

/** For an error in the app itself while something was being changed at the bank: it may have been changed. */
export const outcomeUnknownError = (): ServiceError => {
  const error = new ServiceError({data: {error: errorRecord(GENERAL_UNKNOWN)}}, true);
  error.isOutcomeUnknown = true;
  return error;
};

/**
 * `requireAnswer` for a request that changes something at the bank: if its answer can't be read, the change may have
 * been made all the same.
 */
export const requireResult = <Value>(read: Value | undefined): Value => {
  if (read === undefined) throw outcomeUnknownError();
  return read;
};

const isErrorRecord = (value: unknown): value is ErrorRecord =>
  isRecord(value) && typeof value.key === 'string';

export const namesError = (data: unknown): boolean => isRecord(data) && isErrorRecord(data.error);

/** Where the bank's refusals have their texts. */
const REFUSALS: readonly SectionKey[] = [
  'exceptions',
  'exceptions.login',
  'exceptions.signup',
  'exceptions.payCheque',
  'transfer.exceptions',
  'loan.exceptions',
  'creditDossier.exceptions',
  'otp.exceptions',
  'digitalSigning.exceptions',
];

/** A server that fails often sends the name of what went wrong in it, which the app doesn't know. */
const isServerFault = (key: string, status: number): boolean =>
  status >= 500 && !REFUSALS.some(section => knowsCode(section, key));

/**
 * The error for an answer with an error status. It counts as a refusal only if the bank names a reason. Otherwise it
 * is `isUnanswered`: it may come from a proxy, or the bank doesn't know itself what has happened.
 */
export const refusalError = ({data, headers, status}: ServerAnswer): ServiceError => {
  const body = isRecord(data) ? data : {};
  const error = isErrorRecord(body.error) ? body.error : errorRecord(GENERAL_UNKNOWN);
  const isUndecided = [...CAUSELESS, ...UNDECIDED].includes(error.key) || isServerFault(error.key, status);
  return new ServiceError({status, headers, data: {...body, error}}, isUndecided);
};

export const forceUpdateError = (update: UpdateInfo | undefined): ServiceError =>
  new ServiceError({data: {error: {key: 'force_update_error'}, ...(update && {update})}}, true);
