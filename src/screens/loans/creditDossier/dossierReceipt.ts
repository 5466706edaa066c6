/*
 * Turns the facts of a paid debt into a receipt, with the lines for both parties and the head of
 * the text to share.
 */
import type {Receipt} from '../../../components/receipt/receipt';
import {partyLines, paymentTextHead} from '../../../components/receipt/receiptLines';
import {i18n} from '../../../i18n/i18n';
import {CustomerImages} from '../../../theme/CustomerImages';
import {formatAmountWithCurrency} from '../../../util/amounts';
import type {DossierReceiptInfo} from './dossierPayment';

export const dossierReceipt = (info: DossierReceiptInfo): Receipt => {
  const {date} = info;
  const title = i18n('creditDossier.creditDossierPaymentReceipt');
  // Formatted once for the receipt and its text head, so the two can't differ: '1500000' in IRR
  // reads "1,500,000 Rial" in English.
  const amount = formatAmountWithCurrency(info.amount, info.currency);
  const logo = CustomerImages.textLessLogo;
  // The parties are listed from the deposit to the owner. The shared text tells them the other way
  // round, as sharedTexts.test.ts expects.
  return {
    status: 'done',
    outcome: i18n('creditDossier.paymentSuccess'),
    title,
    date,
    amount,
    lines: partyLines([
      {label: `${i18n('transfer.from')} ${i18n('transfer.deposit')}`, value: info.depositNumber, logo},
      {
        label: `${i18n('transfer.to')} ${i18n('creditDossier.creditDossier')}`,
        value: info.dossierNumber,
        logo,
      },
      {label: i18n('creditDossier.creditDossierOwner'), value: info.ownerName},
    ]),
    textHead: paymentTextHead({title, timeLabel: 'creditDossier.creditDossierPaymentTime', date, amount}),
  };
};
