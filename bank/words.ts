import type {Request} from 'express';

/** A text of the bank's own in the languages that its customers read. */
export interface Words {
  fa_ir: string;
  en_us: string;
}

export const words = (fa_ir: string, en_us: string): Words => ({fa_ir, en_us});

/** One text out of several, in each language. Empty ones are left out. */
export const join = (...parts: (Words | string)[]): Words => {
  const inLanguage = (language: keyof Words) =>
    parts
      .map(part => (typeof part === 'string' ? part : part[language]))
      .filter(Boolean)
      .join(' ');
  return words(inLanguage('fa_ir'), inLanguage('en_us'));
};

/** In the language that the app has asked for. */
export const spoken = (text: Words, {headers}: Request): string =>
  headers.lang === 'en_us' ? text.en_us : text.fa_ir;
