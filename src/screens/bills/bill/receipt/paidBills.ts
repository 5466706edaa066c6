import type {PaidFrom} from '../../../../domain/payment/paidFrom';
import type {BillPaymentResult} from '../../../../server/services/bills';
import type {PayableBill} from '../BillList';

/** Bills that were sent together to be paid, and what has become of each. */
export interface PaidBills {
  batchBillPaymentResultDTOs: readonly BillPaymentResult[];
  requestBills: readonly PayableBill[];
  /** In milliseconds since 1970. */
  payDate: number;
  currency: string;
  paymentSource: PaidFrom;
}

const isAbout =
  ({billId, payId}: BillPaymentResult) =>
  (bill: PayableBill): boolean =>
    bill.billId === Number(billId) && (payId === undefined || bill.payId === Number(payId));

const toOrdered = ({billId, payId, amount, type, currency}: PayableBill) => ({
  billId,
  payId,
  amount,
  type,
  currency,
});

/**
 * The outcome of each bill; of one that the bank doesn't name, it isn't known. The bank may say little of it, least of
 * one that wasn't paid: the order knows the rest.
 */
export const outcomesOf = ({
  batchBillPaymentResultDTOs: results,
  requestBills,
}: PaidBills): BillPaymentResult[] => {
  const named = results.map((result): BillPaymentResult => {
    const [bill, ...others] = requestBills.filter(isAbout(result));
    const ordered = bill && others.length === 0 ? toOrdered(bill) : {};
    return result.success === false
      ? {...result, ...ordered, referenceNumber: undefined}
      : {...ordered, ...result};
  });
  const unnamed = requestBills.filter(bill => !results.some(result => isAbout(result)(bill)));
  return [...named, ...unnamed.map(toOrdered)];
};
