import en_us from '../../src/i18n/en_us/banks';
import fa_ir from '../../src/i18n/fa_ir/banks';
import {expiryIn} from '../cardExpiry';
import type {Owner, PlasticCard} from '../Customer';
import {cardNumber, ibanOf} from '../numbers';
import {words, type Words} from '../words';
import {DEMO_CARDS} from './customers/DemoCustomer';
import {demoPin} from './products';

export const bankTitle = (bank: keyof typeof fa_ir): Words => words(fa_ir[bank], en_us[bank]);

/** Somebody whose account is at another bank. */
export interface Outsider extends Owner {
  bank: Words;
  iban: string;
  card: PlasticCard;
}

const outsider = (
  names: [firstName: Words, lastName: Words],
  bank: keyof typeof fa_ir,
  ibanCode: string,
  first15: string,
): Outsider => ({
  firstName: names[0],
  lastName: names[1],
  bank: bankTitle(bank),
  iban: ibanOf(ibanCode, first15.slice(6)),
  card: {
    pan: cardNumber(first15),
    status: 'OK',
    expires: expiryIn(2, 6),
    cvv2: DEMO_CARDS.cvv2,
    pin: demoPin,
  },
});

/** The only people at other banks whose names and cards the sandbox knows. */
export const outsiders = {
  reza: outsider([words('رضا', 'Reza'), words('محمدی', 'Mohammadi')], 'melli', '017', '603799712048356'),
  negar: outsider([words('نگار', 'Negar'), words('احمدی', 'Ahmadi')], 'mellat', '012', '610433895510274'),
  bookshop: outsider(
    [words('فروشگاه', 'Mahtab'), words('کتاب مهتاب', 'Bookshop')],
    'pasargad',
    '057',
    '502229104476310',
  ),
  ali: outsider([words('علی', 'Ali'), words('امینی', 'Amini')], 'melli', '017', '603799123456789'),
};
