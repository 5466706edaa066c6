/*
 * Lays each language's corrections over its nested texts for the tests; arrays pass through
 * unchanged.
 */
import {corrections} from '../src/i18n/corrections';
import english from '../src/i18n/en_us';
import persian from '../src/i18n/fa_ir';

const correct = <Part>(part: Part, mended: Readonly<Record<string, string>>, path = ''): Part => {
  // Paths begin with a dot, so slice(1) makes '.general.close' into the key 'general.close'.
  if (typeof part === 'string') return (mended[path.slice(1)] ?? part) as Part;
  if (Array.isArray(part)) return part;
  const entries = Object.entries(part as object).map(([name, inner]) => [
    name,
    correct<unknown>(inner, mended, `${path}.${name}`),
  ]);
  return Object.fromEntries(entries) as Part;
};

/** The texts as the customer reads them. */
export const en_us = correct(english, corrections.en_us);
export const fa_ir = correct(persian, corrections.fa_ir);
