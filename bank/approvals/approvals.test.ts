/** @jest-environment node */
import {Bank} from '../Bank';
import {CURRENT, RESERVE} from '../data/customers/bamdad';
import {PARISAS_SAVINGS} from '../data/customers/parisa';
import {debtOf} from '../purchases/creditBills';
import {watchMoney} from '../testing/watchMoney';
import {amountOf, type Approval, type Service} from './Approval';
import {approve, execute, may} from './approvals';
import {payWhatIsDue} from './carryOut';

const MILLION = 1_000_000;

let bank: Bank;
beforeEach(() => {
  bank = new Bank('narvan');
});

const company = () => bank.customers.find('bamdad')!;
const find = (service: Service): Approval =>
  bank.approvals.find(approval => approval.service === service && !approval.failure)!;

/** Approves an operation, and executes it, for everybody who has to. */
const agree = (service: Service): Approval => {
  const approval = find(service);
  for (const {customer} of approval.signers) {
    const decision = customer && {bank, approval, customer};
    if (decision && may(approval, 'approve', customer)) approve(decision);
    if (decision && may(approval, 'execute', customer)) execute(decision);
  }
  return approval;
};

test.each<[Service, Record<string, number>]>([
  ['NORMAL_TRANSFER', {[PARISAS_SAVINGS]: 120}],
  ['BATCH_TRANSFER', {[PARISAS_SAVINGS]: 320, [RESERVE]: 4_500}],
  ['RTGS_TRANSFER', {clearing: 1_950}],
  ['INSTANT_INTERBANK_TRANSFER', {clearing: 25}],
  ['INSTITUTIONAL_TRANSFER', {outside: 240}],
  ['DEPOSIT_BILL_PAYMENT', {outside: 38.4}],
  ['DEPOSIT_BATCH_BILL_PAYMENT', {outside: 20}],
  ['RECHARGE_CORPORATE_GROUP', {outside: 30}],
  ['EXCHANGE_AUTHORIZE', {}],
])('%s moves its money when all have agreed', (service, paid) => {
  const changes = watchMoney(bank.ledger);
  const approval = agree(service);
  const [total, millions] = [amountOf(approval), Object.entries(paid)];
  expect(approval).toMatchObject({status: 'SUCCESSFUL', reference: expect.any(String) as string});
  expect(changes()).toEqual({
    ...(total > 0 && {[CURRENT]: -total}),
    ...Object.fromEntries(millions.map(([account, amount]) => [account, amount * MILLION])),
  });
});

test.each<[Service, number]>([
  ['AUTO_TRANSFER', 12],
  ['ACH_AUTO_TRANSFER', 2],
  ['ADD_CORPORATE_GROUP_SCHEDULE_JOB', 1],
])('%s pays when its days have come, once each', (service, count) => {
  const approval = agree(service);
  expect(approval.status).toBe('SUCCESSFUL');
  expect(bank.payments.all.length).toBe(0);
  payWhatIsDue(bank, Infinity);
  payWhatIsDue(bank, Infinity);
  expect(bank.payments.all.length).toBe(count);
});

test('a loan and a credit line owe less, a cheque is issued, a deposit is opened with its money', () => {
  const [loan, dossier] = [company().loans![0]!, company().creditDossiers![0]!];
  const paidBefore = loan.paid;
  agree('PAY_LOAN');
  agree('CREDIT_CARD_PAY_BILL');
  agree('INAUGURATE_DEPOSIT');
  expect([loan.paid - paidBefore, debtOf(dossier)]).toEqual([loan.instalments.amount, 0]);
  const deposit = company().deposits.at(-1)!;
  expect([deposit.number, bank.ledger.get(deposit.number).total]).toEqual([
    '0104-201-7004410-3',
    500 * MILLION,
  ]);

  const {status} = agree('ISSUE_SAYAD_CHEQUE');
  expect(status).toBe('SUCCESSFUL');
  expect(bank.chequeRegister.all.at(-1)).toMatchObject({amount: 350 * MILLION, issuer: company()});
});

test('of payments that are too much together none is made', () => {
  company().dailyLimit = 200 * MILLION;
  expect(agree('ACH_BATCH_TRANSFER')).toMatchObject({
    status: 'UNSUCCESSFUL',
    failure: {reason: 'transfer_max_daily_amount_error'},
  });
  expect(bank.payments.all.length).toBe(0);
});
