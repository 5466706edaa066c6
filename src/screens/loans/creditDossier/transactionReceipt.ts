import type {Receipt} from '../../../components/receipt/receipt';
import {bankHeading} from '../../../i18n/bankName';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {CreditTransactionRecord} from '../../../server/services/creditBills';
import {toLocaleDate} from '../../../util/dateFormats';
import {resolveDate} from '../../../util/dates';
import {formatAmountOf} from '../formatAmountOf';

/** One transaction, for other apps. */
export const transactionReceipt = (transaction: CreditTransactionRecord): Receipt => {
  const {processingCode, currency, date, fee, referenceNumber, traceNumber} = transaction;
  const kind = textOfCode('creditDossier.processingCode', processingCode);
  const amount = formatAmountOf(transaction.amount, currency);
  const time = toLocaleDate(resolveDate(date), 'W D A YYYY H:I');
  return {
    status: 'submitted',
    outcome: kind,
    title: i18n('share.shareFromTransactions'),
    date,
    amount,
    lines: [
      {label: i18n('creditDossier.referenceNumber'), value: referenceNumber},
      {label: i18n('creditDossier.traceNumber'), value: traceNumber},
      {label: i18n('creditDossier.fee'), value: formatAmountOf(fee, currency)},
    ],
    textHead: [
      bankHeading(),
      i18n('share.shareFromTransactions'),
      '',
      kind,
      `${i18n('creditDossier.amount')}: ${amount}`,
      `${i18n('creditDossier.transactionTime')}: ${time}`,
    ],
  };
};
