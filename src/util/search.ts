import {cleanupSearchText} from './texts';

type Searched = string | number | null | undefined;

/** A number without what only makes it readable: blanks, dashes, commas and the country of an IBAN. */
const cleanNumber = (text: string): string => text.replace(/[\s\-,،٬]/g, '').replace(/^ir(?=\d|$)/, '');

/**
 * Creates a search filter: `const isFound = searchFor(typed); isFound(name, number)`. Upper and lower case, Persian and
 * ASCII digits, and blanks around the text make no difference. Numbers are also found as the app shows them: "6037
 * 9971".
 */
export const searchFor = (typed: string | undefined): ((...parts: Searched[]) => boolean) => {
  const clean = (text: string) => cleanupSearchText(text).trim();
  const wanted = clean(typed ?? '');
  const wantedNumber = cleanNumber(wanted);
  const isNumber = /^\d+$/.test(wantedNumber);
  return (...parts) =>
    wantedNumber === '' ||
    parts.some(part => {
      const text = clean(String(part ?? ''));
      return text.includes(wanted) || (isNumber && cleanNumber(text).includes(wantedNumber));
    });
};
