import {fakeServer} from '../../server/testing/fakeServer';
import {cashReceipt} from './cashReceipt';
import {orderCash} from './orderCash';
import {readOrders} from './readOrders';

jest.mock('../../platform/http');

const request = {title: 'taxi', amount: '10000', depositNumber: '1-2', mobileNumber: '', isForOther: false};

test.each([[{}], ['null'], [{password: null, traceNumber: '7'}], [{password: '012345'}]])(
  'after the answer %j nobody is told that cash was ordered',
  async body => {
    fakeServer(() => ({body}));
    await expect(orderCash(request)).rejects.toMatchObject({isOutcomeUnknown: true});
  },
);

test('whatever else the answer leaves out is left out of the receipt', async () => {
  fakeServer(() => ({body: {password: '012345', traceNumber: 7, amount: null, expirationDate: 'soon'}}));
  const {lines} = cashReceipt(await orderCash(request), new Date());
  const told = lines.flatMap(line => (line && line.value ? [line.value] : []));
  expect(told).toEqual(['012345', '7']);
});

test('an order stays in the list though the bank leaves out its number: otherwise it is placed again', () =>
  expect(readOrders([{title: 'taxi', status: 'REGISTERED'}])).toMatchObject([{title: 'taxi'}]));
