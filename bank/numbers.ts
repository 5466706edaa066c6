/** Numbers that pass the tests of real ones: the last digit of a card number, the check digits of an IBAN. */

const luhnSum = (digits: string): number =>
  [...digits].reverse().reduce((sum, digit, position) => {
    const value = Number(digit) * (position % 2 === 0 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0);

/** The 16 digits that begin with the 15 given ones. */
export const cardNumber = (first15: string): string => `${first15}${(10 - (luhnSum(first15) % 10)) % 10}`;

/** The IBAN of a deposit at the bank with the three-digit code. */
export const ibanOf = (bankCode: string, depositNumber: string): string => {
  const account = bankCode + depositNumber.replaceAll('-', '').padStart(19, '0');
  const countryAndZeros = '182700';
  const checkDigits = 98n - (BigInt(account + countryAndZeros) % 97n);
  return `IR${String(checkDigits).padStart(2, '0')}${account}`;
};
