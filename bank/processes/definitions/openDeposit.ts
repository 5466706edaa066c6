import type {Deposit} from '../../Customer';
import {branches} from '../../data/branches';
import {productsOf} from '../../data/products';
import {toUnits} from '../../money';
import {Refusal} from '../../Refusal';
import {findOwnDeposit} from '../../transfers/parties';
import {words} from '../../words';
import {BACK, CANCEL, choice, fact, field} from '../fields';
import type {Process} from '../Process';
import {answerTo, type Run} from '../Run';
import type {Call} from '../../route';

const KINDS = {
  SHORT_ACCOUNT: {type: '201', title: words('سپرده کوتاه‌مدت عادی', 'Short-term deposit')},
  PASANDAZ: {type: '310', title: words('قرض‌الحسنه پس‌انداز', 'Savings deposit')},
};
type Kind = keyof typeof KINDS;
const titles = {SHORT_ACCOUNT: KINDS.SHORT_ACCOUNT.title, PASANDAZ: KINDS.PASANDAZ.title};

const kindTitle = words('نوع سپرده', 'Kind of deposit');
const branchTitle = words('شعبه', 'Branch');
const amountTitle = words('مبلغ افتتاح', 'First payment');
const sourceTitle = words('برداشت از سپرده', 'Taken from the deposit');
const rials = {CURRENCY: ['IRR']};

/** Their second deposit of a kind has the next number. */
const open = (run: Run, call: Call<unknown>): Deposit => {
  const {bank} = call;
  const customer = bank.customers.caller(call);
  const groupType = answerTo(run, 'kind') as Kind;
  const {type, title} = KINDS[groupType];
  const branch = branches.find(({code}) => code === answerTo(run, 'branch'));
  if (!branch) throw new Refusal('entity_not_found_error');
  const start = `${branch.code.padStart(4, '0')}-${type}-${customer.cif}-`;
  const ofTheKind = customer.deposits.filter(({number}) => number.startsWith(start));
  const last = Math.max(0, ...ofTheKind.map(({number}) => Number(number.slice(start.length))));
  return productsOf(bank.codes).deposit(`${start}${last + 1}`, title, {
    type,
    groupType,
    openedWith: 0,
    branch: {code: branch.code, name: branch.name},
  });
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
      take: run => {
        const [amount, source] = [answerTo(run, 'amount'), answerTo(run, 'source')];
        if (Boolean(amount) !== Boolean(source)) throw new Refusal('invalid_amount_error');
      },
    },
    {
      title: words('بررسی و تأیید', 'Check and confirm'),
      type: 'CONFIRMATION',
      groups: run => [
        {
          fields: [
            fact('kind', kindTitle, KINDS[answerTo(run, 'kind') as Kind].title),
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
        const customer = call.bank.customers.caller(call);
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
