import {errorRecordOf} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import type {OwnerInfo} from '../../server/services/customer';
import {record, text} from '../../util/readers';
import type {DestinationKind} from '../transfers/types';
import {bankOfCard, bankOfIban} from './bankOfNumber';

const readOwner = record<Partial<OwnerInfo>>(
  {},
  {fullName: text, firstName: text, lastName: text, bankName: text},
);

const FIELDS = {CARD: 'pan', DEPOSIT: 'depositNumber', IBAN: 'ibanNumber'} as const;

type Names = Omit<Partial<OwnerInfo>, 'bankName'>;

/** The bank may send only the full name of an owner, or only its two parts: each is made of the other. */
export const completeNames = ({firstName, lastName, fullName}: Names): Names => {
  if (!fullName)
    return {firstName, lastName, fullName: [firstName, lastName].filter(Boolean).join(' ') || undefined};
  if (firstName || lastName) return {firstName, lastName, fullName};
  const [first, ...others] = fullName.trim().split(/\s+/);
  return {firstName: first, lastName: others.join(' '), fullName};
};

/** The name of the bank that the number belongs to. */
const bankOf = (kind: DestinationKind, number: string): string | undefined => {
  if (kind === 'DEPOSIT') return undefined;
  return (kind === 'CARD' ? bankOfCard : bankOfIban)(number)?.title;
};

/** Finds the owner of an account. For some IBANs the bank has no owner: then only the name of the bank is returned. */
export const getOwner = async (kind: DestinationKind, number: string): Promise<Partial<OwnerInfo>> => {
  const bankName = bankOf(kind, number);
  try {
    const owner = readOwner((await Services.getCustomerInfo({[FIELDS[kind]]: number})).data) ?? {};
    return {bankName, ...owner, ...completeNames(owner)};
  } catch (error) {
    if (kind !== 'IBAN' || errorRecordOf(error).key !== 'iban_info_not_available_error') throw error;
    return {bankName};
  }
};
