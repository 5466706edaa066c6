import {GlobalStore} from '../../store/GlobalStore';
import {bankColors} from '../../theme/bankColors';
import {BanksInfo} from './BanksInfo';
import {CardUtils} from './CardUtils';
import {DepositUtils} from './DepositUtils';
import {IbanUtils} from './IbanUtils';

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
});

test('a card tells its bank, in the language of the moment', () => {
  expect(CardUtils.getBaseInfo('6104331234567890')).toMatchObject({bankName: 'MELLAT', title: 'Mellat'});
  GlobalStore.set({key: 'currentLocale', value: 'fa_ir'});
  expect(CardUtils.getBaseInfo('610433')?.title).toBe('ملت');
  expect(CardUtils.getBaseInfo('61043')).toBeUndefined();
  expect(CardUtils.getBaseInfo('0000001234567890')).toMatchObject({
    bankName: '',
    title: '',
    color: '#b5b5b5',
  });
});

test('a bank without a look has its code and nothing to draw', () => {
  expect(CardUtils.getBaseInfo('6273811234567890')).toEqual({bankName: 'ansar'});
});

test.each([
  ['IR062960000000100324200001', ''],
  ['IR060170000000100324200001', 'MELLI'],
  ['060170000000100324200001', 'MELLI'],
  ['ir060170000000100324200001', ''],
])('the IBAN %s belongs to "%s"', (iban, bankName) => {
  expect(IbanUtils.getBaseInfo(iban)?.bankName).toBe(bankName);
});

test('an IBAN of four characters tells nothing yet', () => {
  expect(IbanUtils.getBaseInfo('IR06')).toBeUndefined();
});

test('no card prefix stands for two banks', () => {
  const prefixes = CardUtils.getBanksIIN();
  expect(new Set(prefixes).size).toBe(prefixes.length);
  expect(prefixes.filter(prefix => !/^\d{6}$/.test(prefix))).toEqual([]);
});

test('the app knows its own bank and the cards of it', () => {
  GlobalStore.set({key: 'bankId', value: 'narvan'});
  expect(DepositUtils.getBankInfo()).toEqual(BanksInfo.getInfo('NARVAN'));
  expect(CardUtils.isLocalCard('9097010000000000')).toBe(true);
  expect(['9097020000000000', '90970', '0000000000000000'].filter(CardUtils.isLocalCard)).toEqual([]);
});

/** As the guidelines for readable web pages define it. */
const contrastToWhite = (color: string): number => {
  const [red = 0, green = 0, blue = 0] = (color.match(/[0-9a-f]{2}/g) ?? [])
    .map(part => parseInt(part, 16) / 255)
    .map(part => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
};

test('white text can be read on the colour of each bank', () => {
  expect(Object.entries(bankColors).filter(([, color]) => contrastToWhite(color) < 4.5)).toEqual([]);
});
