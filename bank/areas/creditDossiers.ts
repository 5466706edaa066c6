/*
 * Shows a customer's credit lines with their bills and transactions, and takes payments towards
 * the debt. Reading routes start from the dossiers on the logged-in customer, filter, and then cut
 * out a page. Paying takes two calls: the preview remembers a name built from the amount, and the
 * payment is carried out under the name built the same way. Both must therefore arrive at the same
 * number of units. The debt goes down only after the purchase has gone through.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {
  BillClearingStatus,
  BillCycleStatus,
  ProcessingCode,
} from '../../src/server/services/creditBills';
import type {CreditDossierStatus} from '../../src/server/services/creditDossiers';
import type {CreditDossier, Customer} from '../Customer';
import {isBetween} from '../isBetween';
import {toUnits} from '../money';
import {billsOf, debtOf, lastPayment, payOff} from '../purchases/creditBills';
import {describeDemandsOn, fromDeposit, inRials, previewName, purchase} from '../purchases/purchases';
import {Refusal, route, wordOf, type Call} from '../route';
import {join, spoken, words} from '../words';

const text = z.string();
/**
 * Amounts may arrive as text or as a number; toUnits turns either into units.
 */
const amount = z.union([text, z.number()]);
/**
 * Spread into the list requests. Without an offset the page starts at the first entry.
 */
const page = {
  offset: z.int().nonnegative().default(0),
  length: z.int().positive(),
  showTotalCount: z.boolean().optional(),
};
/** One end of a period or of a range of amounts. */
const end = text.optional();

const title = words('پرداخت بدهی اعتبار', 'Credit line payment');

/**
 * Customers without credit lines have no such field, so the callers get an empty list to search.
 */
const dossiersOf = ({creditDossiers = []}: Customer): CreditDossier[] => creditDossiers;

/**
 * Searches the caller's own dossiers alone, so somebody else's number is refused just like one
 * that doesn't exist.
 */
const findOwn = (call: Call<unknown>, wanted: string): CreditDossier => {
  const dossier = dossiersOf(call.customer).find(({number}) => number === wanted);
  if (!dossier) throw new Refusal('entity_not_found_error');
  return dossier;
};

/**
 * The preview and the payment both take their name from here. If they built it separately, a
 * payment might not match its preview.
 */
const nameOf = (call: Call<unknown>, units: number): string => previewName(call, 'credit', units);

const payment = z.strictObject({
  ...fromDeposit,
  depositNumber: text.optional(),
  dossierNumber: text,
  payAmount: amount.optional(),
  payFullSettlement: z.boolean(),
  payFromAutomaticDeposit: z.boolean(),
});

/**
 * Works out the amount first, since the preview's name depends on it, and leaves the checks and
 * the purchase to the callback given to carryOut.
 */
const pay = (call: Call<z.output<typeof payment>>): Promise<void> => {
  const {bank, fields} = call;
  const {payAmount = '', payFullSettlement, payFromAutomaticDeposit, constraints} = fields;
  const dossier = findOwn(call, fields.dossierNumber);
  const owed = debtOf(dossier);
  // A full settlement pays the whole debt. Once that is 0, the last payment stands in, so that a
  // repeated request gets the name of the first: with 500000 owed and paid, the repeat again asks
  // for 500000 and not for 0.
  const units = payFullSettlement ? owed || lastPayment(dossier) : toUnits(payAmount, 'IRR');
  return bank.previews.carryOut(nameOf(call, units), undefined, fields, async () => {
    // The debt was read before carryOut. With 500000 owed, 500000 passes and 500001 is refused.
    // When nothing is owed, the last payment's amount is refused here too if the callback runs.
    if (units > owed) throw new Refusal('AmountConstrainViolationException');
    // The automatic deposit is the one stored on the dossier; a depositNumber in the request is
    // then ignored.
    const depositNumber = payFromAutomaticDeposit
      ? dossier.automaticPaymentDepositNumber
      : fields.depositNumber;
    // Reached when the dossier has no automatic deposit, or when the request asks for another one
    // without naming it.
    if (!depositNumber) throw new Refusal('deposit_number_error', {reason: 'source'});
    // The money goes to the bank's own account for rials lent, and the dossier's number goes along
    // as the destination.
    const order = {
      service: 'CREDIT_BILL',
      destination: dossier.number,
      to: bank.ledger.own.lent.IRR,
      units,
      text: {title, description: join(dossier.number)},
      purpose: {type: 'DEPOSIT_CREDIT_BILL_PAYMENT', destination: dossier.number, amount: units},
    };
    // The purchase is awaited before payOff is called, so a purchase that fails leaves the debt as
    // it was.
    payOff(dossier, await purchase(call, order, {depositNumber, constraints}));
  });
};

