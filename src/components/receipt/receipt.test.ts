import {GlobalStore} from '../../store/GlobalStore';
import {linesAt, receiptText, type Receipt} from './receipt';

const receipt: Receipt = {
  status: 'done',
  outcome: 'Paid',
  title: 'Receipt',
  date: 0,
  textHead: ['Narvan Bank', '', 'Amount 1,500 Rial'],
  lines: [
    {label: 'From ', value: '6037991122334455', textValue: '603799******4455'},
    {label: 'Note', value: ''},
    {label: 'Fee', value: '12 Rial', only: ['screen']},
    false,
    {label: 'Reference number', value: '42'},
  ],
};

test('the shared text says what the screen shows, with hidden numbers hidden', () => {
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  expect(receiptText(receipt).replaceAll('\u200e', '')).toBe(
    'Narvan Bank\n\nAmount 1,500 Rial\nFrom: 603799******4455\nReference number: 42\n',
  );
  GlobalStore.set({key: 'currentLocale', value: 'fa_ir'});
  expect(receiptText(receipt)).toContain('۶۰۳۷۹۹******۴۴۵۵');
  expect(linesAt('screen', receipt).map(({label}) => label)).toEqual(['From ', 'Fee', 'Reference number']);
});
