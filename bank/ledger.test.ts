import {createCustomers} from './data/customers';
import {openAccounts} from './data/openAccounts';
import {Ledger, OUTSIDE, type Payment} from './ledger';
import {words} from './words';

const text = {title: words('انتقال', 'Transfer'), description: words('', '')};

const setUp = () => {
  const [ledger, customers] = [new Ledger(), createCustomers()];
  openAccounts(ledger, customers);
  const [person, company] = customers;
  const [from, to] = [person!.deposits[0]!.number, company!.deposits[0]!.number];
  const numbers = [
    ...customers.flatMap(({deposits}) => deposits.map(({number}) => number)),
    OUTSIDE.IRR,
    OUTSIDE.EUR,
  ];
  const sumOfAll = () => numbers.reduce((sum, number) => sum + ledger.get(number).total, 0);
  const pay = (payment: Partial<Payment>) => () => ledger.pay({from, to, units: 1, text, ...payment});
  return {ledger, person: person!, from, to, sumOfAll, pay};
};

test('the past years have neither made nor lost money, and nobody is in debt', () => {
  const {ledger, person, sumOfAll} = setUp();
  expect(sumOfAll()).toBe(0);
  for (const {number} of person.deposits) {
    let total = 0;
    const totals = ledger.get(number).movements.map(({units}) => (total += units));
    expect(Math.min(0, ...totals)).toBe(0);
    expect(ledger.get(number).total).toBe(total);
  }
});

test('what leaves one account arrives in another', () => {
  const {ledger, from, to, pay} = setUp();
  const before = [ledger.get(from).total, ledger.get(to).total];
  pay({units: 250_000})();
  expect([ledger.get(from).total, ledger.get(to).total]).toEqual([
    before[0]! - 250_000,
    before[1]! + 250_000,
  ]);
});

test('a refused payment moves nothing', () => {
  const {ledger, person, from, sumOfAll, pay} = setUp();
  const lines = ledger.get(from).movements.length;
  const {dailyLimit} = person;
  const euros = person.deposits.find(({currency}) => currency === 'EUR')!.number;
  expect(pay({units: ledger.withdrawable(from) + 1})).toThrow('insufficient_funds_error');
  expect(pay({units: 0})).toThrow('invalid_amount_error');
  expect(pay({units: -5})).toThrow('invalid_amount_error');
  expect(pay({units: 0.5})).toThrow('invalid_amount_error');
  expect(pay({to: from})).toThrow('invalid_amount_error');
  expect(pay({to: euros})).toThrow('invalid_amount_error');
  expect(pay({to: 'nowhere'})).toThrow('InvalidAccountId');

  ledger.pay({from: OUTSIDE.IRR, to: from, units: 2 * dailyLimit, text});
  const spentToday = ledger
    .get(from)
    .movements.filter(({date, units}) => units < 0 && date >= new Date().setHours(0, 0, 0, 0))
    .reduce((sum, {units}) => sum - units, 0);
  expect(pay({units: dailyLimit - spentToday + 1})).toThrow('transfer_max_daily_amount_error');
  expect(ledger.get(from).movements).toHaveLength(lines + 1);
  expect(sumOfAll()).toBe(0);
});
