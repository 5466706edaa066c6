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

/** The outcome of each bill. The bank may say little of it, least of one that wasn't paid: the order knows the rest. */
export const outcomesOf = ({batchBillPaymentResultDTOs, requestBills}: PaidBills): BillPaymentResult[] =>
  batchBillPaymentResultDTOs.map(result => {
    const {amount, type, currency} =
      requestBills.find(
        ({billId, payId}) => billId === Number(result.billId) && payId === Number(result.payId),
      ) ?? result;
    const ordered = {amount, type, currency};
    return result.success ? {...ordered, ...result} : {...result, ...ordered, referenceNumber: undefined};
  });
