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

declare const agreed: unique symbol;

/**
 * Data from the bank that hasn't been checked yet: the names of the fields are known, the types of their values
 * aren't. Pass it through a reader of `util/readers` before you use it.
 */
export type Unread<Agreed> = (Agreed extends readonly unknown[] | string | void
  ? unknown
  : {readonly [Name in keyof Agreed]?: unknown}) & {readonly [agreed]?: Agreed};

/** The type that the bank's data should have. */
export type AgreedIn<Data> = Data extends {readonly [agreed]?: infer Agreed} ? Agreed : never;
