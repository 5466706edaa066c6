export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers: Record<string, string>;
  body?: string;
  /** The request changes something at the bank, so the system must not repeat it by itself. iOS may still do so. */
  isChange?: boolean;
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

/** Sends one request, without the system's own cookies. Rejects only when no complete response arrives. */
export type SendRequest = (request: HttpRequest) => Promise<HttpResponse>;
