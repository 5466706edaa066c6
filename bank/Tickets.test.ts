import {Tickets, type Purpose} from './Tickets';

const purpose = {type: 'TRANSFER', source: 'a', destination: 'b', amount: '1000'};

test.each<[string, Partial<Purpose>]>([
  ['another amount', {amount: 1001}],
  ['another receiver', {destination: 'c'}],
  ['another payer', {source: 'c'}],
  ['something else', {type: 'LOGIN'}],
])('a code is no good for %s', (_what, difference) => {
  const tickets = new Tickets();
  const code = tickets.issue('sara', purpose);
  expect(tickets.take('sara', {...purpose, ...difference}, code)).toBe(false);
  expect(tickets.take('bamdad', purpose, code)).toBe(false);
  expect(tickets.take('sara', {...purpose, amount: 1000}, code)).toBe(true);
  expect(tickets.take('sara', purpose, code)).toBe(false);
});
