import {i18n} from '../../i18n/i18n';
import type {CardExpiry} from './cardExpiry';
import {CardUtils} from './CardUtils';

/** What the customer types to prove that a card is theirs. */
export interface CardProof {
  pin: string;
  cvv2: string;
  expireMonth: string;
  expireYear: string;
}

export const NO_PROOF: CardProof = {pin: '', cvv2: '', expireMonth: '', expireYear: ''};

/** What the customer has typed as the expiry of a card, in the form that requests carry; nothing when it is none. */
export const readTypedExpiry = (month: string, year: string): CardExpiry | undefined =>
  /^(0?[1-9]|1[0-2])$/.test(month) && /^\d\d$/.test(year) ? {month: month.padStart(2, '0'), year} : undefined;

/** As the bank wants it: without what is printed on the card where it doesn't ask for that. */
export const toSentProof = ({pin, ...printed}: CardProof): Pick<CardProof, 'pin'> & Partial<CardProof> => {
  if (!CardUtils.cvv2AndExpDateIsEnable()) return {pin};
  const {cvv2, expireMonth, expireYear} = printed;
  return {pin, cvv2, expireMonth: expireMonth && expireMonth.padStart(2, '0'), expireYear};
};

const findFault = (field: string, text: string, mayBeEmpty: boolean): string | undefined => {
  if (text === '') return mayBeEmpty ? undefined : i18n('validation.fillBlankInputs');
  const isWrong =
    (field === 'expireMonth' && !readTypedExpiry(text, '01')) ||
    (field === 'expireYear' && !readTypedExpiry('01', text));
  return isWrong ? i18n('paymentScreen.invalidExpireDate') : undefined;
};

/** What the customer reads of the first entry that can't be sent. */
export const findProofFault = (
  proof: CardProof,
  {mayBeEmpty = false} = {},
): Partial<Record<keyof CardProof, string>> => {
  for (const [field, text] of Object.entries(toSentProof(proof))) {
    const fault = findFault(field, text, mayBeEmpty);
    if (fault) return {[field]: fault};
  }
  return {};
};
