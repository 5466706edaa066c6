import {isRecord} from '../util/readers';
import {Networking, type Manner} from './Networking';
import type {ServerAnswer, Unread} from './ServerAnswer';

/** An operation of the bank. One that needs nothing is called with nothing. */
export type Operation<Given, Answer = void> = (given: Given) => Promise<ServerAnswer<Unread<Answer>>>;

/** Few operations choose their path by what they are given. */
type Path<Given> = string | ((given: Given) => string);

/** The names of what is sent as it was given, or what makes the fields out of it. */
type Fields<Given> = readonly (keyof Given & string)[] | ((given: Given) => object);

interface OperationManner extends Manner {
  /** Few acts are sent as a query. */
  byQuery?: boolean;
}

const operation =
  (kind: OperationManner) =>
  <Given, Answer = unknown>(
    path: Path<Given>,
    fields: Fields<Given> = () => ({}),
    manner?: OperationManner,
  ): Operation<Given, Answer> =>
  async given => {
    const {byQuery, ...rest} = {...kind, ...manner};
    const answer = await (byQuery ? Networking.get : Networking.post)<Unread<Answer>>(
      typeof path === 'function' ? path(given) : path,
      typeof fields === 'function'
        ? fields(given)
        : Object.fromEntries(fields.map(name => [name, given[name]])),
      rest,
    );
    // Whoever looks for a field in an answer without a body finds none.
    return {...answer, data: answer.data ?? ({} as Unread<Answer>)};
  };

type Telling = <Given>(
  path: Path<Given>,
  fields?: Fields<Given>,
  manner?: OperationManner,
) => Operation<Given>;

/** Reads by a query: `readByGet<What it is given, What it answers>(path, fields)`. */
export const readByGet = operation({byQuery: true, isAnswer: isRecord});

/** Reads by a body: `readByPost<What it is given, What it answers>(path, fields)`. */
export const readByPost = operation({isAnswer: isRecord});

/** Changes nothing that lasts, and there is nothing to read in the answer: `send<What it is given>(path, fields)`. */
export const send: Telling = operation({});

/**
 * Changes something at the bank, with nothing to read in the answer: `change<What it is given>(path, fields)`. The app
 * never sends it twice, and when no answer comes, the caller learns that it may have happened.
 */
export const change: Telling = operation({acts: true});

/** A change with a result, such as a payment: `changeWithResult<What it is given, What came of it>(path, fields)`. */
export const changeWithResult = operation({acts: true, isAnswer: isRecord});

/**
 * The same from a card, for which nobody has to log in: a session that has ended before anybody did is replaced, and
 * what the bank has refused because of it is sent once more.
 */
export const changeByCard = operation({acts: true, isAnswer: isRecord, isRepeatable: true});
