import type {TextKey} from '../i18n/keys';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {convertNumbersToEnglish} from './digits';

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** For example "####-###-#######-#". Only the length of each part matters. */
    depositPattern: string;
  }
}

/** How many digits each part of a deposit number has; empty if the bank hasn't sent a pattern. */
export const getDepositNumberParts = (): number[] =>
  (GlobalStore.get(KEYS.DEPOSIT_PATTERN) ?? '')
    .split('-')
    .map(({length}) => length)
    .filter(length => length > 0);

/** Splits a complete deposit number, with or without dashes, into its parts; undefined for any other text. */
export const splitDepositNumber = (text: string): string[] | undefined => {
  const lengths = getDepositNumberParts();
  const digits = convertNumbersToEnglish(text).replace(/\D/g, '');
  if (digits.length !== lengths.reduce((sum, length) => sum + length, 0)) return undefined;
  let end = 0;
  return lengths.map(length => digits.slice(end, (end += length)));
};

/** Whether no part is missing, so that we can ask the bank for the owner's name. */
export const isDepositNumberReady = (number: string): boolean => {
  const lengths = getDepositNumberParts();
  if (lengths.length < 2) return number.length === lengths[0];
  const parts = number.split('-');
  return lengths.every((_, index) => parts[index]);
};

/** The message for the customer if something is wrong with the number. */
export const getDepositNumberFault = (number: string): TextKey | undefined => {
  if (!/\d/.test(number)) return 'transfer.validation.enterDeposit';
  const isWhole = getDepositNumberParts().length < 2 || isDepositNumberReady(number);
  return isWhole ? undefined : 'transfer.validation.depositIsNotValid';
};
