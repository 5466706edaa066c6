/*
 * Shows a customer their loans and takes payments for loans from a card or a deposit. Listing,
 * details and the automatic payment deposit concern only the customer's own loans, while paying
 * searches the loans of all customers. A payment takes two calls: the preview remembers a name
 * made from loan and amount, and `pay` presents the same name to `bank.previews`. Inside `pay` the
 * loan is checked again, the money is taken, and then the loan is credited.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {
  InstalmentPayStatus,
  LoanCardPaymentResult,
  LoanDetails,
  LoanStatus,
  LoanType,
} from '../../src/server/services/loans';
import type {PreviewConstraints} from '../../src/server/services/secondFactors';
import {depositOf, type Loan} from '../Customer';
import {bankTitle} from '../data/outsiders';
import {toUnits} from '../money';
import {describeLoan, instalmentsOf, mostPayable, payBack, remaining} from '../purchases/instalments';
import {byCard, describeDemandsOn, fromDeposit, inRials, previewName, purchase} from '../purchases/purchases';
import {Refusal, route, wordOf, type Call} from '../route';
import {join, spoken, words} from '../words';

const text = z.string();
const page = {offset: z.int().nonnegative(), length: z.int().positive()};
const wanted = {loanNumber: text, amount: z.union([text, z.number()])};

interface Wanted {
  loanNumber: string;
  amount: string | number;
}

const title = words('پرداخت اقساط', 'Loan payment');

/**
 * Takes the number first and returns the test, so that `findOwn` and `findPayable` can hand it
 * straight to `find`.
 */
const isWanted =
  (loanNumber: string) =>
  ({number}: Loan): boolean =>
    number === loanNumber;

/**
 * Somebody else's loan number is refused just like an unknown one. A customer without loans may
 * have no list at all.
 */
const findOwn = (call: Call<{loanNumber: string}>): Loan => {
  const loan = call.customer.loans?.find(isWanted(call.fields.loanNumber));
  if (!loan) throw new Refusal('invalid_loan_number_error');
  return loan;
};

/** Anybody may pay for anybody's loan. */
const findPayable = ({bank, fields}: Call<Wanted>): {loan: Loan; units: number} => {
  const loan = bank.customers.all.flatMap(({loans = []}) => loans).find(isWanted(fields.loanNumber));
  if (!loan) throw new Refusal('invalid_loan_number_error');
  if (!loan.payable) throw new Refusal('not_payable_loan_error');
  // Only the upper limit is checked here, and it is inclusive: paying exactly `mostPayable` is
  // accepted, one unit more is refused.
  const units = toUnits(fields.amount, 'IRR');
  if (units > mostPayable(loan)) throw new Refusal('AmountConstrainViolationException');
  return {loan, units};
};

/**
 * Preview and payment must arrive at the same name. `Number` sees to it that an amount sent as
 * "5000" in one call and as 5000 in the other still matches.
 */
const nameOf = (call: Call<Wanted>): string =>
  previewName(call, 'loan', call.fields.loanNumber, Number(call.fields.amount));

/**
 * Shared by both means of payment. `means` is whatever `purchase` takes as its third argument;
 * both routes pass their own fields.
 */
const pay = async (
  call: Call<Wanted & {twoPhaseReferenceCode?: string}>,
  means: Parameters<typeof purchase>[2],
) => {
  const {bank, fields} = call;
  return bank.previews.carryOut(nameOf(call), fields.twoPhaseReferenceCode, fields, async () => {
    // The preview made this check too, but the loan may have changed since, for instance through
    // another payment.
    const {loan, units} = findPayable(call);
    const order = {
      service: 'LOAN',
      destination: loan.number,
      to: bank.ledger.own.lent.IRR,
      units,
      text: {title, description: join(loan.number)},
      purpose: {type: 'DEPOSIT_LOAN_PAYMENT', destination: loan.number, amount: units},
    };
    const {date, reference} = await purchase(call, order, means);
    // Must follow the awaited purchase: if that throws, the loan still owes the full amount.
    payBack(loan, units);
    return {...inRials(units), referenceNumber: reference, date};
  });
};

