import {errorRecordOf} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import type {OwnerInfo} from '../../server/services/customer';
import {record, text} from '../../util/readers';
import type {DestinationKind} from '../transfers/types';
import {bankOfIban} from './bankOfNumber';

const readOwner = record<Partial<OwnerInfo>>(
  {},
  {fullName: text, firstName: text, lastName: text, bankName: text},
);

const FIELDS = {CARD: 'pan', DEPOSIT: 'depositNumber', IBAN: 'ibanNumber'} as const;

/** Finds the owner of an account. For some IBANs the bank has no owner: then only the name of the bank is returned. */
export const getOwner = async (kind: DestinationKind, number: string): Promise<Partial<OwnerInfo>> => {
  try {
    return readOwner((await Services.getCustomerInfo({[FIELDS[kind]]: number})).data) ?? {};
  } catch (error) {
    if (kind !== 'IBAN' || errorRecordOf(error).key !== 'iban_info_not_available_error') throw error;
    return {bankName: bankOfIban(number)?.title};
  }
};
