/*
 * Defines the requests for cash that is taken from a machine without a card: ordering it, listing
 * the orders, cancelling one and sending its message again. The answer to an order and the entries
 * of the report share the same basic fields. The `referenceId` among them is what cancelling and
 * resending take as their only input.
 */
import {change, changeWithResult, safeToRepeat, readByPost} from '../operation';
import type {Amount} from '../values';

interface CardlessCashOrder {
  title: string;
  amount: Amount;
  currency: string;
  depositNumber: string;
  referenceId: string;
  /** All zeros when the customer takes the cash themself. */
  receiverMobileNumber: string;
  /** In milliseconds since 1970. */
  expirationDate: number;
}

/**
 * The entries of the report have no `password` in their type, so a screen that shows it needs this
 * answer.
 */
export interface CardlessCashInfo extends CardlessCashOrder {
  /** What the cash machine asks for. */
  password: string;
  traceNumber: string;
}

interface CardlessCashRequest {
  title: string;
  depositNumber: string;
  amount: Amount;
  /** The customer takes the cash themself. */
  requestForOwner: boolean;
  /**
   * Sent only if `requestForOwner` is false; otherwise ten zeros replace it, even when it is set.
   */
  mobileNumber?: string;
}

/** Orders cash that is taken from a machine without a card. */
export const registerCardlessCash = changeWithResult<CardlessCashRequest, CardlessCashInfo>(
  'cardlessCash/registerCardlessCash',
  ({title, depositNumber, amount, requestForOwner, mobileNumber}) => ({
    title,
    depositNumber,
    amount,
    requestForOwner,
    receiverMobileNumber: requestForOwner ? '0000000000' : mobileNumber,
  }),
  {byQuery: true},
);

export type CardlessCashStatus = 'REGISTERED' | 'SUCCESSFUL' | 'CANCELED' | 'EXPIRED' | 'REVERSED';

export interface CardlessCashReportItem extends CardlessCashOrder {
  status?: CardlessCashStatus;
  /** In milliseconds since 1970. */
  registrationDate: number;
  withdrawalAmount?: number;
}

interface CardlessCashFilter {
  depositNumber?: string;
  title?: string;
  status?: CardlessCashStatus;
  receiverMobileNumber?: string;
  fromAmount?: string;
  toAmount?: string;
  fromDate: number;
  toDate: number;
  /**
   * The filter has no offset: with a length of 20, further entries need a larger length or other
   * dates.
   */
  length: number;
}

/**
 * The fields are copied one by one, so a new one in the filter must be added here too. `infos` may
 * be missing from the answer.
 */
export const getCardlessCashReport = readByPost<CardlessCashFilter, {infos?: CardlessCashReportItem[]}>(
  'cardlessCash/getCardlessCashReport',
  filter => ({
    depositNumber: filter.depositNumber,
    title: filter.title,
    status: filter.status,
    receiverMobileNumber: filter.receiverMobileNumber,
    fromAmount: filter.fromAmount,
    toAmount: filter.toAmount,
    fromDate: filter.fromDate,
    toDate: filter.toDate,
    length: filter.length,
    descending: true,
  }),
);

export const cancelCardlessCash = change<string>(
  'cardlessCash/cancelCardlessCash',
  referenceId => ({
    referenceId,
  }),
  {byQuery: true},
);

/** Sends the order's SMS message again. */
export const resendCardlessCashMessage = safeToRepeat<string>(
  'cardlessCash/resendCardlessCashMessage',
  referenceId => ({referenceId}),
  {byQuery: true},
);
