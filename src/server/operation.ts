import {Networking, type Manner} from './Networking';
import type {ServerAnswer} from './ServerAnswer';

/** An operation of the bank. One that needs nothing is called with nothing. */
export type Operation<Given, Answer = unknown> = (given: Given) => Promise<ServerAnswer<Answer>>;

/** The names of what is sent as it was given, or what makes the fields out of it. */
type Fields<Given> = readonly (keyof Given & string)[] | ((given: Given) => object | undefined);

const fieldsOf = <Given>(fields: Fields<Given>, given: Given): object | undefined =>
  typeof fields === 'function' ? fields(given) : Object.fromEntries(fields.map(name => [name, given[name]]));

const nothing = () => undefined;
const emptyBody = () => ({});

/** `get<What it is given, What it answers>(path, fields of the query)` */
export const get =
  <Given, Answer = unknown>(
    path: string,
    fields: Fields<Given> = nothing,
    manner?: Manner,
  ): Operation<Given, Answer> =>
  given =>
    Networking.get<Answer>(path, fieldsOf(fields, given), manner);

/** `post<What it is given, What it answers>(path, fields of the body)` */
export const post =
  <Given, Answer = unknown>(
    path: string,
    fields: Fields<Given> = emptyBody,
    manner?: Manner,
  ): Operation<Given, Answer> =>
  given =>
    Networking.post<Answer>(path, fieldsOf(fields, given), manner);
