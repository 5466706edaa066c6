/*
 * Checks how a typed expiry is read and which proof fields go out, the latter depending on a
 * setting in the store.
 */
import {GlobalStore} from '../../store/GlobalStore';
import {readTypedExpiry, toSentProof} from './cardProof';

// A month may lack its leading zero, but the year needs exactly two digits, so neither "3" nor
// "1403" passes.
it.each([
  ['7', '03', {month: '07', year: '03'}],
  ['12', '99', {month: '12', year: '99'}],
  ['00', '00', {month: '00', year: '00'}],
  ['13', '03', undefined],
  ['', '03', undefined],
  ['1.', '03', undefined],
  ['07', '3', undefined],
  ['07', '1403', undefined],
])('reads month "%s" and year "%s"', (month, year, expiry) => {
  expect(readTypedExpiry(month, year)).toEqual(expiry);
});

test.each([
  [true, {pin: '12345', cvv2: '321', expireMonth: '05', expireYear: '08'}],
  [false, {pin: '12345'}],
])(
  'what is printed on a card goes out, with a month of two digits, where the bank asks for it: %s',
  (show, sent) => {
    GlobalStore.set({key: 'cardPaymentConfigs', value: {cvv2AndExp: {public: {show}}}});
    expect(toSentProof({pin: '12345', cvv2: '321', expireMonth: '5', expireYear: '08'})).toEqual(sent);
  },
);
