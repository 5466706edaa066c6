import type {CardlessCashReportItem} from '../../server/services/cardlessCash';
import {asSent, code, filled, listOf, number, record, text, withDefault} from '../../util/readers';

const time = withDefault(number, Number.NaN);
const words = withDefault(text, '');

const orders = listOf(
  // Without its reference number an order can't be cancelled.
  record<CardlessCashReportItem>(
    {
      referenceId: filled,
      status: code(),
      title: words,
      amount: withDefault(asSent(number), ''),
      currency: words,
      depositNumber: words,
      receiverMobileNumber: words,
      registrationDate: time,
      expirationDate: time,
    },
    {withdrawalAmount: number},
  ),
);

/** The answer of the bank, without what is no order. */
export const readOrders = (infos: unknown): CardlessCashReportItem[] => orders(infos) ?? [];
