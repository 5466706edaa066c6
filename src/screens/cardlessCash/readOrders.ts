import type {CardlessCashInfo, CardlessCashReportItem} from '../../server/services/cardlessCash';
import {asSent, code, listOf, number, record, text, withDefault} from '../../util/readers';

const time = withDefault(number, Number.NaN);
const words = withDefault(text, '');

const facts = {
  title: words,
  amount: withDefault(asSent(number), ''),
  currency: words,
  depositNumber: words,
  receiverMobileNumber: words,
  expirationDate: time,
};

/** Without both numbers no cash machine pays. */
export const readOrdered = record<CardlessCashInfo>(
  {...facts, referenceId: words, password: text, traceNumber: text},
  {},
);

export const readOrders = listOf(
  record<CardlessCashReportItem>(
    {...facts, referenceId: words, registrationDate: time},
    {status: code(), withdrawalAmount: number},
  ),
);
