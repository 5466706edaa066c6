import {Customers} from './customers';
import {openAccounts} from './data/openAccounts';
import {OWN_BANKS} from './data/ownBanks';
import {Ledger, withdrawable, type Account, type Booking} from './ledger';
import {words} from './words';

const text = {title: words('انتقال', 'Transfer'), description: words('', '')};

const setUp = () => {
  const ledger = new Ledger();
  const customers = new Customers(OWN_BANKS.narvan).all;
  openAccounts(ledger, customers);
  const [person, company] = customers;
  const accountOf = (customer: typeof person, currency: string) =>
    ledger.get(customer!.deposits.find(deposit => deposit.currency === currency)!.number);
  const [from, to] = [accountOf(person, 'IRR'), accountOf(company, 'IRR')];
  const totals = () => ledger.accounts.map(({total, held}) => ({total, held}));
  const book = (...bookings: Partial<Booking>[]) =>
    ledger.book(...bookings.map(booking => ({from, to, units: 1, text, ...booking})));
  return {ledger, from, to, euros: accountOf(person, 'EUR'), totals, book};
};

const setStatus = ({holder}: Account, status: 'CLOSE' | 'NEGATIVE_BLOCK' | 'POSITIVE_BLOCK' | 'BLOCK') => {
  holder!.deposit.status = status;
};

test('the past years have neither made nor lost money, and nobody is in debt', () => {
  const {ledger} = setUp();
  for (const currency of ['IRR', 'EUR'])
    expect(
      ledger.accounts
        .filter(account => account.currency === currency)
        .reduce((sum, {total}) => sum + total, 0),
    ).toBe(0);
  for (const {holder, movements, total} of ledger.accounts) {
    let sum = 0;
    const sums = movements.map(({units}) => (sum += units));
    expect(sum).toBe(total);
    if (holder) expect(Math.min(0, ...sums)).toBe(0);
  }
});

test('what leaves one account arrives in another', () => {
  const {from, to, book} = setUp();
  const before = [from.total, to.total];
  book({units: 250_000}, {units: 7});
  expect([from.total, to.total]).toEqual([before[0]! - 250_007, before[1]! + 250_007]);
});

test.each<[string, (bank: ReturnType<typeof setUp>) => void, string]>([
  ['nothing', ({book}) => book({units: 0}), 'invalid_amount_error'],
  ['less than nothing', ({book}) => book({units: -5}), 'invalid_amount_error'],
  ['a part of a rial', ({book}) => book({units: 0.5}), 'invalid_amount_error'],
  ['to itself', ({book, from}) => book({to: from}), 'deposit_type_error'],
  ['into another currency', ({book, euros}) => book({to: euros}), 'invalid_currency_error'],
  ['a rial too much', ({book, from}) => book({units: withdrawable(from) + 1}), 'insufficient_funds_error'],
  [
    'a fee that is too much',
    ({book, from}) => book({units: withdrawable(from)}, {units: 1}),
    'insufficient_funds_error',
  ],
  [
    'from a closed deposit',
    ({book, from}) => (setStatus(from, 'CLOSE'), book({})),
    'illegal_deposit_state_error',
  ],
  [
    'to a closed deposit, after what was all right',
    ({book, to, from, ledger}) => (setStatus(to, 'CLOSE'), book({to: ledger.own.fees[from.currency]}, {})),
    'illegal_deposit_state_error',
  ],
  [
    'money that is kept back',
    ({book, from, ledger}) => (
      ledger.hold(from, withdrawable(from)),
      ledger.release(from, 5),
      book({units: 6})
    ),
    'insufficient_funds_error',
  ],
])('refused, and nothing has moved: %s', (_what, act, refusal) => {
  const bank = setUp();
  const before = bank.totals().map(({total}) => total);
  expect(() => act(bank)).toThrow(refusal);
  expect(bank.totals().map(({total}) => total)).toEqual(before);
});

test('a deposit that is blocked one way is open the other way', () => {
  const {from, to, book} = setUp();
  setStatus(from, 'POSITIVE_BLOCK');
  setStatus(to, 'NEGATIVE_BLOCK');
  book({});
  expect(() => book({from: to, to: from})).toThrow('illegal_deposit_state_error');
});

test('a statement is in the order of its dates, also with a movement of tomorrow', () => {
  const {from, book} = setUp();
  book({date: Date.now() + 86_400_000, units: 11});
  book({units: 12});
  expect(from.movements.slice(-2).map(({units}) => units)).toEqual([-12, -11]);
});
