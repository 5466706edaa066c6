import type {BillInquiryResult, BillPaymentResult, BillType} from '../../../server/services/bills';
import {
  code,
  currency,
  flag,
  listOf,
  notZero,
  number,
  record,
  reference,
  text,
  withDefault,
} from '../../../util/readers';

/** What the list shows of a bill; what the bank demands is asked for when the list is paid. */
export type KnownBill = Omit<BillInquiryResult, 'amount' | 'constraints' | 'otpChallengeValues'> & {
  amount?: number;
};

const readBill = record<KnownBill>(
  {
    title: withDefault(text, ''),
    type: withDefault(code<BillType>(), 'UNKNOWN'),
    currency,
    isPaid: withDefault(flag, false),
  },
  {amount: number},
);

/** Without its amount a bill can't be paid: the bank knows it only if it was paid before. */
export const readInquiry = (answer: unknown): KnownBill | undefined => {
  const bill = readBill(answer);
  return bill?.isPaid || bill?.amount !== undefined ? bill : undefined;
};

const readOutcome = record<BillPaymentResult>(
  {billId: text},
  {
    payId: text,
    success: flag,
    amount: notZero(number),
    type: code(),
    currency: text,
    referenceNumber: reference,
    problem: text,
    payDate: notZero(number),
  },
);

export const readOutcomes = record<{
  billsPaymentInfo: BillPaymentResult[];
  payDate?: number;
  currency?: string;
}>({billsPaymentInfo: listOf(readOutcome)}, {payDate: notZero(number), currency: text});
