export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers: Record<string, string>;
  body?: string;
  /** It changes something at the bank: the system must not send it again by itself, as far as the phone allows that. */
  acts?: boolean;
  /** In milliseconds; without one the request is never given up. */
  timeout?: number;
}

/** The names are in lower case. A cookie's own text may hold commas, so each cookie stands alone. */
export interface HttpHeaders {
  'set-cookie'?: string[];
  [name: string]: string | string[] | undefined;
}

export interface HttpResponse {
  status: number;
  headers: HttpHeaders;
  body: string;
}

/** Sends one request, without the system's own cookies. It fails only when no whole answer comes. */
export type SendRequest = (request: HttpRequest) => Promise<HttpResponse>;
