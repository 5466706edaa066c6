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
 * What the bank has sent, as it came. The names of its fields are known, their values are not: a reader of
 * `util/readers` has to take one before it can be drawn or counted with.
 */
export type Unread<Agreed> = (Agreed extends readonly unknown[] | string | void
  ? unknown
  : {readonly [Name in keyof Agreed]?: unknown}) & {readonly [agreed]?: Agreed};

/** What the bank has agreed to send. */
export type AgreedIn<Data> = Data extends {readonly [agreed]?: infer Agreed} ? Agreed : never;
