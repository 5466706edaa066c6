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

/** Whose account it is. Of some IBANs the bank knows only at which bank they are. */
export const getOwner = async (kind: DestinationKind, number: string): Promise<Partial<OwnerInfo>> => {
  try {
    return readOwner((await Services.getCustomerInfo({[FIELDS[kind]]: number})).data) ?? {};
  } catch (error) {
    if (kind !== 'IBAN' || errorRecordOf(error).key !== 'iban_info_not_available_error') throw error;
    return {bankName: bankOfIban(number)?.title};
  }
};
