import type {Deposit} from '../../Customer';
import {branches} from '../../data/branches';
import {toUnits} from '../../money';
import {DEPOSIT_KINDS, newDeposit, type DepositKind} from '../../newDeposit';
import {Refusal} from '../../Refusal';
import {findOwnDeposit} from '../../transfers/parties';
import {words} from '../../words';
import {BACK, CANCEL, choice, fact, field} from '../fields';
import type {Process} from '../Process';
import {refuse} from '../refuse';
import {answerTo, type Run} from '../Run';
import type {Call} from '../../route';

const titles = {SHORT_ACCOUNT: DEPOSIT_KINDS.SHORT_ACCOUNT.title, PASANDAZ: DEPOSIT_KINDS.PASANDAZ.title};

const kindTitle = words('نوع سپرده', 'Kind of deposit');
const branchTitle = words('شعبه', 'Branch');
const amountTitle = words('مبلغ افتتاح', 'First payment');
const sourceTitle = words('برداشت از سپرده', 'Taken from the deposit');
const halfAPayment = words(
  'واریز اولیه هم مبلغ می‌خواهد و هم سپرده‌ای که از آن برداشت شود.',
  'A first payment needs both an amount and the deposit that it is taken from.',
);
const rials = {CURRENCY: ['IRR']};

const open = (run: Run, call: Call<unknown>): Deposit => {
  const branch = branches.find(({code}) => code === answerTo(run, 'branch'));
  if (!branch) throw new Refusal('entity_not_found_error');
  return newDeposit(call.bank, call.customer, answerTo(run, 'kind') as DepositKind, branch);
};

const payIn = (run: Run, call: Call<unknown>, deposit: Deposit): void => {
  const amount = answerTo(run, 'amount');
  if (!amount) return;
  const source = answerTo(run, 'source');
  call.bank.payments.pay({
    service: 'OPEN_DEPOSIT',
    from: findOwnDeposit(call, source).account,
    to: call.bank.ledger.get(deposit.number),
    units: toUnits(Number(amount), 'IRR'),
    source,
    destination: deposit.number,
    text: {title: words('افتتاح سپرده', 'Deposit opened'), description: deposit.title},
  });
};

/** A customer's new deposit, which begins with money of another one, or empty. */
export const openDeposit: Process = {
  id: 'openDeposit',
  title: words('افتتاح سپرده', 'Open a deposit'),
  access: 'private',
  steps: [
    {
      title: words('مشخصات سپرده', 'Your new deposit'),
      type: 'INPUT',
      groups: () => [
        {
          fields: [
            choice('ENUM_SINGLE_SELECT', 'kind', kindTitle, titles, {required: true}),
            field('BRANCH', 'branch', branchTitle, {required: true}),
          ],
        },
        {
          name: words('واریز اولیه', 'First payment'),
          fields: [
            field('AMOUNT', 'amount', amountTitle, {definitionValues: rials}),
            field('DEPOSIT', 'source', sourceTitle, {definitionValues: {DEPOSIT_CURRENCY: ['IRR']}}),
          ],
        },
      ],
      take: (run, call) => {
        const [amount, source] = [answerTo(run, 'amount'), answerTo(run, 'source')];
        if (Boolean(amount) !== Boolean(source)) refuse(halfAPayment, call);
      },
    },
    {
      title: words('بررسی و تأیید', 'Check and confirm'),
      type: 'CONFIRMATION',
      groups: run => [
        {
          fields: [
            fact('kind', kindTitle, DEPOSIT_KINDS[answerTo(run, 'kind') as DepositKind].title),
            fact(
              'branch',
              branchTitle,
              branches.find(({code}) => code === answerTo(run, 'branch'))?.name ?? answerTo(run, 'branch'),
            ),
            fact('amount', amountTitle, answerTo(run, 'amount') || '0', 'AMOUNT'),
            fact('source', sourceTitle, answerTo(run, 'source'), 'DEPOSIT'),
            BACK,
            CANCEL,
          ],
        },
      ],
      take: (run, call) => {
        const deposit = open(run, call);
        const {customer} = call;
        call.bank.ledger.open(customer, deposit);
        payIn(run, call, deposit);
        customer.deposits.push(deposit);
        run.answers.number = deposit.number;
        run.answers.iban = deposit.iban;
      },
    },
    {
      title: words('سپرده شما باز شد', 'Your deposit is open'),
      type: 'RECEIPT',
      groups: run => [
        {
          fields: [
            fact('number', words('شماره سپرده', 'Deposit number'), answerTo(run, 'number'), 'DEPOSIT'),
            fact('iban', words('شماره شبا', 'IBAN'), answerTo(run, 'iban'), 'IBAN'),
          ],
        },
      ],
    },
  ],
};
