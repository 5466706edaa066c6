import {Refusal} from './Refusal';

/** The bank counts money in whole numbers of each currency's smallest unit: rials, cents. */
const FRACTION_DIGITS = {IRR: 0, EUR: 2} as const;

export type Currency = keyof typeof FRACTION_DIGITS;

/** An amount as the app sends it: it must be above zero and have no more fraction digits than its currency. */
export const toUnits = (amount: number | string, currency: Currency): number => {
  const digits = FRACTION_DIGITS[currency];
  const [, whole, fraction = ''] = /^(\d+)(?:\.(\d+))?$/.exec(String(amount)) ?? [];
  const units = Number(`${whole}${fraction.padEnd(digits, '0')}`);
  if (fraction.length > digits || !Number.isSafeInteger(units) || units <= 0)
    throw new Refusal('invalid_amount_error');
  return units;
};

/** An amount as answers carry it. */
export const toAmount = (units: number, currency: Currency): number =>
  Number((units / 10 ** FRACTION_DIGITS[currency]).toFixed(FRACTION_DIGITS[currency]));
