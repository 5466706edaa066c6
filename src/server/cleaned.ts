import {isRecord} from '../util/readers';

/**
 * An answer as the app's types describe it. A field that is null counts as absent, a list has no empty entries, and a
 * list of records nothing but records: one bad entry must not take the others with it.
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
