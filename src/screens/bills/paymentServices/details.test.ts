/*
 * Checks which lines the customer sees on the screen before paying, and in what order.
 */
import {linesAt} from '../../../components/receipt/receipt';
import {GlobalStore} from '../../../store/GlobalStore';
import {loadTexts} from '../../../i18n/i18n';
import {detailsOf} from './details';

const service = {
  selectedPayment: {
    id: 1,
    title: 'شهریه',
    foreignTitle: 'Fees',
    inputParameters: [
      {id: 'number', title: 'شماره', foreignTitle: 'Student number'},
      {id: 'term', title: 'نیم‌سال', foreignTitle: 'Term'},
      {id: 'sum', title: 'مبلغ', foreignTitle: 'Total Amount'},
    ],
  },
  confirmData: {title: 'شهریه', foreignTitle: 'Fees', amount: 5_000, currency: 'IRR'},
  inputParameters: {number: '981', term: '', sum: '5000'},
};

// The term was left empty and has no line. The field with the id sum is left out because its
// foreign title contains "Amount", which the price says already; its id plays no part.
test('what was typed is named by its field, whatever ids the organisation gave; the amount is said once', async () => {
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'defaultLocale', value: 'fa_ir'},
  ]);
  // The locale is set before this, and the texts are loaded before the details are built from
  // them.
  await loadTexts('en_us');
  const shown = linesAt('screen', {lines: detailsOf(service)}).map(({label, value}) => `${label}: ${value}`);
  expect(shown).toEqual(['Payment type: Fees', 'Payment amount: 5,000 Rial', 'Student number: 981']);
});
