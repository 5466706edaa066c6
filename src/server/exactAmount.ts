import {convertNumbersToEnglish} from '../util/digits';
import {appError} from './errors';
import type {Amount} from './values';

/**
 * Digits, perhaps with a separator before every third one from the end, and with a fraction behind a point or its
 * Persian form.
 */
const AMOUNT = /^(\d+|\d{1,3}(?:[,٬،]\d{3})+)(?:[.٫](\d+))?$/;

/** Throws if the text isn't clearly an amount. Never read only a part of it: a wrong amount would be paid. */
export const exactAmount = (amount: Amount): number => {
  const [, whole = '', fraction = '0'] = AMOUNT.exec(convertNumbersToEnglish(String(amount)).trim()) ?? [];
  const value = Number(`${whole.replace(/\D/g, '')}.${fraction}`);
  if (whole === '' || value > Number.MAX_SAFE_INTEGER) throw appError('invalid_amount_error');
  return value;
};

/** `exactAmount` for amounts that can't have a fraction. */
export const wholeAmount = (amount: Amount): number => {
  const value = exactAmount(amount);
  if (!Number.isInteger(value)) throw appError('invalid_amount_error');
  return value;
};
