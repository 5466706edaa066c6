import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {OBSERVER_TOPICS, publish} from '../store/observer';
import {convertNumbersToEnglish} from '../util/digits';
import {refusalError, unansweredError} from './errors';
import {exchange, exchangeJson, type RequestHeaders} from './exchange';
import {toMultipart, type FormPart} from './multipart';
import type {PendingServiceCall} from './pendingCalls';
import type {ServerAnswer} from './ServerAnswer';
import {errorRecordOf} from './ServiceError';
import {confirmSession, handleExpiredSession} from './sessionRenewal';

/** Who calls, what makes the request anew, and its arguments. */
type Caller<Data> = [
  scope?: unknown,
  method?: PendingServiceCall<Data>['method'],
  ...methodParams: unknown[],
];

/** The digits of every field, however deep, as the server reads them; fields without a value are left out. */
const toJson = (record: object): string => convertNumbersToEnglish(JSON.stringify(record));

const toQuery = (params: object): string => {
  const fields = Object.entries(JSON.parse(toJson(params)) as Record<string, unknown>)
    .filter(([, value]) => value !== null)
    .map(([name, value]) => [name, typeof value === 'string' ? value : JSON.stringify(value)]);
  return fields.length > 0 ? `?${new URLSearchParams(fields).toString()}` : '';
};

/** Sees to what every call has in common once the server has answered. */
const call = async <Data>(
  request: Promise<ServerAnswer<Data>>,
  headers: RequestHeaders,
  [scope, method, ...methodParams]: Caller<Data>,
): Promise<ServerAnswer<Data>> => {
  try {
    const answer = await request;
    confirmSession();
    return answer;
  } catch (error) {
    if (errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR)
      return handleExpiredSession(error, headers.Cookie, {scope, method, methodParams});
    throw error;
  }
};

const tellOtpError = (error: unknown): never => {
  if (errorRecordOf(error).key === OBSERVER_TOPICS.OTP_AUTHENTICATION_ERROR)
    publish([OBSERVER_TOPICS.OTP_AUTHENTICATION_ERROR]);
  throw error;
};

/** A form is taken only with the status 200. */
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
  get: <Data>(
    path: string,
    params: object | undefined,
    headers: RequestHeaders,
    ...caller: Caller<Data>
  ): Promise<ServerAnswer<Data>> =>
    call(
      exchangeJson<Data>({method: 'GET', path: path + (params ? toQuery(params) : ''), headers}),
      headers,
      caller,
    ),

  post: <Data>(
    path: string,
    body: object | undefined,
    headers: RequestHeaders,
    ...caller: Caller<Data>
  ): Promise<ServerAnswer<Data>> =>
    call(
      exchangeJson<Data>({method: 'POST', path, headers, body: body && toJson(body)}).catch(tellOtpError),
      headers,
      caller,
    ),

  upload: (
    path: string,
    headers: RequestHeaders,
    scope: unknown,
    method: PendingServiceCall<string>['method'],
    parts: FormPart[],
    ...methodParams: unknown[]
  ): Promise<ServerAnswer<string>> =>
    call(sendForm(path, headers, parts).catch(tellOtpError), headers, [scope, method, ...methodParams]),
};
