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

const exchange = async (request: HttpRequest, signal: AbortSignal): Promise<HttpResponse> => {
  const {method, url, headers, body} = request;
  const response = await fetch(url, {method, headers, body, signal, credentials: 'omit'});
  return {status: response.status, headers: headersOf(response), body: await response.text()};
};

/** The wait ends at the time-out, whatever the system makes of the cancelled request. */
export const fetchResponse = async (request: HttpRequest): Promise<HttpResponse> => {
  const controller = new AbortController();
  const response = exchange(request, controller.signal);
  if (request.timeout === undefined) return response;

  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      reject(new Error('The request timed out.'));
      controller.abort();
    }, request.timeout);
  });
  try {
    return await Promise.race([response, timeout]);
  } finally {
    clearTimeout(timer);
  }
};
