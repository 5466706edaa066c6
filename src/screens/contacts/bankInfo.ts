import {plainNumber} from '../../domain/contacts/contactBook';
import type {TextKey} from '../../i18n/keys';
import type {ContactInfo, ContactInfoType} from '../../server/services/contacts';
import {isPanNumberFormat} from '../../util/cards';
import {getDepositNumberFault, splitDepositNumber} from '../../util/depositNumber';
import {convertNumbersToEnglish} from '../../util/digits';
import {isIbanNumberFormat} from '../../util/iban';

/** What is typed of an account. Each kind keeps its own number; one that was never typed is absent. */
export type TypedInfo = {kind: ContactInfoType; title: string} & Partial<Record<ContactInfoType, string>>;

export const NOTHING_TYPED: TypedInfo = {
  kind: 'CARD',
  title: '',
  CARD: undefined,
  DEPOSIT: undefined,
  IBAN: undefined,
  LOAN: undefined,
};

/** A stored number as its field takes it: an IBAN without the country, a deposit in its parts. */
const asTyped = (value: string, kind: ContactInfoType): string => {
  const number = plainNumber(value, kind);
  if (kind === 'IBAN') return number.replaceAll('IR', '');
  return (kind === 'DEPOSIT' && splitDepositNumber(number)?.join('-')) || number;
};

export const toTyped = ({contactInfoType: kind, title, value}: ContactInfo): TypedInfo => ({
  ...NOTHING_TYPED,
  kind,
  title,
  [kind]: asTyped(value, kind),
});

export const toInfo = (typed: TypedInfo): ContactInfo => {
  const {kind: contactInfoType, title} = typed;
  const number = convertNumbersToEnglish(typed[contactInfoType] ?? '').trim();
  return {
    contactInfoType,
    title: title.trim(),
    value: contactInfoType === 'IBAN' && number ? `IR${number}` : number,
  };
};

/** What is wrong with the number, if anything. */
export const getValueFault = ({contactInfoType: kind, value}: ContactInfo): TextKey | undefined => {
  const isValid =
    (kind === 'CARD' && isPanNumberFormat(value)) ||
    (kind === 'IBAN' && isIbanNumberFormat(value, true)) ||
    ((kind === 'DEPOSIT' || kind === 'LOAN') && value !== '');
  if (!isValid) return 'contact.invalidValue';
  return kind === 'DEPOSIT' && getDepositNumberFault(value)
    ? 'transfer.validation.depositIsNotValid'
    : undefined;
};
