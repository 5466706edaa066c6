import {Networking} from './Networking';
import type {ServerAnswer} from './ServerAnswer';
import {SessionManager} from './SessionManager';

/**
 * Makes a request anew, given the further arguments and then the caller. Before login it runs once more when the
 * session had expired, and the call that met the expiry ends as it does. A call without one fails instead.
 */
export type Method<Data, Scope, Args extends unknown[]> = (
  ...args: [...Args, Scope]
) => Promise<ServerAnswer<Data>>;

/** An operation of the bank: what it is given, who calls, and what makes the request anew. */
export type Operation<Params, Data> = <Scope, Args extends unknown[]>(
  params: Params,
  scope?: Scope,
  method?: NoInfer<Method<Data, Scope, Args>>,
  ...methodParams: Args
) => Promise<ServerAnswer<Data>>;

/** The same for an operation that is given nothing. */
export type PlainOperation<Data> = <Scope, Args extends unknown[]>(
  scope?: Scope,
  method?: NoInfer<Method<Data, Scope, Args>>,
  ...methodParams: Args
) => Promise<ServerAnswer<Data>>;

/** The names of the parameters that are sent as they are, or what makes the fields out of the parameters. */
type Fields<Params> = readonly (keyof Params & string)[] | ((params: Params) => object);

const fieldsOf = <Params>(fields: Fields<Params>, params: Params): object =>
  typeof fields === 'function'
    ? fields(params)
    : Object.fromEntries(fields.map(name => [name, params[name]]));

export const sessionHeaders = () => ({Cookie: SessionManager.getSession()});

/** `get<What it is given, What it answers>(path, fields of the query)` */
export const get =
  <Params, Data = unknown>(path: string, fields: Fields<Params>): Operation<Params, Data> =>
  (params, ...caller) =>
    Networking.get<Data>(path, fieldsOf(fields, params), sessionHeaders(), ...caller);

/** `post<What it is given, What it answers>(path, fields of the body)` */
export const post =
  <Params, Data = unknown>(path: string, fields: Fields<Params>): Operation<Params, Data> =>
  (params, ...caller) =>
    Networking.post<Data>(path, fieldsOf(fields, params), sessionHeaders(), ...caller);

/** `getPlain<What it answers>(path)` */
export const getPlain =
  <Data = unknown>(path: string): PlainOperation<Data> =>
  (...caller) =>
    Networking.get<Data>(path, undefined, sessionHeaders(), ...caller);
