import {OBSERVER_TOPICS, publish} from '../store/topics';
import {convertNumbersToEnglish} from '../util/digits';
import {sendChange} from './changesUnderWay';
import {whileLoggedIn} from './currentLogin';
import {demandNetwork, namesError, refusalError, unansweredError} from './errors';
import {exchange, exchangeJson, type RequestHeaders} from './exchange';
import {toMultipart, type FormPart} from './multipart';
import type {ServerAnswer} from './ServerAnswer';
import {errorRecordOf} from './ServiceError';
import {getSessionAndTryAgain} from './expiredSession';
import {forgetRefusal, unlessRefused} from './refusedProofs';
import {sendCodes} from './sentCodes';

/** The options of a request. */
export interface RequestOptions {
  /** They override the common headers. */
  headers?: RequestHeaders;
  /** For requests about the phone, not the customer: the promise settles even after a logout. */
  outlivesLogin?: boolean;
  /** The request changes something at the bank. */
  isChange?: boolean;
  /**
   * If nobody is logged in and the session has expired, the request is sent again in a new session. Default: only if
   * `isChange` isn't set.
   */
  isRepeatable?: boolean;
  /** Checks that the answer comes from the bank. The login page of a public network has a success status too. */
  isAnswer?: (data: unknown) => boolean;
  /** The answer is a text, which may come with or without quotes. Let `isAnswer` tell it from a foreign page. */
  asksForText?: boolean;
  /** The request asks about an earlier version of the app: this one needn't be updated when that one must. */
  ignoresUpdate?: boolean;
  /** A success may come without a body. */
  mayBeEmpty?: boolean;
  /** The bank sends the customer another code. */
  bringsCode?: boolean;
  /** By this, the bank says here that a password or a code was wrong, where it has no key of its own for it. */
  wrongProof?: string;
}

/** The digits of every field, however deep, as the server reads them; fields without a value are left out. */
const toJson = (record: object): string => convertNumbersToEnglish(JSON.stringify(record));

/** A list becomes a field for each of its entries. */
const toQuery = (params: object): string => {
  const fields = Object.entries(JSON.parse(toJson(params)) as Record<string, unknown>)
    .flatMap(([name, value]) => (Array.isArray(value) ? value : [value]).map(entry => [name, entry] as const))
    .filter(([, value]) => value !== null)
    .map(([name, value]) => [name, typeof value === 'string' ? value : JSON.stringify(value)]);
  return fields.length > 0 ? `?${new URLSearchParams(fields).toString()}` : '';
};

const NO_CONTENT = 204;

/**
 * Sends a request in the current session. Handles an expired session, an unknown outcome, a logout before the answer, and
 * the passwords and codes in its JSON body.
 */
const call = <Data>(
  {path, body}: {path: string; body?: string},
  {
    headers,
    outlivesLogin,
    isChange,
    isRepeatable = !isChange,
    isAnswer,
    mayBeEmpty,
    bringsCode,
    wrongProof,
  }: RequestOptions,
  send: (headers: RequestHeaders) => Promise<ServerAnswer<Data>>,
): Promise<ServerAnswer<Data>> => {
  const exchangeIn = async (Cookie: string | undefined) => {
    if (isChange) {
      await demandNetwork();
      // Also if its answer gets lost.
      forgetRefusal();
    }
    const answer = await send({Cookie, ...headers});
    // A word such as "OK" says no more than an empty answer.
    if (isChange && mayBeEmpty && typeof answer.data === 'string')
      return {...answer, data: undefined as Data};
    const isEmpty = answer.data === undefined && (mayBeEmpty || answer.status === NO_CONTENT);
    if (isAnswer && !isEmpty && !isAnswer(answer.data)) throw await unansweredError();
    // A success that names an error contradicts itself: nobody knows whether the change was made.
    if (isChange && namesError(answer.data)) throw await unansweredError();
    if (bringsCode) forgetRefusal();
    return answer;
  };
  const sendIn = (session: string | undefined) =>
    sendCodes(body, () => unlessRefused({request: `${path} ${body}`, wrongProof}, () => exchangeIn(session)));
  const answer = getSessionAndTryAgain(
    {isRepeatable, isChange, outlivesLogin},
    isChange ? session => sendChange(() => sendIn(session)) : sendIn,
  );
  return outlivesLogin ? answer : whileLoggedIn(answer);
};

const tellOtpError = (error: unknown): never => {
  if (errorRecordOf(error).key === OBSERVER_TOPICS.OTP_AUTHENTICATION_ERROR)
    publish([OBSERVER_TOPICS.OTP_AUTHENTICATION_ERROR]);
  throw error;
};

/** Sends a form with files. Only the status 200 is a success. */
const sendForm = async (
  path: string,
  headers: RequestHeaders,
  parts: FormPart[],
): Promise<ServerAnswer<string>> => {
  const {contentType, body} = toMultipart(parts);
  const answer = await exchange({
    method: 'POST',
    path,
    headers: {'Content-Type': contentType, ...headers},
    body,
  });
  if (answer.status === 200) return {data: answer.body, headers: answer.headers, status: answer.status};
  let data: unknown;
  try {
    data = answer.body && JSON.parse(answer.body);
  } catch (failure) {
    throw await unansweredError(failure);
  }
  throw refusalError({...answer, data});
};

/** Every request to the bank's server. The operations in `services/` call it, nobody else does. */
export const Networking = {
  get: <Data>(place: string, params?: object, options: RequestOptions = {}): Promise<ServerAnswer<Data>> => {
    const path = place + (params ? toQuery(params) : '');
    return call({path}, options, headers =>
      exchangeJson<Data>({
        method: 'GET',
        path,
        headers,
        isChange: options.isChange,
        asksForText: options.asksForText,
        ignoresUpdate: options.ignoresUpdate,
      }),
    );
  },

  post: <Data>(path: string, fields?: object, options: RequestOptions = {}): Promise<ServerAnswer<Data>> => {
    const body = fields && toJson(fields);
    return call({path, body}, options, headers =>
      exchangeJson<Data>({
        method: 'POST',
        path,
        headers,
        isChange: options.isChange,
        asksForText: options.asksForText,
        body,
      }),
    ).catch(tellOtpError);
  },

  upload: (path: string, parts: FormPart[], options: RequestOptions = {}): Promise<ServerAnswer<string>> =>
    call({path}, options, headers => sendForm(path, headers, parts)).catch(tellOtpError),
};
