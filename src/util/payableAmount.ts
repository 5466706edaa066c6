import {plainAmount} from './amounts';
import {Currencies} from './Currencies';

/** A typed amount in plain digits; nothing when it is none, is zero, or has more fraction digits than its currency. */
export const payableAmount = (typed: string, currency: string): string | undefined => {
  const amount = plainAmount(typed).replace(/^0+(?=\d)/, '');
  const parts = /^\d+(?:\.(\d+))?$/.exec(amount);
  const mayBePaid =
    parts !== null && Number(amount) > 0 && (parts[1] ?? '').length <= (Currencies[currency] ?? 0);
  return mayBePaid ? amount : undefined;
};
