import {within} from '../within';
import type {HttpHeaders, HttpRequest, HttpResponse} from './types';

/** The system joins cookies with commas, which dates hold too: a new cookie begins with a name and "=". */
export const splitCookies = (text: string): string[] => text.split(/,\s*(?=[^\s;,=]+=)/);

const headersOf = (response: Response): HttpHeaders => {
  const headers: HttpHeaders = {};
  response.headers.forEach((value, name) => {
    const key = name.toLowerCase();
    if (key === 'set-cookie') headers[key] = [...(headers[key] ?? []), ...splitCookies(value)];
    else headers[key] = value;
  });
  return headers;
};

const exchange = async (request: HttpRequest, options: RequestInit): Promise<HttpResponse> => {
  const {method, url, headers, body} = request;
  const response = await fetch(url, {method, headers, body, credentials: 'omit', ...options});
  return {status: response.status, headers: headersOf(response), body: await response.text()};
};

/** The wait ends at the time-out, whatever the system makes of the cancelled request. */
export const fetchResponse = async (
  request: HttpRequest,
  options?: Pick<RequestInit, 'cache'>,
): Promise<HttpResponse> => {
  const controller = new AbortController();
  const response = exchange(request, {...options, signal: controller.signal});
  if (request.timeout === undefined) return response;
  try {
    return await within(request.timeout, response);
  } catch (error) {
    controller.abort();
    throw error;
  }
};
