/*
 * Checks the shared text of a gift card line by line, in Persian and in English. The text depends
 * on the GlobalStore as well as on the card, so each test calls speak before giftCardText.
 */
import {GlobalStore} from '../../store/GlobalStore';
import {giftCardText} from './giftCardText';

const LINK = 'https://bank.example/gift?page=1';
const card = {
  text: 'سال 1406 مبارک',
  pan: '9097010000000001',
  cvv2: '123',
  expires: Date.UTC(2027, 2, 20, 12),
  token: '12345678',
  tokenExpireDate: '',
};

/**
 * Without a link, this stores undefined over the one an earlier test may have left.
 */
const speak = (currentLocale: 'fa_ir' | 'en_us', link?: string) =>
  GlobalStore.multiSet([
    {key: 'currentLocale', value: currentLocale},
    {key: 'isRtl', value: currentLocale === 'fa_ir'},
    {key: 'loginParams', value: {fullName: 'سارا محمدی'}},
    {key: 'giftCardActivationLink', value: link},
  ]);

test('in Persian every digit is a Persian one, but those of the link', () => {
  speak('fa_ir', LINK);
  const text = giftCardText(card);
  expect(text).toContain('سال ۱۴۰۶ مبارک');
  expect(text).toContain('۱۲۳۴۵۶۷۸');
  expect(text).toContain(LINK);
  // \d matches only the digits 0 to 9, not Persian ones. The link and the 2 in the label CVV2 are
  // the permitted exceptions, so they are cut out first.
  expect(text.replace(LINK, '').replace('CVV2', '')).not.toMatch(/\d/);
});

test('what is missing has no line', () => {
  speak('en_us');
  expect(giftCardText({...card, text: undefined}).split('\n')).toEqual([
    'Gift card from سارا محمدی',
    'Card number: \u200e9097   0100   0000   0001',
    'CVV2: 123',
    expect.stringMatching(/^Expiry date: .* \(Month 12, Year 05\)$/),
    'Activation code: 12345678',
  ]);
});
