/*
 * Compares the shared texts of a debt payment and of a transaction with what the customer should
 * read, in English and in Persian. Each test first loads a language and sets the bank, on which
 * the texts depend.
 */
import {receiptText} from '../../../components/receipt/receipt';
import {loadTexts} from '../../../i18n/i18n';
import {GlobalStore} from '../../../store/GlobalStore';
import {dossierReceipt} from './dossierReceipt';
import {transactionText} from './transactionReceipt';

/**
 * Months count from 0, so 11 is December. The time is 07:05 in the zone of the test run.
 */
const date = new Date(2026, 11, 3, 7, 5);

const speak = async (language: 'en_us' | 'fa_ir') => {
  await loadTexts(language);
  GlobalStore.multiSet([
    {key: 'currentLocale', value: language},
    {key: 'bankId', value: 'narvan'},
  ]);
};

test('the payment of a debt is told from the credit line to the deposit', async () => {
  await speak('en_us');
  const info = {
    depositNumber: '0104',
    dossierNumber: '5820',
    ownerName: 'Sara Karimi',
    amount: '1500000',
    currency: 'IRR',
    date: date.getTime(),
  };
  // The left-to-right marks are invisible and would make the comparison fail.
  expect(receiptText(dossierReceipt(info)).replaceAll('\u200e', '')).toBe(`Bank Narvan
Credit dossier payment receipt

Payment time: 3 December 2026 07:05
Amount 1,500,000 Rial
Credit dossier owner: Sara Karimi
To Credit dossier: 5820
From Deposit: 0104
`);
});

test('in Persian, only the time of a transaction has Persian digits; what the bank leaves out has no line', async () => {
  await speak('fa_ir');
  const text = transactionText({
    processingCode: 'CASH',
    amount: 1_500_000,
    currency: 'IRR',
    date: date.getTime(),
    referenceNumber: '42',
  });
  // Skips the bank, the title, the empty line and the kind. Without a trace number and a fee three
  // facts remain, and the last line break leaves '' as `end`; an unwanted further line would land
  // there and fail the test.
  const [, , , , amount, time, reference, end] = text.split('\n');
  expect([amount, reference, end]).toEqual([
    expect.stringContaining(': 1,500,000 '),
    expect.stringContaining(': 42'),
    '',
  ]);
  expect(time).toMatch(/۰۷:۰۵$/);
});
