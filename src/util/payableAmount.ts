import {plainAmount} from './amounts';
import {Currencies} from './Currencies';

/** A typed amount in plain digits; undefined if it is no number, is zero, or has too many digits after the point. */
export const payableAmount = (typed: string, currency: string): string | undefined => {
  const digits = Currencies[currency] ?? 0;
  const plain = plainAmount(typed).replace(/^0+(?=\d)/, '');
  // A saved amount may come as "5000.00" in a currency without fractions.
  const amount = digits === 0 ? plain.replace(/\.0+$/, '') : plain;
  const parts = /^\d+(?:\.(\d+))?$/.exec(amount);
  const mayBePaid = parts !== null && Number(amount) > 0 && (parts[1] ?? '').length <= digits;
  return mayBePaid ? amount : undefined;
};
