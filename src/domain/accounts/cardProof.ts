import {i18n} from '../../i18n/i18n';
import type {SectionKey} from '../../i18n/keys';
import type {CardExpiry} from './cardExpiry';
import type {CardItem} from './CardItem';
import {CardUtils} from './CardUtils';

/** What the customer types to prove that a card is theirs. */
export interface CardProof {
  pin: string;
  cvv2: string;
  expireMonth: string;
  expireYear: string;
}

export const NO_PROOF: CardProof = {pin: '', cvv2: '', expireMonth: '', expireYear: ''};

const twoDigits = (text = ''): string => {
  const digits = text.padStart(2, '0');
  return text && digits.length === 2 ? digits : '';
};

/** What a form begins with for this card: its expiry, if the app knows it. */
export const knownProof = ({
  expireMonth,
  expireYear,
}: Pick<CardItem, 'expireMonth' | 'expireYear'>): CardProof => ({
  ...NO_PROOF,
  expireMonth: twoDigits(expireMonth),
  expireYear: twoDigits(expireYear),
});

/**
 * Reads the expiry that the customer has typed, in the form for requests. Undefined if it isn't valid. Zeros are the
 * bank's to judge: a card may have no expiry.
 */
export const readTypedExpiry = (month: string, year: string): CardExpiry | undefined =>
  /^(0?\d|1[0-2])$/.test(month) && /^\d\d$/.test(year) ? {month: month.padStart(2, '0'), year} : undefined;

/** The fields to send: CVV2 and expiry only if the bank's configuration asks for them. */
export const toSentProof = ({pin, ...printed}: CardProof): Pick<CardProof, 'pin'> & Partial<CardProof> => {
  if (!CardUtils.cvv2AndExpDateIsEnable()) return {pin};
  const {cvv2, expireMonth, expireYear} = printed;
  return {pin, cvv2, expireMonth: expireMonth && expireMonth.padStart(2, '0'), expireYear};
};

/** The section of the texts for a refused proof. Undefined where only a password is asked for: the usual texts fit. */
export const proofTexts = (): SectionKey | undefined =>
  CardUtils.cvv2AndExpDateIsEnable() ? 'exceptions.cardProof' : undefined;

const isCvv2 = (text: string): boolean => /^\d{3,4}$/.test(text);

const findFault = (field: string, text: string, mayBeEmpty: boolean): string | undefined => {
  if (text === '') return mayBeEmpty ? undefined : i18n('validation.fillBlankInputs');
  // The bank would count it as a wrong one, and block the card after a few.
  if (field === 'cvv2' && !isCvv2(text)) return i18n('paymentScreen.invalidCvv2');
  const isWrong =
    (field === 'expireMonth' && !readTypedExpiry(text, '01')) ||
    (field === 'expireYear' && !readTypedExpiry('01', text));
  return isWrong ? i18n('paymentScreen.invalidExpireDate') : undefined;
};

/** The error text of the first wrong field, by its name. */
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
