/*
 * Previews and pays bills, which are told apart by a bill number and a payment number. Both pay
 * routes hand their fields to one function: it reads the amounts, finds one payer for their sum
 * and then pays bill by bill. The preview reads the same numbers without moving money. No bill
 * carries a paid flag; that is worked out from the bank's payment records, so recording and
 * looking up have to name a bill in the same way.
 */
import {z} from 'zod';
import type {
  BillInquiryResult,
  BillPaymentResult,
  BillPaymentResults,
  BillType,
} from '../../src/server/services/bills';
import type {PreviewConstraints} from '../../src/server/services/secondFactors';
import type {Bank} from '../Bank';
import {billTitles} from '../data/billTitles';
import {readBill} from '../purchases/billNumbers';
import {
  byCard,
  describeDemandsOn,
  findPayer,
  fromDeposit,
  inRials,
  type Purchase,
} from '../purchases/purchases';
import {Refusal, route, type Call} from '../route';
import {spoken, words} from '../words';

const SERVICE = 'BILL';
const title = words('پرداخت قبض', 'Bill payment');

interface Bill {
  billId: string;
  payId: string;
}

/**
 * At least one digit and nothing else, so that Number() in nameOf cannot yield NaN.
 */
const digits = z.string().regex(/^\d+$/);
const bills = {
  billsInfo: z.array(z.strictObject({billId: digits, payId: digits})).min(1),
  email: z.string().optional(),
  mobileNumber: z.string().optional(),
};

/**
 * Number() drops leading zeros, so 0012 with 0340 and 12 with 340 both become "12/340" and count
 * as one bill.
 */
const nameOf = ({billId, payId}: Bill): string => `${Number(billId)}/${Number(payId)}`;

/**
 * A payment in a state other than DONE leaves the bill payable.
 */
const isPaid = ({payments}: Bank, bill: Bill): boolean =>
  payments.all.some(
    ({service, destination, state}) =>
      service === SERVICE && destination === nameOf(bill) && state === 'DONE',
  );

const toPurchase = (
  call: Call<unknown>,
  bill: Bill,
  units: number,
  type: BillType,
): Omit<Purchase, 'purpose'> => ({
  service: SERVICE,
  destination: nameOf(bill),
  to: call.bank.ledger.own.outside.IRR,
  units,
  text: {title, description: billTitles[type], payId: bill.payId},
});

/** Each bill has its own outcome. */
const pay = async (
  call: Call<{billsInfo: Bill[]; email?: string; mobileNumber?: string}>,
  means: Parameters<typeof findPayer>[2],
): Promise<BillPaymentResults> => {
  const {bank, fields} = call;
  // The whole list is read before a payer is sought, so an error thrown for one bill here ends the
  // request before any is paid.
  const known = fields.billsInfo.map(bill => ({bill, ...readBill(bill.billId, bill.payId)}));
  // The cast holds because the schema demands at least one bill.
  const [{bill: first, type: firstType}] = known as [(typeof known)[number]];
  const total = known.reduce((sum, {amount}) => sum + amount, 0);
  const purpose = {type: 'DEPOSIT_BATCH_BILL_PAYMENT', amount: total};
  // The payer is settled once, for the sum: bills of 100,000 and 250,000 ask for 350,000. The
  // first bill lends its destination and description to that purchase.
  const payer = await findPayer(call, {...toPurchase(call, first, total, firstType), purpose}, means);
  const billsPaymentInfo = known.map(({bill, type, amount}): BillPaymentResult => {
    const result = {...bill, type, ...inRials(amount), payDate: Date.now()};
    try {
      // Looked up at the bill's own turn, so a payment recorded as DONE earlier in this loop
      // already counts against a repeated bill.
      if (isPaid(bank, bill)) throw new Refusal('isPaidBill');
      const {reference} = bank.payments.pay({...toPurchase(call, bill, amount, type), ...payer});
      return {...result, success: true, referenceNumber: reference};
    } catch (refusal) {
      // A refusal becomes this bill's failed result and the loop goes on; other errors are passed
      // on and end the request.
      if (!(refusal instanceof Refusal)) throw refusal;
      return {...result, success: false, problem: refusal.key};
    }
  });
  const {email, mobileNumber} = fields;
  for (const to of [email, mobileNumber])
    if (to) bank.sentMessages.push({to, text: spoken(title, call.request)});
  return {billsPaymentInfo, currency: 'IRR', payDate: Date.now()};
};

const total = z.coerce.number<string>().int().nonnegative();

export const billRoutes = [
  route(
    'session',
    'get',
    'payments/bill/preview',
    z.strictObject({billId: digits, payId: digits, totalAmount: total}),
    (call): BillInquiryResult => {
      // What remains after taking out totalAmount is the bill itself. The demands are described
      // for both together: a totalAmount of 300,000 and a bill of 50,000 give those for 350,000.
      const {totalAmount, ...bill} = call.fields;
      const {type, amount} = readBill(bill.billId, bill.payId);
      return {
        title: spoken(billTitles[type], call.request),
        type,
        ...inRials(amount),
        isPaid: isPaid(call.bank, bill),
        ...describeDemandsOn(call, totalAmount + amount),
      };
    },
  ),
  route(
    'customer',
    'get',
    'payments/bill/constraints',
    z.strictObject({totalAmount: total}),
    (call): PreviewConstraints => describeDemandsOn(call, call.fields.totalAmount),
  ),
  route('session', 'post', 'payments/bill/card/pay', z.strictObject({...bills, ...byCard}), call =>
    pay(call, call.fields),
  ),
  route(
    'customer',
    'post',
    'payments/bill/deposit/pay',
    z.strictObject({...bills, ...fromDeposit, otpChallengeValues: z.unknown().optional()}),
    call => pay(call, call.fields),
  ),
];
