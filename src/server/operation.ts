import {Networking, type Manner} from './Networking';
import type {ServerAnswer} from './ServerAnswer';

/** An operation of the bank. One that needs nothing is called with nothing. */
export type Operation<Given, Answer = void> = (given: Given) => Promise<ServerAnswer<Answer>>;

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
    return (byQuery ? Networking.get : Networking.post)<Answer>(
      typeof path === 'function' ? path(given) : path,
      typeof fields === 'function'
        ? fields(given)
        : Object.fromEntries(fields.map(name => [name, given[name]])),
      rest,
    );
  };

type Telling = <Given>(
  path: Path<Given>,
  fields?: Fields<Given>,
  manner?: OperationManner,
) => Operation<Given>;

/** Reads by a query: `get<What it is given, What it answers>(path, fields)`. */
export const get = operation({byQuery: true, needsData: true});

/** Reads by a body: `ask<What it is given, What it answers>(path, fields)`. */
export const ask = operation({needsData: true});

/** Changes nothing that lasts, and there is nothing to read in the answer: `tell<What it is given>(path, fields)`. */
export const tell: Telling = operation({});

/**
 * Changes something at the bank, with nothing to read in the answer: `act<What it is given>(path, fields)`. The app
 * never sends it twice, and when no answer comes, whoever called learns that it may have happened.
 */
export const act: Telling = operation({acts: true});

/** An act with a result, such as a payment: `actWithResult<What it is given, What came of it>(path, fields)`. */
export const actWithResult = operation({acts: true, needsData: true});

/**
 * The same from a card, for which nobody has to log in: a session that has ended before anybody did is replaced, and
 * what the bank has refused because of it is sent once more.
 */
export const actByCard = operation({acts: true, needsData: true, isRepeatable: true});
