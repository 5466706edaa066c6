import type {PaymentInfo} from '../../../../domain/payment/PaymentInfo';
import type {BillPaymentResult} from '../../../../server/services/bills';
import {isRecord} from '../../../../util/readers';
import type {PayableBill} from '../BillList';

/** Bills that were sent together to be paid, and what has become of each. */
export interface PaidBills {
  batchBillPaymentResultDTOs: readonly BillPaymentResult[];
  requestBills: readonly PayableBill[];
  /** In milliseconds since 1970. */
  payDate: number;
  currency: string;
  /** A card or a deposit, and its number. */
  paymentSource: {type: PaymentInfo['paymentSource']; value: string};
}

/** The outcome of each bill. Of one that wasn't paid the bank may say little: the rest is known from the order. */
export const outcomesOf = ({batchBillPaymentResultDTOs, requestBills}: PaidBills): BillPaymentResult[] =>
  batchBillPaymentResultDTOs.filter(isRecord).map(result => {
    const bill = requestBills.find(
      ({billId, payId}) => billId === Number(result.billId) && payId === Number(result.payId),
    );
    if (result.success || !bill) return result;
    const {amount, type, currency} = bill;
    return {...result, amount, type, currency, referenceNumber: undefined};
  });
