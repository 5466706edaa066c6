import type {TextKey} from '../../i18n/keys';
import type {CardExpiry} from './cardExpiry';

/** What the customer types to prove that a card is theirs. */
export interface CardProof {
  pin: string;
  cvv2: string;
  expireMonth: string;
  expireYear: string;
}

/** What the customer has typed as the expiry of a card, in the form that requests carry; nothing when it is none. */
export const readTypedExpiry = (month: string, year: string): CardExpiry | undefined =>
  /^(0?[1-9]|1[0-2])$/.test(month) && /^\d\d$/.test(year) ? {month: month.padStart(2, '0'), year} : undefined;

/** The first entry that can't be sent, and the key of the text that says why. */
export const findFault = (
  typed: Partial<CardProof>,
  mayBeEmpty: boolean,
): {field: keyof CardProof; text: TextKey} | undefined => {
  const {expireMonth, expireYear} = typed;
  for (const field of ['pin', 'cvv2', 'expireMonth', 'expireYear'] as const) {
    if (typed[field] === '' && !mayBeEmpty) return {field, text: 'validation.fillBlankInputs'};
    const isMonthWrong = field === 'expireMonth' && expireMonth && !readTypedExpiry(expireMonth, '01');
    const isYearWrong = field === 'expireYear' && expireYear && !readTypedExpiry('01', expireYear);
    if (isMonthWrong || isYearWrong) return {field, text: 'paymentScreen.invalidExpireDate'};
  }
  return undefined;
};
