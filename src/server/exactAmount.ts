import {convertNumbersToEnglish} from '../util/digits';
import {appError} from './errors';
import type {Amount} from './values';

/** A separator stands between three digits and three, a point or its Persian twin before the fraction. */
const AMOUNT = /^(\d+|\d{1,3}(?:[,٬،]\d{3})+)(?:[.٫](\d+))?$/;

/** A text that doesn't clearly say an amount fails: a part of it must not go out. */
export const exactAmount = (amount: Amount): number => {
  const [, whole = '', fraction = '0'] = AMOUNT.exec(convertNumbersToEnglish(String(amount)).trim()) ?? [];
  const value = Number(`${whole.replace(/\D/g, '')}.${fraction}`);
  if (whole === '' || value > Number.MAX_SAFE_INTEGER) throw appError('invalid_amount_error');
  return value;
};

/** The same where there can be no fraction. */
export const wholeAmount = (amount: Amount): number => {
  const value = exactAmount(amount);
  if (!Number.isInteger(value)) throw appError('invalid_amount_error');
  return value;
};
