import {changeByCard, changeWithResult, readByGet, type Operation} from '../operation';
import type {Amount, ServerDate} from '../values';
import type {ConstraintsValues, PreviewConstraints} from './secondFactors';

/** A mobile operator and the charges that it offers. */
export interface TopUpOperator {
  operator?: 'irancell' | 'mci' | 'rightel';
  title: string;
  /** What its numbers begin with, for example "0912". */
  prefixes: string[];
  charges: number[];
}

export const getTopUpList = readByGet<void, {chargeList: TopUpOperator[]; currency: string}>(
  'payments/topup/list',
);

interface TopUp {
  amount: Amount;
  /** What the customer pays for the amount. */
  appliedAmount: Amount;
  currency: string;
  /** Its list names an operator otherwise than its other answers do. */
  operator: {id?: 'MTN' | 'MCI' | 'RIGHTEL' | TopUpOperator['operator']; title: string};
}

export interface TopUpPreview extends TopUp, PreviewConstraints {
  mobileNumber: string;
}

export const topUpPreview = readByGet<{mobileNumber: string; amount: Amount}, TopUpPreview>(
  'payments/topup/preview',
  ['mobileNumber', 'amount'],
);

interface CardTopUpPayment {
  paymentSource: 'CARD';
  PAN: string;
  PIN: string;
  CVV2?: string;
  expDate?: string;
  phoneNumber: string;
  amount: Amount;
}

interface DepositTopUpPayment {
  paymentSource: 'DEPOSIT';
  depositNumber: string;
  phoneNumber: string;
  amount: Amount;
  constraints?: ConstraintsValues;
}

export interface TopUpReceiptInfo extends TopUp {
  payDate?: ServerDate;
  referenceNumber?: string;
}

const topUpByCard = changeByCard<CardTopUpPayment, Partial<TopUpReceiptInfo>>(
  'payments/topup/card/pay',
  payment => ({
    pan: payment.PAN,
    pin: payment.PIN,
    cvv2: payment.CVV2,
    expirationDate: payment.expDate ?? null,
    mobileNumber: payment.phoneNumber,
    amount: payment.amount,
  }),
);

const topUpByDeposit = changeWithResult<DepositTopUpPayment, Partial<TopUpReceiptInfo>>(
  'payments/topup/deposit/pay',
  payment => ({
    depositNumber: payment.depositNumber,
    mobileNumber: payment.phoneNumber,
    amount: payment.amount,
    constraints: payment.constraints,
  }),
);

export const topUpPayment: Operation<
  CardTopUpPayment | DepositTopUpPayment,
  Partial<TopUpReceiptInfo>
> = payment => (payment.paymentSource === 'CARD' ? topUpByCard(payment) : topUpByDeposit(payment));
