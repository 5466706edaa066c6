import {GlobalStore} from '../store/GlobalStore';
import {ConvertIRRAmountToLetters, convertNumberToText} from './amountInWords';

beforeEach(() => GlobalStore.set({key: 'currentLocale', value: 'en_us'}));

test.each([
  ['0', 'Zero'],
  ['000', ''],
  ['12', '12 '],
  ['1000', '1 Thousand'],
  ['1234567', '1 Million and 234 Thousand and 567 '],
  ['5000000000000000', '5000 Trillion'],
])('says %s as %j', (digits, words) => expect(convertNumberToText(digits)).toBe(words));

test.each([
  ['', ''],
  ['0', 'Zero Rial'],
  ['5', '5 Rial'],
  ['10000', '1 Thousand Toman'],
  ['37500000.5', '3 Million and 750 Thousand Toman and 0.5 Rial'],
  ['5.25', '5.25 Rial'],
  ['12345', '1 Thousand and 234 Toman and 5 Rial'],
  // More than a JavaScript number can hold exactly: the last rial must still be right.
  [
    '90071992547409931',
    '9007 Trillion and 199 Billion and 254 Million and 740 Thousand and 993 Toman and 1 Rial',
  ],
])('says %s rials as %j', (rials, words) => expect(ConvertIRRAmountToLetters(rials)).toBe(words));
