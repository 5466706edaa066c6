import type {TextKey} from '../i18n/keys';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {convertNumbersToEnglish} from './digits';

declare module '../store/GlobalStore' {
  interface GlobalState {
    /** For example "####-###-#######-#": only the length of each part says something. */
    depositPattern: string;
  }
}

/** How many digits each part of a deposit number has; empty for a bank that hasn't told. */
export const getDepositNumberParts = (): number[] =>
  (GlobalStore.get(KEYS.DEPOSIT_PATTERN) ?? '')
    .split('-')
    .map(({length}) => length)
    .filter(length => length > 0);

/** A whole number, copied with or without its dashes, in its parts; nothing for any other text. */
export const splitDepositNumber = (text: string): string[] | undefined => {
  const lengths = getDepositNumberParts();
  const digits = convertNumbersToEnglish(text).replace(/\D/g, '');
  if (digits.length !== lengths.reduce((sum, length) => sum + length, 0)) return undefined;
  let end = 0;
  return lengths.map(length => digits.slice(end, (end += length)));
};

/** The number has all of its parts: the bank can be asked whose it is. */
export const isDepositNumberReady = (number: string): boolean => {
  const lengths = getDepositNumberParts();
  if (lengths.length < 2) return number.length === lengths[0];
  const parts = number.split('-');
  return lengths.every((_, index) => parts[index]);
};

/** What is wrong with the number, if anything. */
export const getDepositNumberFault = (number: string): TextKey | undefined => {
  if (!/\d/.test(number)) return 'transfer.validation.enterDeposit';
  const isWhole = getDepositNumberParts().length < 2 || isDepositNumberReady(number);
  return isWhole ? undefined : 'transfer.validation.depositIsNotValid';
};
