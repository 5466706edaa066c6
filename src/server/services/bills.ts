import {changeByCard, changeWithResult, readByGet, type Operation} from '../operation';
import {exactAmount} from '../exactAmount';
import type {Amount} from '../values';
import type {CardSecrets} from './cards';
import type {ConstraintsValues, PreviewConstraints} from './secondFactors';

/** A further kind needs its texts, too: `bill.types` and `receipt.destinations.paramsValue`. */
export type BillType =
  | 'UNKNOWN'
  | 'WATER'
  | 'ELECTRICITY'
  | 'GAS'
  | 'IMMOBILE_PHONE'
  | 'MOBILE_PHONE'
  | 'MUNICIPALITY_DUE'
  | 'TAX'
  | 'POLICE'
  | 'CUSTOM'
  | 'MUNICIPALITY_7';

/** What the bank knows of one bill, and what it demands to pay the whole list. */
export interface BillInquiryResult extends PreviewConstraints {
  title: string;
  amount: number;
  type: BillType;
  currency: string;
  isPaid: boolean;
}

interface BillIds {
  billId: number | string;
  payId: number | string;
}

/** `totalAmount` is the sum of the unpaid bills that are in the list already. */
export const billPreview = readByGet<BillIds & {totalAmount: number}, BillInquiryResult>(
  'payments/bill/preview',
  ['billId', 'payId', 'totalAmount'],
);

/** What the bank demands to pay a list of bills, by its total amount. */
export const getBillConstraints = readByGet<Amount, PreviewConstraints>(
  'payments/bill/constraints',
  totalAmount => ({totalAmount: Math.trunc(exactAmount(totalAmount))}),
);

interface BillList {
  billList: BillIds[];
  /** Where the receipt goes. */
  email?: string;
  phone?: string;
}

interface CardBillPayment extends BillList {
  paymentSource: 'CARD';
  /** `cif` is set for one of the customer's own cards; it isn't sent. */
  card: Omit<CardSecrets, 'expirationDate'> & {expDate?: string; cif?: string};
}

interface DepositBillPayment extends BillList, Pick<PreviewConstraints, 'otpChallengeValues'> {
  paymentSource: 'DEPOSIT';
  depositNumber: string;
  constraints?: ConstraintsValues;
}

export type BillPaymentRequest = CardBillPayment | DepositBillPayment;

/** The outcome of one bill, as far as the bank tells it. */
export interface BillPaymentResult {
  billId: BillIds['billId'];
  payId?: BillIds['payId'];
  success?: boolean;
  amount?: number;
  type?: BillType;
  currency?: string;
  /** Only for a bill that was paid. */
  referenceNumber?: string;
  /** The error key of a bill that wasn't paid. */
  problem?: string;
  /** In milliseconds since 1970, as in the whole answer. */
  payDate?: number;
}

export interface BillPaymentResults {
  billsPaymentInfo: BillPaymentResult[];
  currency: string;
  payDate: number;
}

const toBillsInfo = (billList: BillIds[]) =>
  billList.map(({payId, billId}) => ({payId: String(payId), billId: String(billId)}));

const payBillsByCard = changeByCard<CardBillPayment, BillPaymentResults>(
  'payments/bill/card/pay',
  ({email, phone, card, billList}) => ({
    email,
    mobileNumber: phone,
    pan: card.pan,
    pin: card.pin,
    cvv2: card.cvv2,
    expirationDate: card.expDate ?? null,
    billsInfo: toBillsInfo(billList),
  }),
);

const payBillsByDeposit = changeWithResult<DepositBillPayment, BillPaymentResults>(
  'payments/bill/deposit/pay',
  ({email, phone, depositNumber, billList, constraints, otpChallengeValues}) => ({
    email,
    mobileNumber: phone,
    depositNumber,
    billsInfo: toBillsInfo(billList),
    constraints,
    otpChallengeValues,
  }),
);

export const batchBillPayment: Operation<BillPaymentRequest, BillPaymentResults> = request =>
  request.paymentSource === 'CARD' ? payBillsByCard(request) : payBillsByDeposit(request);
