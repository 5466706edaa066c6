import configuration from 'build/configuration';
import {device} from '../platform/device';
import {sendRequest} from '../platform/http';
import type {HttpRequest, HttpResponse} from '../platform/http/types';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {parseJson} from '../util/parseJson';
import {learnBankTime} from './bankClock';
import {cleaned} from './cleaned';
import {DeviceInfo} from './DeviceInfo';
import {refusalError, unansweredError, unknownError} from './errors';
import {heedForcedUpdate, handleForceUpdate} from './forceUpdate';
import type {ServerAnswer} from './ServerAnswer';
import {timeZoneName} from './timeZoneName';

/** A header without a value is not sent. */
export type RequestHeaders = Record<string, string | null | undefined>;

interface Exchange extends Omit<HttpRequest, 'url' | 'headers'> {
  path: string;
  headers: RequestHeaders;
}

const commonHeaders = (): RequestHeaders => ({
  'Time-Zone': timeZoneName(),
  platform: device.platformName,
  version: configuration.APP_VERSION_NAME,
  appType: configuration.APP_TYPE,
  lang: GlobalStore.get(KEYS.CURRENT_LOCALE),
  // Keeps the customer's data out of all caches, on the device and on the way to it.
  'Cache-Control': 'no-store',
});

const withoutEmpty = (headers: RequestHeaders): Record<string, string> =>
  Object.fromEntries(Object.entries(headers).filter((entry): entry is [string, string] => entry[1] != null));

/**
 * Sends a request and returns the answer, whatever its status. The common headers have the values of the moment of the
 * call.
 */
export const exchange = async ({path, headers, ...request}: Exchange): Promise<HttpResponse> => {
  const url = `${GlobalStore.get(KEYS.SERVER_URL) ?? ''}${path}`;
  const common = commonHeaders();
  let deviceId: string;
  try {
    deviceId = await DeviceInfo.getUniqueId();
  } catch {
    throw unknownError();
  }
  try {
    const sentAt = Date.now();
    const response = await sendRequest({
      ...request,
      url,
      headers: withoutEmpty({'Device-Dna': deviceId, ...common, ...headers}),
    });
    learnBankTime(response.headers.date, sentAt);
    return response;
  } catch (failure) {
    throw await unansweredError(failure);
  }
};

const JSON_HEADERS = {Accept: 'application/json', 'Content-Type': 'application/json'};
const LEAST_TIMEOUT = 60_000;

/** The bank's configuration can allow more time than this, never less. */
const getTimeout = (): number => {
  const timeout = Number(GlobalStore.get(KEYS.REQUEST_TIMEOUT)) * 1000;
  return timeout > LEAST_TIMEOUT ? timeout : LEAST_TIMEOUT;
};

const decode = (body: string): {data: unknown; isJson: boolean} => {
  if (body === '') return {data: undefined, isJson: true};
  try {
    return {data: cleaned(parseJson(body)), isJson: true};
  } catch {
    return {data: body, isJson: false};
  }
};

/** Many servers send a text such as "OK" without quotes. A web page isn't the bank's, and broken JSON isn't a text. */
const isPlainText = (body: string): boolean => !/^\s*[<{[]/.test(body);

interface JsonExchange extends Omit<Exchange, 'timeout'> {
  /** The answer is a text and may begin like a web page. */
  asksForText?: boolean;
  ignoresUpdate?: boolean;
}

/** An exchange of JSON: it succeeds only when the server has accepted the request. */
export const exchangeJson = async <Data>({
  asksForText,
  ignoresUpdate,
  ...request
}: JsonExchange): Promise<ServerAnswer<Data>> => {
  const {status, headers, body} = await exchange({
    ...request,
    headers: {...JSON_HEADERS, ...request.headers},
    timeout: getTimeout(),
  });
  const {data, isJson} = decode(body);
  const answer = {data, headers, status} as ServerAnswer<Data>;
  const mustUpdate = !ignoresUpdate && heedForcedUpdate(answer);
  if (status < 200 || status > 299) throw refusalError(answer);
  if (!isJson && !asksForText && !isPlainText(body)) throw await unansweredError();
  if (mustUpdate) return new Promise((_resolve, reject) => handleForceUpdate(answer, reject));
  return answer;
};
