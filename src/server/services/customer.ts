import type {LoginParams} from '../LoginParams';
import {changeWithResult, readByGet, readByPost} from '../operation';
import {getFirstOwnCardNumber} from '../ownCards';

export interface OwnerInfo {
  fullName: string;
  firstName?: string;
  lastName?: string;
  bankName?: string;
}

/** The owner of a card, a deposit or an IBAN. */
export const getCustomerInfo = readByPost<
  {pan?: string; depositNumber?: string; ibanNumber?: string},
  OwnerInfo
>('customers/information', ({pan, depositNumber, ibanNumber}) => ({
  pan: pan || undefined,
  depositNumber: depositNumber || undefined,
  ibanNumber: ibanNumber || undefined,
  sourcePan: getFirstOwnCardNumber(),
}));

/** The bank's message to its customers. */
export const getBankNote = readByGet<void, {note?: string}>('customers/note');

export const convertTraditionalNumberToIban = readByPost<{depositNumber: string}, {ibanNumber: string}>(
  'customers/convertToIban',
  ['depositNumber'],
);

export interface IssueLocations {
  locations: {code: string; name: string}[];
  totalRecordCount: number;
}

export const getIssueLocations = readByGet<
  {searchValue?: string; offset: number; length: number},
  IssueLocations
>('customers/thirdParty/issueLocations', ({searchValue, offset, length}) => ({
  name: searchValue,
  offset,
  length,
}));

/** Pickers give it the page that they want; there is only one. */
export const getReligions = readByGet<unknown, {religions: {id: string; name: string}[]}>(
  'customers/thirdParty/religions',
  [],
);

export interface NewCustomer {
  username: string;
  password: string;
  religionId: string;
  issueLocationCode: string;
  birthLocationCode: string;
  signature: string;
  /** What was signed. */
  rawData: string;
  certificateSigningRequest?: string;
}

export interface DefinedCustomer extends LoginParams {
  /** The bank has logged the new customer in. */
  isLoggedIn: boolean;
}

/**
 * Signing comes before this request and takes long. If the session has expired meanwhile, the request is sent again in
 * a new one.
 */
export const defineCustomer = changeWithResult<NewCustomer, DefinedCustomer>(
  'customers/thirdParty/define',
  [
    'username',
    'password',
    'religionId',
    'issueLocationCode',
    'birthLocationCode',
    'signature',
    'rawData',
    'certificateSigningRequest',
  ],
  {isRepeatable: true},
);
