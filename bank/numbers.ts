/** Numbers that pass the tests of real ones: the last digit of a card number, the check digits of an IBAN. */

const luhnSum = (digits: string): number =>
  [...digits].reverse().reduce((sum, digit, position) => {
    const value = Number(digit) * (position % 2 === 0 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0);

/** The 16 digits that begin with the 15 given ones. */
export const cardNumber = (first15: string): string => `${first15}${(10 - (luhnSum(first15) % 10)) % 10}`;

/** The letters "IR" as numbers, as the check digits of an IBAN are calculated. */
const COUNTRY = '1827';

const remainder = (digits: string): bigint => BigInt(digits) % 97n;

/** The IBAN of a deposit at the bank with the three-digit code. */
export const ibanOf = (bankCode: string, depositNumber: string): string => {
  const account = bankCode + depositNumber.replaceAll('-', '').padStart(19, '0');
  const checkDigits = 98n - remainder(`${account}${COUNTRY}00`);
  return `IR${String(checkDigits).padStart(2, '0')}${account}`;
};

/** Whether its check digits are right. */
export const isIban = (text: string): boolean =>
  /^IR\d{24}$/.test(text) && remainder(`${text.slice(4)}${COUNTRY}${text.slice(2, 4)}`) === 1n;
