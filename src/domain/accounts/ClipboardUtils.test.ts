import {clipboard} from '../../platform/clipboard';
import {GlobalStore} from '../../store/GlobalStore';
import {ClipboardUtils} from './ClipboardUtils';

const {getCardFromClipboard, getIbanFromClipboard} = ClipboardUtils;

it.each([
  ['a card in groups', getCardFromClipboard, 'Card: 6037-9912 3456 7893.', '6037991234567893'],
  ['Persian digits', getCardFromClipboard, 'کارت ۶۰۳۷۹۹۱۲۳۴۵۶۷۸۹۳', '6037991234567893'],
  [
    'a masked card before a whole one',
    getCardFromClipboard,
    '6037******7893\n6037991234567893',
    '6037991234567893',
  ],
  ['a card of no bank', getCardFromClipboard, '0000001234567893', undefined],
  ['a longer number', getCardFromClipboard, '60379912345678931', undefined],
  ['an IBAN', getIbanFromClipboard, 'IR200170000000000123456789', '200170000000000123456789'],
  ['an IBAN of no bank', getIbanFromClipboard, 'IR209990000000000123456789', undefined],
  ['no number', getIbanFromClipboard, 'Hello', undefined],
])('%s', async (_, find, text, number) => {
  jest.spyOn(clipboard, 'read').mockResolvedValue(text);
  expect(await find()).toBe(number);
});

it.each([
  ['labels before both numbers', 'قبض آب، شناسه قبض: ۰۱۲۳ شناسه پرداخت: ۴۵۶', {billId: '123', payId: '456'}],
  ['a number that is missing', 'شناسه قبض: شناسه پرداخت: 456', {payId: '456'}],
  ['a number that is too long', 'شناسه قبض: 12345678901234 شناسه پرداخت: 456', {payId: '456'}],
  ['other labels', 'Bill 123, payment 456', {}],
])('a bill with %s', async (_, text, numbers) => {
  const labels = [{billId: 'شناسه قبض', payId: 'شناسه پرداخت'}];
  GlobalStore.set({key: 'billPatternsList', value: labels});
  jest.spyOn(clipboard, 'read').mockResolvedValue(text);
  expect(await ClipboardUtils.getBillInfoFromClipboard()).toEqual(numbers);
});
