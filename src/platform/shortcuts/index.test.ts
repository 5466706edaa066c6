import type {Action} from 'expo-quick-actions';
import type {Shortcuts} from './types';

const mockPhone: {initial?: Action; offered: Action[]} = {offered: []};
jest.mock('expo-quick-actions', () => ({
  get initial() {
    return mockPhone.initial;
  },
  setItems: (items: Action[]) => Promise.resolve(void (mockPhone.offered = items)),
}));

const {shortcuts} = jest.requireActual<{shortcuts: Shortcuts}>('./index.ts');
const bill = {type: 'BillPaymentScreen', title: 'Bills', icon: 'bill', userInfo: {url: 'bills'}};

/** Acts like the login page. The phone reports the shortcut that the customer picked last each time. */
const follow = async () => {
  jest.advanceTimersByTime(1000);
  await shortcuts.set([bill]);
  return shortcuts.takeLaunched();
};

test('a shortcut is followed once each time that the customer picks it', async () => {
  jest.useFakeTimers();
  expect(await follow()).toBeUndefined();
  for (let pick = 0; pick < 2; pick++) {
    mockPhone.initial = mockPhone.offered[0];
    expect(await follow()).toEqual(bill);
    expect(await follow()).toBeUndefined();
  }
});
