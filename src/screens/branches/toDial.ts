import {convertNumbersToEnglish} from '../../util/digits';

const NEXT_DIGIT = '[ ()-]{0,2}\\d';

/** As long as a number can be: with the code of its country, with that of its city or as a mobile number, without. */
const NUMBER = new RegExp(`\\+(?:${NEXT_DIGIT}){1,12}|0(?:${NEXT_DIGIT}){0,10}|\\d(?:${NEXT_DIGIT}){0,7}`);

/** What a phone dials: of several numbers in a line the first. */
export const toDial = (phoneNumbers: string): string =>
  NUMBER.exec(convertNumbersToEnglish(phoneNumbers))?.[0].replace(/[ ()-]/g, '') ?? '';
