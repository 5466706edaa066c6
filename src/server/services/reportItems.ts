import type {Amount, ServerDate} from '../values';
import type {BillType} from './bills';

/** What a customer's reports list, one type for each report. */

export interface CardTransactionItem {
  pan: string;
  amount: Amount;
  transactionDate: ServerDate;
  /** It was undone, so it counts as failed. */
  isSystemReturn?: boolean;
  /** The other card of a transfer. */
  opponentCardPan?: string;
  referenceNumber?: string;
  traceNumber?: string;
  cardTransactionType:
    | 'TRANSFER'
    | 'BILL_PAYMENT'
    | 'PURCHASE'
    | 'DEPOSIT'
    | 'WITHDRAWAL'
    | 'CHARGE_BACK'
    | 'CHANGE_SECOND_PIN'
    | 'CHANGE_FIRST_PIN'
    | 'UNBLOCK'
    | 'CAPTURED'
    | 'STATEMENT'
    | 'BALANCE'
    | 'RETURN'
    | 'OTHER';
}

export type PaymentClientType =
  'ATM' | 'POS' | 'PINPAD' | 'INTERNET' | 'POSCONDCOD' | 'PHONE' | 'VRU' | 'OTHER';

export interface PaymentReportItem {
  /** Missing, or "UNKNOWN", when no bill was paid but a payment service. */
  billType?: BillType;
  paymentServiceName?: string;
  paymentAmount: Amount;
  paymentDate: ServerDate;
  referenceNumber: string;
  paymentClient?: PaymentClientType;
}

interface InterbankTransfer {
  destinationIbanNumber: string;
  destinationBank?: {code: string};
  sourceIbanNumber: string;
  amount: Amount;
  currency: string;
  referenceNumber: string;
  /** The payment id. */
  factorNumber?: string;
  description?: string;
}

export type RtgsStatus =
  | 'SABT_SHODE'
  | 'TAEED_SHOBE_SHODE'
  | 'ADAM_TAEED_SHOBE'
  | 'HAZF_SHODE'
  | 'TAEED_SHOBE_SATNA'
  | 'ADAM_TAEED_SHOBE_SATNA'
  | 'ERSAL_SHODE'
  | 'TASFIYEH_SHODE'
  | 'TASFIYEH_NASHODE';

export interface RtgsReportItem extends InterbankTransfer {
  /** The receiver's. */
  firstName?: string;
  lastName?: string;
  date: ServerDate;
  status?: RtgsStatus;
}

export type AchState =
  | 'READY_FOR_PROCESS'
  | 'SUSPENDED'
  | 'CANCELED'
  | 'PROCESS_FAIL'
  | 'READY_TO_TRANSFER'
  | 'TRANSFERRED'
  | 'SETTLED'
  | 'NOT_SETTLED'
  | 'REJECTED';

export interface AchReportItem extends InterbankTransfer {
  destinationIbanOwnerName?: string;
  issueDate: ServerDate;
  state?: AchState;
  /** The customer may call it off when one of the two is true. */
  cancelable?: boolean;
  changeable?: boolean;
}

/** A standing transfer. */
export interface ContinuousTransferItem {
  /** If it is missing, no details of the transfer can be loaded. */
  serial?: string;
  sourceDepositNumber: string;
  registerDate: ServerDate;
  startDate: ServerDate;
  endDate: ServerDate;
  status?: 'FINISHED' | 'ACTIVE';
  /** How often it was carried out. */
  transactionCount?: number;
}

/** One time that a standing transfer was carried out. */
export interface ContinuousExecutionItem {
  sourceDepositNumber: string;
  destinationDepositNumber: string;
  transactionDate: ServerDate;
  /** When the money moved. */
  transferredDate?: ServerDate;
  documentNumber?: string;
  requestedAmount: Amount;
  transferredAmount: Amount;
  currency: string;
  status?: 'FINISHED' | 'ACTIVE' | 'CANCELED' | 'UNSUCCESSFUL';
  /** Shown as its reference number. */
  transactionCount: number | string;
  payId?: string;
}

/** What a standing transfer brought to one of the customer's deposits. */
export interface ContinuousDestinationItem {
  destinationDeposit: string;
  sourceDeposit: string;
  sourceDepositOwnerName?: string;
  docNumber?: string;
  requestedAmount: Amount;
  transferredAmount: Amount;
  currency: string;
  transactionDate: ServerDate;
}

export interface InstitutionPaymentItem {
  amount: Amount;
  currency: string;
  transactionDate: ServerDate;
  referenceNumber: string;
  paymentId?: string;
  description?: string;
}
