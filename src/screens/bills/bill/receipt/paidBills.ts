import type {PaidFrom} from '../../../../domain/payment/paidFrom';
import type {SeenIn} from '../../../../i18n/keys';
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
  /** The list that shows an earlier attempt with an unknown outcome, which may have paid some of them. */
  earlier?: SeenIn;
}

/** It was paid before this payment. */
export const isPaidBefore = ({problem}: BillPaymentResult): boolean => problem === 'isPaidBill';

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

/** Where the bank tells bills of one id apart by nothing, it isn't known which is which, unless all have ended alike. */
const findOrdered = (
  result: BillPaymentResult,
  {batchBillPaymentResultDTOs, requestBills}: PaidBills,
): PayableBill | undefined => {
  const bills = requestBills.filter(isAbout(result));
  if (bills.length < 2) return bills[0];
  const alike = batchBillPaymentResultDTOs.filter(
    ({billId, payId, amount, success}) =>
      billId === result.billId && success === result.success && payId === undefined && amount === undefined,
  );
  return alike.length === bills.length ? bills[alike.indexOf(result)] : undefined;
};

/**
 * The outcome of each bill; of one that the bank doesn't name, it isn't known. The bank may say little of it, least of
 * one that wasn't paid: the order knows the rest.
 */
export const outcomesOf = (paid: PaidBills): BillPaymentResult[] => {
  const {batchBillPaymentResultDTOs: results, requestBills} = paid;
  const named = results.map((result): BillPaymentResult => {
    const bill = findOrdered(result, paid);
    const ordered = bill ? toOrdered(bill) : {};
    return result.success === false
      ? {...result, ...ordered, referenceNumber: undefined}
      : {...ordered, ...result};
  });
  const unnamed = requestBills.filter(bill => !results.some(result => isAbout(result)(bill)));
  return [...named, ...unnamed.map(toOrdered)];
};