export const loanRoutes = [
  route(
    'customer',
    'post',
    'loan/list',
    z.strictObject({
      ...page,
      statuses: z.array(wordOf<LoanStatus>()).optional(),
      type: wordOf<LoanType>().optional(),
      branchCode: text.optional(),
      currency: text.optional(),
      title: text.optional(),
      loanNumber: text.optional(),
      payable: z.boolean().optional(),
    }),
    (call): AnswerOf<'loanList'> => {
      const {offset, length, statuses, type, loanNumber, payable} = call.fields;
      // An empty list of statuses means all of them, as does none. `payable` is compared with
      // undefined because false is a real wish: it asks for the loans that cannot be paid. The
      // loan number may be a part, so "12" finds "7123".
      const found = (call.customer.loans ?? []).filter(
        loan =>
          (!statuses?.length || statuses.includes(loan.status)) &&
          (!type || type === loan.type) &&
          (!loanNumber || loan.number.includes(loanNumber)) &&
          (payable === undefined || payable === loan.payable),
      );
      // `reminder` is the debt as a negative number: with 500 remaining it is -500. `endDate`
      // comes from the last instalment, and the total counts the matches before the page is cut.
      return {
        contracts: found.slice(offset, offset + length).map(loan => ({
          loanNumber: loan.number,
          type: loan.type,
          status: loan.status,
          currency: 'IRR',
          amount: loan.amount,
          reminder: -remaining(loan),
          payCount: loan.instalments.count,
          beginDate: loan.begins.getTime(),
          endDate: Number(instalmentsOf(loan).at(-1)?.payDate),
          payable: loan.payable,
          hasDetail: loan.hasDetail,
          branch: {code: '104'},
        })),
        totalRecordCount: found.length,
      };
    },
  ),
  route(
    'customer',
    'post',
    'loan/details',
    z.strictObject({
      ...page,
      loanNumber: text,
      CBLoanNumber: text.optional(),
      payStatus: wordOf<InstalmentPayStatus>().optional(),
    }),
    (call): LoanDetails => {
      const {offset, length, payStatus} = call.fields;
      const loan = findOwn(call);
      // A loan can stand in the list without having details; `hasDetail` there tells the app
      // beforehand.
      if (!loan.hasDetail) throw new Refusal('loan_has_no_detail_error');
      // Filtered before paging, so `offset` and `totalRecordCount` refer to the instalments of the
      // wished status only.
      const rows = instalmentsOf(loan).filter(({status}) => !payStatus || status === payStatus);
      return {
        ...describeLoan(loan),
        rows: rows.slice(offset, offset + length),
        totalRecordCount: rows.length,
      };
    },
  ),
  route(
    'customer',
    'post',
    'loan/card/preview',
    z.strictObject(wanted),
    (call): AnswerOf<'loanCardPreview'> => {
      // Called for its refusals alone: an unknown loan, one that is not payable or too high an
      // amount stops here, before anything is remembered.
      findPayable(call);
      // The app has to send this code back, as the schema of `loan/card/pay` requires it.
      return {
        twoPhaseReferenceCode: call.bank.previews.remember(nameOf(call)),
        bankName: spoken(bankTitle(call.bank.build), call.request),
      };
    },
  ),
  route('customer', 'post', 'loan/deposit/preview', z.strictObject(wanted), (call): PreviewConstraints => {
    const {units} = findPayable(call);
    // Remembered as for a card, but the code is not handed out: the answer tells which proofs the
    // customer must give for this amount.
    call.bank.previews.remember(nameOf(call));
    return describeDemandsOn(call, units);
  }),
  route(
    'customer',
    'post',
    'loan/card/pay',
    z.strictObject({...wanted, ...byCard, twoPhaseReferenceCode: text, payId: text.optional()}),
    async (call): Promise<LoanCardPaymentResult> => ({
      ...(await pay(call, call.fields)),
      source: {pan: call.fields.pan},
      destination: {loanNumber: call.fields.loanNumber},
    }),
  ),
  route(
    'customer',
    'post',
    'loan/deposit/pay',
    z.strictObject({...wanted, ...fromDeposit}),
    async (call): Promise<AnswerOf<'loanDepositPay'>> => {
      // Picks three fields because the answer for a deposit has no `date`, unlike the one for a
      // card.
      const {amount, currency, referenceNumber} = await pay(call, call.fields);
      return {amount, currency, referenceNumber};
    },
  ),
  route(
    'customer',
    'post',
    'loan/changeAutoPaymentDeposit',
    z.strictObject({loanNumber: text, depositNumber: text.optional()}),
    call => {
      const {depositNumber} = call.fields;
      const loan = findOwn(call);
      // Checked before the loan is changed, so a deposit that cannot be a source leaves the old
      // setting in place.
      if (depositNumber && !depositOf(call.customer, depositNumber).canBeSource)
        throw new Refusal('deposit_type_error', {reason: 'source'});
      // Without a deposit number this stores undefined, which removes the earlier choice.
      loan.automaticPaymentDepositNumber = depositNumber;
    },
  ),
];
