import type {Request} from 'express';
import {z} from 'zod';
import type {Bank} from './Bank';
import type {Customer} from './Customer';
import type {Session} from './sessions';

export {Refusal} from './Refusal';

export interface Call<Fields> {
  bank: Bank;
  session: Session;
  /** The caller. Reading it refuses the call when the session belongs to nobody. */
  readonly customer: Customer;
  /** The query of a GET, the body of a POST: exactly the fields that the route declares. */
  fields: Fields;
  request: Request;
  /** Opens a session and sends its cookies with the answer. */
  openSession: (session: Partial<Session>) => Session;
}

export interface Route {
  method: 'get' | 'post';
  path: string;
  /** Who may call: anybody, somebody with a session, or only a logged-in customer. */
  access: 'open' | 'session' | 'customer';
  fields: z.ZodType;
  handle: (call: Call<unknown>) => unknown;
}

export const route = <Fields, Answer>(
  access: Route['access'],
  method: Route['method'],
  path: string,
  fields: z.ZodType<Fields>,
  handle: (call: Call<Fields>) => Answer | Promise<Answer>,
): Route => ({access, method, path, fields, handle: call => handle(call as Call<Fields>)});

/** The fields of a request that sends nothing. */
export const nothing = z.strictObject({});

/** Accepts any text, and types it as one of the app's constants, such as a status. */
export const wordOf = <Word extends string>() => z.string() as unknown as z.ZodType<Word>;
