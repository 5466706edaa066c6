/*
 * Runs orders against a fake server and checks how gaps in the answer are treated. Missing cash
 * machine numbers make the outcome unknown, other gaps are filled from the request, and a listed
 * order survives without its number.
 */
import {fakeServer} from '../../server/testing/fakeServer';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {cashReceipt} from './cashReceipt';
import {orderCash} from './orderCash';
import {readOrders} from './readOrders';

jest.mock('../../platform/http');

const request = {title: 'taxi', amount: '10000', depositNumber: '1-2', mobileNumber: '', isForOther: false};

// Each body lacks a usable password or trace number, so `readOrdered` yields no order and the
// promise rejects.
test.each([[{}], ['null'], [{password: null, traceNumber: '7'}], [{password: '012345'}]])(
  'after the answer %j nobody is told that cash was ordered',
  async body => {
    fakeServer(() => ({body}));
    await expect(orderCash(request)).rejects.toMatchObject({isOutcomeUnknown: true});
  },
);

test('whatever else the answer leaves out stands on the receipt as it was ordered', async () => {
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'en_us'});
  GlobalStore.set({key: KEYS.DEFAULT_CURRENCY, value: 'IRR'});
  // The numeric trace number 7 is read as the text '7'. The null amount is dropped, so the ordered
  // '10000' stands and shows as '10,000 Rial'.
  fakeServer(() => ({body: {password: '012345', traceNumber: 7, amount: null, expirationDate: 'soon'}}));
  const ordered = await orderCash({...request, isForOther: true, mobileNumber: '09123456789'});
  const {amount, lines} = cashReceipt(ordered, new Date());
  expect(amount).toBe('10,000 Rial');
  const told = lines.flatMap(line => (line && line.value ? [line.value] : []));
  expect(told).toEqual(['taxi', '1-2', '10,000 Rial', '012345', '7', '09123456789']);
});

test('an order stays in the list though the bank leaves out its number: otherwise it is placed again', () =>
  expect(readOrders([{title: 'taxi', status: 'REGISTERED'}])).toMatchObject([{title: 'taxi'}]));
