import {Networking} from './Networking';
import {sessionHeaders, type Method, type PlainOperation} from './operation';
import type {ServerAnswer} from './ServerAnswer';

/** `postPlain<What it answers>(path, body)`: a POST that is given nothing and always sends the same. */
export const postPlain =
  <Data = unknown>(path: string, body: object = {}): PlainOperation<Data> =>
  (...caller) =>
    Networking.post<Data>(path, body, sessionHeaders(), ...caller);

/** An operation that takes its caller first. */
export type ScopeFirstOperation<Params, Data> = <Scope, Args extends unknown[]>(
  scope: Scope | undefined,
  method: NoInfer<Method<Data, Scope, Args>> | undefined,
  params: Params,
  ...methodParams: Args
) => Promise<ServerAnswer<Data>>;

/** `postScopeFirst<What it is given, What it answers>(path, what makes the body)` */
export const postScopeFirst =
  <Params, Data = unknown>(
    path: string,
    toBody: (params: Params) => object,
  ): ScopeFirstOperation<Params, Data> =>
  (scope, method, params, ...methodParams) =>
    Networking.post<Data>(path, toBody(params), sessionHeaders(), scope, method, ...methodParams);
