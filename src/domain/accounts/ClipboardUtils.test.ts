import {clipboard} from '../../platform/clipboard';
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
