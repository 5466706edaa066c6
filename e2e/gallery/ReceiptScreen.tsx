/*
 * Shows a receipt view filled with a fixed, finished transfer as a full screen. Closing the view
 * brings up an info message with the text `closed` and leaves the screen where it is.
 */
import {ReceiptView} from '../../src/components/receipt/ReceiptView';
import type {Receipt} from '../../src/components/receipt/receipt';
import {BaseScreen} from '../../src/core/BaseScreen';
import {i18n} from '../../src/i18n/i18n';
import {bankLogos} from '../../src/theme/bankLogos';
import {CustomerImages} from '../../src/theme/CustomerImages';
import {formatAmountWithCurrency} from '../../src/util/amounts';

/**
 * A function and not a constant, because `i18n` has to run after the texts are loaded; a constant
 * would be filled on import, before the language is known. The line for the pay id has an empty
 * value on purpose of display: it puts a label without content in front of the view.
 */
const receipt = (): Receipt => ({
  status: 'done',
  outcome: i18n('transfer.successTransfer'),
  title: i18n('transfer.transferReceipt'),
  date: '2026-03-21T09:05:00',
  amount: formatAmountWithCurrency(1250000, 'IRR'),
  textHead: [i18n('transfer.transferReceipt')],
  lines: [
    {
      label: `${i18n('transfer.from')} ${i18n('transfer.card')}`,
      value: '6037-99**-****-4455',
      logo: CustomerImages.textLessLogo,
    },
    {
      label: `${i18n('transfer.to')} ${i18n('transfer.iban')}`,
      value: 'IR062960000000100324200001',
      logo: bankLogos.withoutText.small.sepidar,
    },
    {label: i18n('transfer.destinationName'), value: 'بامداد رستگار'},
    {label: i18n('transfer.payId'), value: ''},
    {label: i18n('transfer.referenceNumber'), value: '140500123456'},
  ],
});

export class ReceiptScreen extends BaseScreen {
  override render() {
    return <ReceiptView receipt={receipt()} onClose={() => this.showInfo('', 'closed')} />;
  }
}
