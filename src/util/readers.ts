import {resolveDate} from './dates';
import {defaultCurrency} from './defaultCurrency';

/**
 * Takes a value that came from outside the app (the bank, the device's store) if it is of the kind that was agreed,
 * and gives nothing otherwise. One wrong part of a list or a record is left out and takes no other with it.
 */
export type Reader<Value> = (value: unknown) => Value | undefined;

/** Servers are lax about quotes around a number. */
export const textOrEmpty: Reader<string> = value =>
  typeof value === 'number' ? String(value) : typeof value === 'string' ? value : undefined;

/** A text of nothing but blanks counts as missing. */
export const text: Reader<string> = value => {
  const read = textOrEmpty(value);
  return read?.trim() ? read : undefined;
};

/** Amounts whose currency the bank doesn't name are in its own. */
export const currency = (value: unknown): string => text(value) ?? defaultCurrency();

/** What is of the kind stays as it came, for the bank to get it back. */
export const asSent =
  <Value = string | number>(read: Reader<unknown>): Reader<Value> =>
  value =>
    read(value) === undefined ? undefined : (value as Value);

/** Of the bank's codes, one that the app doesn't know yet is kept: it has a general text. */
export const code = <Code extends string>(): Reader<Code> => text as Reader<Code>;

export const number: Reader<number> = value => {
  const result = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof result === 'number' && Number.isFinite(result) ? result : undefined;
};

/** How many or how long something is. Zero counts as missing: a field of no characters can't be filled. */
export const count: Reader<number> = value => {
  const result = number(value);
  return result !== undefined && Number.isInteger(result) && result > 0 ? result : undefined;
};

/** A point in time; it stays as it came. */
export const moment: Reader<string | number> = value =>
  (typeof value === 'string' || typeof value === 'number') && !Number.isNaN(resolveDate(value).getTime())
    ? value
    : undefined;

export const flag: Reader<boolean> = value => (typeof value === 'boolean' ? value : undefined);

export const oneOf =
  <Value extends string>(...known: Value[]): Reader<Value> =>
  value =>
    known.find(candidate => candidate === value);

/** Never nothing: what is missing or wrong has a value of its own. */
export const withDefault =
  <Value>(read: Reader<Value>, fallback: Value) =>
  (value: unknown): Value =>
    read(value) ?? fallback;

const isSound = <Value>(value: Value | undefined): value is Value => value !== undefined;

/** Servers leave out a list without entries. One of another kind than a list is wrong, not empty. */
export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value = []) =>
    Array.isArray(value) ? value.map(read).filter(isSound) : undefined;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const soundFields = (fields: [name: string, value: unknown][]): Record<string, unknown> =>
  Object.fromEntries(fields.filter(([, value]) => isSound(value)));

/** A record of any names. */
export const mapOf =
  <Item>(read: Reader<Item>): Reader<Record<string, Item>> =>
  value =>
    isRecord(value)
      ? (soundFields(Object.entries(value).map(([name, item]) => [name, read(item)])) as Record<string, Item>)
      : undefined;

type Needed<Fields> = {
  [Name in keyof Fields as undefined extends Fields[Name] ? never : Name]: Reader<Fields[Name]>;
};
type Optional<Fields> = {
  [Name in keyof Fields as undefined extends Fields[Name] ? Name : never]-?: Reader<
    Exclude<Fields[Name], undefined>
  >;
};

/** Without one of the needed fields the whole record counts as missing. */
export const record =
  <Fields extends object>(needed: Needed<Fields>, optional: Optional<Fields>): Reader<Fields> =>
  value => {
    if (!isRecord(value)) return undefined;
    const readers = Object.entries<Reader<unknown>>({...needed, ...optional});
    const fields = soundFields(readers.map(([name, read]) => [name, read(value[name])]));
    return Object.keys(needed).every(name => name in fields) ? (fields as Fields) : undefined;
  };
