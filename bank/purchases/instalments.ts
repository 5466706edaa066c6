import type {LoanDetails, LoanInstalment} from '../../src/server/services/loans';
import type {Loan} from '../Customer';
import {DAY} from '../days';

/** The penalty for each day of delay, as a fraction of the unpaid amount. */
const PENALTY = 0.0005;

/** The sandbox sends the optional fields, too. */
type Instalment = Required<LoanInstalment>;

const dueDate = (begins: Date, months: number): number => {
  const due = new Date(begins);
  due.setMonth(due.getMonth() + months);
  return due.getTime();
};

/** What has been paid goes to the oldest instalments first. */
export const instalmentsOf = ({begins, instalments, paid}: Loan, now = Date.now()): Instalment[] =>
  Array.from({length: instalments.count}, (_, index) => {
    const payDate = dueDate(begins, index + 1);
    const isPaid = Math.min(Math.max(paid - index * instalments.amount, 0), instalments.amount);
    const unpaid = instalments.amount - isPaid;
    const delayDayCount = unpaid > 0 ? Math.floor((now - payDate) / DAY) : 0;
    return {
      payDate,
      paid: isPaid,
      unpaid,
      delayDayCount,
      penalty: Math.round(Math.max(delayDayCount, 0) * unpaid * PENALTY),
      status: unpaid === 0 ? 'PAID' : payDate < now ? 'NOT_PAID_AFTER_MATURITY' : 'NOT_PAID_BEFORE_MATURITY',
    };
  });

const sumOf = (rows: Instalment[], part: 'paid' | 'unpaid') => ({
  totalAmount: rows.reduce((sum, row) => sum + row[part], 0),
  count: rows.length,
});

export const remaining = ({instalments: {count, amount}, paid}: Loan): number => count * amount - paid;

/** What it takes to pay off the loan now. */
const settle = (loan: Loan): {penalty: number; discount: number; amount: number} => {
  const penalty = instalmentsOf(loan).reduce((sum, row) => sum + row.penalty, 0);
  const discount = Math.round(remaining(loan) * 0.04);
  return {penalty, discount, amount: remaining(loan) + penalty - discount};
};

/** The most that can be paid. */
export const mostPayable = (loan: Loan): number => Math.max(remaining(loan), settle(loan).amount);

export const payBack = (loan: Loan, units: number): void => {
  loan.paid += units === settle(loan).amount ? remaining(loan) : Math.min(units, remaining(loan));
  if (remaining(loan) === 0) loan.status = 'FREE';
};

/** Everything about a loan but the page of its instalments. */
export const describeLoan = (loan: Loan): Omit<LoanDetails, 'rows' | 'totalRecordCount'> => {
  const rows = instalmentsOf(loan);
  const isUnpaid = ({unpaid}: Instalment) => unpaid > 0;
  const {penalty, discount, amount} = settle(loan);
  return {
    paid: sumOf(
      rows.filter(row => !isUnpaid(row)),
      'paid',
    ),
    unpaid: sumOf(rows.filter(isUnpaid), 'unpaid'),
    maturedUnpaid: sumOf(
      rows.filter(({status}) => status === 'NOT_PAID_AFTER_MATURITY'),
      'unpaid',
    ),
    discount,
    payAmountForFreeCreditFile: amount,
    penalty,
    CBLoanNumber: `9${loan.number}`,
    automaticPaymentDepositNumber: loan.automaticPaymentDepositNumber,
    currency: 'IRR',
  };
};
