import {passwordAsked, passwordGiven} from '../server/afterPassword';
import {GlobalStore} from '../store/GlobalStore';
import {onOutdated} from './outdated';

const leaveAndReturn = (minutes: number) => {
  for (const visibility of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', {value: visibility, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
    jest.setSystemTime(Date.now() + minutes * 60_000);
  }
};

test('what the bank has said is asked for anew after a while away, but not while the password is awaited', () => {
  jest.useFakeTimers({now: new Date(2026, 4, 20, 9, 30)});
  const askAgain = jest.fn();
  onOutdated(askAgain);
  const deposit = {depositNumber: '0104'} as never;
  GlobalStore.multiSet([
    {key: 'contacts', value: {}},
    {key: 'depositList', value: {data: [deposit], initialized: true}},
  ]);
  leaveAndReturn(0.5);
  passwordAsked();
  leaveAndReturn(10);
  expect(askAgain).not.toHaveBeenCalled();
  expect(GlobalStore.get('contacts')).toEqual({});

  passwordGiven();
  leaveAndReturn(10);
  expect(askAgain).toHaveBeenCalledTimes(1);
  expect(GlobalStore.get('contacts')).toBeNull();
  // Accounts stay in sight until their new ones have come.
  expect(GlobalStore.get('depositList')).toMatchObject({data: [deposit], initialized: false});
});
