/** The names are in lower case. */
export interface AnswerHeaders {
  'set-cookie'?: string[];
  [name: string]: string | string[] | undefined;
}

/** What the server answered to a request that it accepted. */
export interface ServerAnswer<Data = unknown> {
  data: Data;
  headers: AnswerHeaders;
  status: number;
}
