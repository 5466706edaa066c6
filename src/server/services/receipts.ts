import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {readByGet, readByPost} from '../operation';
import type {ServerDate} from '../values';

/** What the bank says of an operation besides its own fields; a group holds further ones. */
export interface ReceiptParameter {
  /** A key of the texts, for example "DEPOSIT_NUMBER". */
  name?: string;
  value?: string;
  params?: Omit<ReceiptParameter, 'params'>[];
}

/** The bank's record of an operation that the customer carried out. */
export interface ReceiptSummary {
  /** If it is missing, the bank can't be asked for the payees. */
  receiptId?: number | string;
  operationDate?: ServerDate;
  serviceId: number;
  serviceTitle: string;
  /** Below zero when there is none. */
  totalAmount: number;
  totalSuccessfulAmount?: number;
  currency: string;
  source?: string;
  sourceType?: 'CARD' | 'DEPOSIT' | 'IBAN';
  sourceName?: string;
  channelTitle?: string;
  referenceNumber?: string;
  reasonTitle?: string;
  /** The customer's own note. */
  operationDescription?: string;
  params?: ReceiptParameter[];
}

interface ReceiptFilter {
  serviceIds?: number[];
  referenceNumber?: string;
  fromOperationDate?: Date;
  toOperationDate?: Date;
  offset: number;
}

/** The length of a page comes from the bank's configuration. */
export const getReceiptList = readByPost<
  ReceiptFilter,
  {receiptDetails: ReceiptSummary[]; hasMoreItem: boolean}
>('report/receipt/list', ({serviceIds, referenceNumber, fromOperationDate, toOperationDate, offset}) => ({
  serviceIds,
  referenceNumber,
  fromOperationDate,
  toOperationDate,
  length: GlobalStore.get(KEYS.LENGTH_SERVICE_LIST) ?? undefined,
  offset,
  showDetails: false,
}));

/** Whom an operation concerned, and how it went for them. */
export interface ReceiptDestination {
  destination: string;
  type?:
    | 'CARD'
    | 'DEPOSIT'
    | 'IBAN'
    | 'INSTITUTE'
    | 'LOAN'
    | 'CREDITFILE'
    | 'BONDS'
    | 'MERCHANT'
    | 'THIRDPARTY'
    | 'COMPOSITE_SERVICE_TYPE'
    | 'PAYMENT_SERVICE';
  currency?: string;
  ownerName?: string;
  amount?: number;
  issuer?: string;
  factorId?: string;
  serialId?: string;
  operationStatus: 'SUCCESSFUL' | 'FAILED' | 'IN_PROGRESS';
  /** The key is `receiptParameterName`, or `type` without one. */
  params?: {receiptParameterName?: string; type?: string; value: string}[];
}

interface ReceiptDetails {
  receiptDestinationDetails: ReceiptDestination[];
  hasMoreItem: boolean;
}

export const getReceiptDetail = readByPost<
  Pick<ReceiptSummary, 'receiptId' | 'operationDate'> & {offset: number},
  ReceiptDetails
>('report/receipt/details', ({receiptId, operationDate, offset}) => ({
  receiptId,
  operationDate,
  length: 10,
  offset,
}));

export const getReceiptConfiguration = readByGet<void, {receiptValidityPeriodInDays: number}>(
  'report/receipt/configuration',
);

export interface ReceiptableService {
  serviceId: number;
  serviceTitle: string;
}

/** The services whose operations have a receipt. */
export const getReceiptableServices = readByPost<
  {operationTypes?: string[]; reportTypes?: string[]},
  {receiptableServices: ReceiptableService[]}
>('report/receipt/receiptable/services', ['operationTypes', 'reportTypes']);
