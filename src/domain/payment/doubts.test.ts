import {GlobalStore} from '../../store/GlobalStore';
import {doubtAbout, rememberDoubt} from './doubts';

const TOP_UP = {transactionType: 'depositTopupPayment', mobileNumber: '09351112233', amount: 22_000} as const;

const logIn = (cif: string) =>
  GlobalStore.multiSet([
    {key: 'loginParams', value: {cif}},
    {key: 'currentLogin', value: {}},
  ]);

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'countryCode', value: '98'});
});

test('whoever may have paid from a card before login is warned after it, too', () => {
  rememberDoubt(TOP_UP, 'unknown');
  expect(doubtAbout(TOP_UP)).toBe('unknown');
  logIn('7');
  expect(doubtAbout({...TOP_UP, mobileNumber: '+98 935 111 2233'})).toBe('unknown');
});

test('nobody learns what another customer may have paid', () => {
  logIn('7');
  rememberDoubt(TOP_UP, 'unknown');
  logIn('8');
  expect(doubtAbout(TOP_UP)).toBeUndefined();
});
