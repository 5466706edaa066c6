import {convertNumbersToEnglish} from '../../util/digits';

/** What stands between the digits of one number: "(021) - 8878 4412", "021/88784412". */
const GAP = '[\\s()./\\u2010-\\u2015\\u200e\\u200f-]{0,4}';
const digits = (count: string) => `(?:${GAP}\\d){${count}}`;

/** A match never ends in the middle of a group of digits. */
const NUMBER = new RegExp(
  [
    // From abroad: the country's code, and ten digits.
    `(?:(?:\\+|00)${GAP}98|98(?=\\D|\\d{10}(?!\\d)))${digits('10')}`,
    `(?:\\+|00)${digits('1,12')}`,
    // With the code of the city, or of a mobile phone.
    `0${digits('3,10')}`,
    // Within the city, also when it is written in groups.
    '\\d(?:[ -]?\\d){7}',
    '\\d+',
  ]
    .map(form => `${form}(?!\\d)`)
    .join('|'),
);

/** What a phone dials: of several numbers in a line the first. */
export const toDial = (phoneNumbers: string): string => {
  // After the country code 98, the zero before the city code isn't dialled.
  const written = convertNumbersToEnglish(phoneNumbers).replace(/((?:\+|00)98[\s-]*)(?:\(0\)|0)/, '$1');
  const number = NUMBER.exec(written)?.[0].replace(/[^\d+]/g, '') ?? '';
  return /^98\d{10}$/.test(number) ? `+${number}` : number;
};
