import {isRecord} from '../util/readers';
import {Networking, type RequestOptions} from './Networking';
import type {ServerAnswer, Unread} from './ServerAnswer';

/** An operation of the bank. One that needs nothing is called with nothing. */
export type Operation<Given, Answer = void> = (given: Given) => Promise<ServerAnswer<Unread<Answer>>>;

/** The path, or a function that chooses it by the arguments. */
type Path<Given> = string | ((given: Given) => string);

/** The names of the arguments that are sent unchanged, or a function that makes the fields of the request. */
type Fields<Given> = readonly (keyof Given & string)[] | ((given: Given) => object);

interface OperationOptions extends RequestOptions {
  /** Sends the fields as a query (GET) instead of a JSON body (POST). */
  byQuery?: boolean;
  /** What it means if the bank accepts the request and answers nothing: an empty list, for example. */
  ifEmpty?: object;
}

const operation =
  (kind: OperationOptions) =>
  <Given, Answer = unknown>(
    path: Path<Given>,
    fields: Fields<Given> = () => ({}),
    options?: OperationOptions,
  ): Operation<Given, Answer> =>
  async given => {
    const {byQuery, ifEmpty, ...rest} = {mayBeEmpty: options?.ifEmpty !== undefined, ...kind, ...options};
    const answer = await (byQuery ? Networking.get : Networking.post)<Unread<Answer>>(
      typeof path === 'function' ? path(given) : path,
      typeof fields === 'function'
        ? fields(given)
        : Object.fromEntries(fields.map(name => [name, given[name]])),
      rest,
    );
    // Without a body `data` is an empty record, so that callers can look for fields in it.
    return {...answer, data: answer.data ?? ((ifEmpty ?? {}) as Unread<Answer>)};
  };

type Telling = <Given>(
  path: Path<Given>,
  fields?: Fields<Given>,
  options?: OperationOptions,
) => Operation<Given>;

/** Reads data, with the arguments in a query: `readByGet<Arguments, Answer>(path, fields)`. */
export const readByGet = operation({byQuery: true, isAnswer: isRecord});

/** Reads data, with the arguments in a JSON body: `readByPost<Arguments, Answer>(path, fields)`. */
export const readByPost = operation({isAnswer: isRecord});

/**
 * For requests that may be sent twice without harm, such as one for another code, and whose answer has no data:
 * `safeToRepeat<Arguments>(path, fields)`. If no answer comes, the customer is told that it failed, and tries again: what
 * must not happen twice is a `change`.
 */
export const safeToRepeat: Telling = operation({});

/**
 * Changes something at the bank; the answer has no data: `change<Arguments>(path, fields)`. It is never sent twice,
 * and if no answer comes, the error has `isOutcomeUnknown`.
 */
export const change: Telling = operation({isChange: true});

/** A `change` whose answer has data, such as a payment: `changeWithResult<Arguments, Answer>(path, fields)`. */
export const changeWithResult = operation({isChange: true, isAnswer: isRecord});

/**
 * `changeWithResult` for payments from a card, which need no login. If the bank refuses one because the session has
 * expired and nobody is logged in, it is sent once more in a new session.
 */
export const changeByCard = operation({isChange: true, isAnswer: isRecord, isRepeatable: true});