export const creditDossierRoutes = [
  route(
    'customer',
    'post',
    'card/credit/dossierList',
    z.strictObject({...page, status: wordOf<CreditDossierStatus>().optional()}),
    (call): AnswerOf<'creditDossierList'> => {
      const {offset, length, status} = call.fields;
      const {customer} = call;
      // Without a status all dossiers pass.
      const found = dossiersOf(customer).filter(dossier => !status || dossier.status === status);
      // Offset 20 and length 10 give entries 20 to 29, counted from 0. The total counts everything
      // that matched, not just the page. The available fund is worked out anew each time: a total
      // of 10000000 with 3000000 owed leaves 7000000.
      return {
        dossiers: found.slice(offset, offset + length).map(dossier => ({
          dossierNumber: dossier.number,
          status: dossier.status,
          currency: 'IRR',
          totalFund: dossier.totalFund,
          availableFund: dossier.totalFund - debtOf(dossier),
          defaultCard: {pan: dossier.pan},
          openDate: dossier.opened.getTime(),
          expireDate: dossier.expires.getTime(),
          automaticPaymentDepositNumber: dossier.automaticPaymentDepositNumber,
          cycleLength: dossier.cycleLength,
          customer: {
            firstName: spoken(customer.firstName, call.request),
            lastName: spoken(customer.lastName, call.request),
          },
        })),
        totalRecordCount: found.length,
      };
    },
  ),
  route(
    'customer',
    'get',
    'card/credit/debit',
    z.strictObject({dossierNumber: text}),
    (call): AnswerOf<'getDebitDossier'> => inRials(debtOf(findOwn(call, call.fields.dossierNumber))),
  ),
  route(
    'customer',
    'post',
    'card/credit/payBill/preview',
    z.strictObject({amount, currency: z.literal('IRR')}),
    (call): AnswerOf<'creditDossierPayBillPreview'> => {
      // Converted as in the payment, so that the same amount gives the same name whether it comes
      // as text or as a number.
      const units = toUnits(call.fields.amount, 'IRR');
      // Has to happen before the payment, which looks for this name.
      call.bank.previews.remember(nameOf(call, units));
      return describeDemandsOn(call, units);
    },
  ),
  route('customer', 'post', 'card/credit/payBill/do', payment, pay),
  route(
    'customer',
    'post',
    'card/credit/billList',
    z.strictObject({
      ...page,
      dossierNumber: text,
      fromStartCycleDate: end,
      toStartCycleDate: end,
      fromEndCycleDate: end,
      toEndCycleDate: end,
      cycleStatus: wordOf<BillCycleStatus>().optional(),
      clearingStatus: wordOf<BillClearingStatus>().optional(),
    }),
    (call): AnswerOf<'creditDossierBillList'> => {
      const {offset, length, cycleStatus, clearingStatus, ...wanted} = call.fields;
      // The conditions add up: a bill must meet all of them. A status that isn't sent excludes
      // nothing, and the two cycle dates are each held against their own period.
      const found = billsOf(findOwn(call, wanted.dossierNumber)).filter(
        bill =>
          (!cycleStatus || bill.cycleStatus === cycleStatus) &&
          (!clearingStatus || bill.clearingStatus === clearingStatus) &&
          isBetween(bill.startCycleDate, wanted.fromStartCycleDate, wanted.toStartCycleDate) &&
          isBetween(bill.endCycleDate, wanted.fromEndCycleDate, wanted.toEndCycleDate),
      );
      // Setting the transactions to undefined drops them from the JSON answer; billTransactionList
      // gives them bill by bill.
      return {
        bills: found.slice(offset, offset + length).map(bill => ({...bill, transactions: undefined})),
        totalRecordCount: found.length,
      };
    },
  ),
  route(
    'customer',
    'post',
    'card/credit/billTransactionList',
    z.strictObject({
      ...page,
      cif: text.optional(),
      billId: z.union([text, z.number()]),
      fromDate: end,
      toDate: end,
      fromAmount: end,
      toAmount: end,
      processingCodes: z.array(wordOf<ProcessingCode>()).optional(),
    }),
    (call): AnswerOf<'billTransactionList'> => {
      const {offset, length, billId, processingCodes, ...wanted} = call.fields;
      // The request names no dossier, so the bills of all the customer's dossiers are searched.
      // The id may come as a number, hence String: 17 finds '17'.
      const bill = dossiersOf(call.customer)
        .flatMap(billsOf)
        .find(other => other.billId === String(billId));
      if (!bill) throw new Refusal('entity_not_found_error');
      // An empty list of codes means the same as none. Amounts are compared without their sign, so
      // units of -250000 lie between 200000 and 300000.
      const found = bill.transactions.filter(
        ({date, units, processingCode}) =>
          (!processingCodes?.length || processingCodes.includes(processingCode)) &&
          isBetween(date, wanted.fromDate, wanted.toDate) &&
          isBetween(Math.abs(units), wanted.fromAmount, wanted.toAmount),
      );
      // The sign is dropped from the amount here as well. The trace number is the end of the
      // reference: '9912345678' gives '345678'.
      return {
        transactions: found.slice(offset, offset + length).map(({units, reference, ...transaction}) => ({
          ...transaction,
          amount: Math.abs(units),
          currency: 'IRR',
          referenceNumber: reference,
          traceNumber: reference.slice(-6),
        })),
        totalRecord: found.length,
      };
    },
  ),
];
