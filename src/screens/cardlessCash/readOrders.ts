/*
 * Turns the bank's answers about cash orders into typed records. The answer to a new order is read
 * strictly, while list entries get stand-by values so that a gap doesn't remove an order from the
 * list.
 */
import type {CardlessCashInfo, CardlessCashReportItem} from '../../server/services/cardlessCash';
import {
  asSent,
  code,
  currency,
  listOf,
  notZero,
  number,
  record,
  reference,
  text,
  withDefault,
} from '../../util/readers';

/**
 * With NaN as a date, both comparisons in `timeLeft` are false, so an order with an unknown end
 * counts as having its full time left.
 */
const time = withDefault(number, Number.NaN);
const words = withDefault(text, '');

/** What only the bank knows of an order. */
type BankFacts = Pick<
  CardlessCashInfo,
  'password' | 'traceNumber' | 'referenceId' | 'currency' | 'expirationDate'
>;

/** Without both numbers no cash machine pays. What the customer has ordered may be missing. */
export const readOrdered = record<BankFacts & Partial<CardlessCashInfo>>(
  {
    password: text,
    traceNumber: text,
    referenceId: withDefault(reference, ''),
    currency,
    expirationDate: withDefault(notZero(number), Number.NaN),
  },
  {title: text, amount: notZero(asSent(number)), depositNumber: text, receiverMobileNumber: text},
);

export const readOrders = listOf(
  record<CardlessCashReportItem>(
    {
      title: words,
      amount: withDefault(asSent(number), ''),
      currency,
      depositNumber: words,
      receiverMobileNumber: words,
      expirationDate: time,
      referenceId: withDefault(reference, ''),
      registrationDate: time,
    },
    {status: code(), withdrawalAmount: number},
  ),
);
