import {resolveDate} from './dates';
import {defaultCurrency} from './defaultCurrency';

/**
 * Checks a value from outside the app (from the bank or the device's store). Returns it if it has the agreed type, and
 * undefined otherwise. If a part of a list or a record is wrong, only that part is left out.
 */
export type Reader<Value> = (value: unknown) => Value | undefined;

/** Takes numbers, too, because servers sometimes leave out the quotes. */
export const textOrEmpty: Reader<string> = value =>
  typeof value === 'number' ? String(value) : typeof value === 'string' ? value : undefined;

/** A text that is empty or only has blanks counts as missing. */
export const text: Reader<string> = value => {
  const read = textOrEmpty(value);
  return read?.trim() ? read : undefined;
};

/** If the bank doesn't name the currency of an amount, it is the bank's own. */
export const currency = (value: unknown): string => text(value) ?? defaultCurrency();

/** Checks a value but leaves it exactly as the bank sent it, because the app sends it back later. */
export const asSent =
  <Value = string | number>(read: Reader<unknown>): Reader<Value> =>
  value =>
    read(value) === undefined ? undefined : (value as Value);

/** A code of the bank. Codes that the app doesn't know are kept, too: customers see a general text for them. */
export const code = <Code extends string>(): Reader<Code> => text as Reader<Code>;

export const number: Reader<number> = value => {
  const result = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof result === 'number' && Number.isFinite(result) ? result : undefined;
};

/** A whole number above zero. Zero counts as missing: nobody could fill in a field with a length of zero. */
export const count: Reader<number> = value => {
  const result = number(value);
  return result !== undefined && Number.isInteger(result) && result > 0 ? result : undefined;
};

/** A point in time, in the form in which the bank sent it. */
export const moment: Reader<string | number> = value =>
  (typeof value === 'string' || typeof value === 'number') && !Number.isNaN(resolveDate(value).getTime())
    ? value
    : undefined;

/**
 * Leaves zero out, because many servers write it for a number or a date that they don't know. Use it in the result of a
 * payment, which is never of nothing.
 */
export const notZero =
  <Value>(read: Reader<Value>): Reader<Value> =>
  value =>
    number(value) === 0 ? undefined : read(value);

/** The number by which the bank finds an operation again. Zero finds none. */
export const reference = notZero(text);

const WRITTEN_FLAGS = new Map([
  ['true', true],
  ['1', true],
  ['false', false],
  ['0', false],
]);

/** Some banks write it as a number or a text. Any other word counts as missing: "FAILED" doesn't mean yes. */
export const flag: Reader<boolean> = value =>
  typeof value === 'boolean' ? value : WRITTEN_FLAGS.get(text(value)?.trim().toLowerCase() ?? '');

/** A switch in a bank's configuration: off if it is false, zero or empty, on for everything else. */
export const setting: Reader<boolean> = value => {
  if (value === undefined || value === null) return undefined;
  return flag(value) ?? Boolean(typeof value === 'string' ? value.trim() : value);
};

export const oneOf =
  <Value extends string>(...known: Value[]): Reader<Value> =>
  value =>
    known.find(candidate => candidate === value);

/** Returns the fallback if the value is missing or wrong. */
export const withDefault =
  <Value>(read: Reader<Value>, fallback: Value) =>
  (value: unknown): Value =>
    read(value) ?? fallback;

const isSound = <Value>(value: Value | undefined): value is Value => value !== undefined;

/** For each list that was read: how many of its entries were wrong and are left out. */
const leftOut = new WeakMap<readonly unknown[], number>();

/**
 * How many entries the bank has sent for a list made by `listOf`: whoever asks for the next page counts them all. Pass
 * that very list, not a copy.
 */
export const countSent = (list: readonly unknown[]): number => list.length + (leftOut.get(list) ?? 0);

/** A missing list counts as empty, because servers leave out empty lists. A value that isn't a list is refused. */
export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value = []) => {
    if (!Array.isArray(value)) return undefined;
    const items = value.map(read).filter(isSound);
    leftOut.set(items, value.length - items.length);
    return items;
  };

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A record with any keys, whose values are all of one type. */
export const mapOf =
  <Item>(read: Reader<Item>): Reader<Record<string, Item>> =>
  value =>
    isRecord(value)
      ? Object.fromEntries(
          Object.entries(value).flatMap(([name, item]) => {
            const sound = read(item);
            return sound === undefined ? [] : [[name, sound]];
          }),
        )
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
export const record = <Fields extends object>(
  needed: Needed<Fields>,
  optional: Optional<Fields>,
): Reader<Fields> => {
  const readers = Object.entries<Reader<unknown>>({...needed, ...optional});
  const neededNames = Object.keys(needed);
  return value => {
    if (!isRecord(value)) return undefined;
    const fields: Record<string, unknown> = {};
    for (const [name, read] of readers) {
      const field = read(value[name]);
      if (isSound(field)) fields[name] = field;
    }
    const missing = neededNames.filter(name => !(name in fields));
    if (missing.length === 0) return fields as Fields;
    // The customer only sees a shorter list: without this, a developer would look for the reason in many places.
    if (process.env.NODE_ENV === 'development')
      // eslint-disable-next-line no-console -- names of fields, never their values
      console.warn(
        `Left out for want of ${missing.join(', ')}: a record with ${Object.keys(value).join(', ')}`,
      );
    return undefined;
  };
};
