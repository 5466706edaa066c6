import {isRecord} from '../util/readers';

/**
 * Makes an answer fit the app's types: removes fields that are null, empty entries of lists and, from lists of
 * records, everything that isn't a record. One bad entry must not take the others with it.
 */
export const cleaned = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    const entries = value.filter(entry => entry !== null).map(cleaned);
    return entries.some(isRecord) ? entries.filter(isRecord) : entries;
  }
  if (isRecord(value))
    for (const [name, part] of Object.entries(value)) {
      if (part === null) delete value[name];
      else value[name] = cleaned(part);
    }
  return value ?? undefined;
};
