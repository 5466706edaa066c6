import {within} from '../within';
import type {HttpHeaders, HttpRequest, HttpResponse} from './types';

/**
 * Several cookies arrive in one text, joined by commas. Dates contain commas too, so split only where a name and "="
 * follow.
 */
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

/** Rejects at the time-out, even if the system doesn't react to the cancelled request. */
export const fetchResponse = async (
  request: HttpRequest,
  options?: Pick<RequestInit, 'cache' | 'redirect'>,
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
