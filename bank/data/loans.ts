import type {LoanStatus, LoanType} from '../../src/server/services/loans';
import type {Loan} from '../Customer';

const monthsAgo = (months: number): Date => {
  const date = new Date();
  date.setHours(0, 0, 0, 0);
  date.setMonth(date.getMonth() - months);
  return date;
};

/** A loan that began so many months ago, and of which so many instalments are paid. */
export const loan = (
  number: string,
  type: LoanType,
  [amount, count]: [amount: number, count: number],
  [age, paidInstalments]: [months: number, paidInstalments: number],
  rest: Partial<Loan> = {},
): Loan => {
  const instalment = Math.round((amount * 1.1) / count / 1_000) * 1_000;
  return {
    number,
    type,
    status: 'ACTIVE',
    amount,
    begins: monthsAgo(age),
    instalments: {count, amount: instalment},
    paid: instalment * paidInstalments,
    payable: true,
    hasDetail: true,
    ...rest,
  };
};

const NOT_PAYABLE: readonly LoanStatus[] = ['FREE', 'SUSPEND', 'OTHER'];

/** One in each state. */
export const loansInEachState = (start: string): Loan[] => {
  const states: LoanStatus[] = [
    'UNPAID',
    'PAID_INCOMPLETE',
    'ACTIVE',
    'DOUBTFUL_RECEIPT',
    'SETTLEMENT_READY',
    'FREE',
    'SUSPEND',
    'SARRESID_GOZASHTE',
    'OTHER',
  ];
  return states.map((status, index) =>
    loan(
      `${start}${index + 1}`,
      index % 2 ? 'MORABE' : 'MOSHAREKATE_MADANI',
      [(index + 2) * 1_000_000_000, 12 + index * 6],
      [12 + index, status === 'FREE' ? 12 + index * 6 : 4],
      {status, payable: !NOT_PAYABLE.includes(status), hasDetail: status !== 'OTHER'},
    ),
  );
};
