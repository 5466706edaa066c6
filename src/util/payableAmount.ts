import {hasLooseComma, plainAmount} from './amounts';
import {Currencies} from './Currencies';
import {convertNumbersToEnglish} from './digits';

/**
 * A typed amount in plain digits; undefined if it is no number, is zero, has too many digits after the point, or a comma
 * where no thousands begin.
 */
export const payableAmount = (typed: string, currency: string): string | undefined => {
  const amount = plainAmount(typed).replace(/^0+(?=\d)/, '');
  const parts = /^\d+(?:\.(\d+))?$/.exec(amount);
  // Also no zeros: "5.000" may be meant as five thousand.
  const mayBePaid =
    parts !== null && Number(amount) > 0 && (parts[1] ?? '').length <= (Currencies[currency] ?? 0);
  return mayBePaid && !hasLooseComma(convertNumbersToEnglish(typed)) ? amount : undefined;
};
