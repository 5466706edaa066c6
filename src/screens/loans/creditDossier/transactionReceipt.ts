/*
 * Describes one transaction of a credit line in two forms for sharing: as a receipt to be drawn
 * and as plain text. Both take the kind of the transaction from its processing code, but they
 * write amounts differently and list the facts in a different order.
 */
import type {DrawnReceipt} from '../../../components/receipt/receipt';
import {bankHeading} from '../../../i18n/bankName';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {CreditTransactionRecord} from '../../../server/services/creditBills';
import type {Amount} from '../../../server/values';
import {getCurrencyName, separateNumberWithCommas} from '../../../util/amounts';
import {dateOf} from '../../../util/dateFormats';
import {localizeNumbers} from '../../../util/digits';
import {formatAmountOf} from '../formatAmountOf';

const kindOf = ({processingCode}: CreditTransactionRecord): string =>
  textOfCode('creditDossier.processingCode', processingCode);

/** One transaction as a picture to share. */
export const transactionReceipt = (transaction: CreditTransactionRecord): DrawnReceipt => {
  const {amount, currency, date, fee, referenceNumber, traceNumber} = transaction;
  // Numbers that the bank left out are handed on as undefined here, whereas `transactionText`
  // drops such lines itself.
  return {
    status: 'submitted',
    outcome: kindOf(transaction),
    title: i18n('share.shareFromTransactions'),
    date,
    amount: formatAmountOf(amount, currency),
    lines: [
      {label: i18n('creditDossier.fee'), value: formatAmountOf(fee, currency)},
      {label: i18n('creditDossier.referenceNumber'), value: referenceNumber},
      {label: i18n('creditDossier.traceNumber'), value: traceNumber},
    ],
  };
};

/** One transaction as a text to share. Amounts and numbers aren't written in the language's own digits. */
export const transactionText = (transaction: CreditTransactionRecord): string => {
  const {currency, date, referenceNumber, traceNumber} = transaction;
  // Tests for undefined and not for a falsy value, so a fee of 0 keeps its line while a missing
  // one has none.
  const sum = (amount: Amount | undefined) =>
    amount === undefined ? undefined : `${separateNumberWithCommas(amount)} ${getCurrencyName(currency)}`;
  // The order here is the order in the text. Only the time passes through `localizeNumbers`: in
  // Persian 07:05 becomes ۰۷:۰۵, while 1,500,000 stays as it is.
  const facts = [
    ['creditDossier.amount', sum(transaction.amount)],
    ['creditDossier.transactionTime', localizeNumbers(dateOf(date, 'W D A YYYY H:I'))],
    ['creditDossier.referenceNumber', referenceNumber],
    ['creditDossier.traceNumber', traceNumber],
    ['creditDossier.fee', sum(transaction.fee)],
  ] as const;
  // The filter applies to the facts alone, so the '' above them survives as a blank line. Every
  // line gets its own line break, the last one too.
  return [
    bankHeading(),
    i18n('share.shareFromTransactions'),
    '',
    kindOf(transaction),
    ...facts.filter(([, value]) => value !== undefined).map(([label, value]) => `${i18n(label)}: ${value}`),
  ]
    .map(line => `${line}\n`)
    .join('');
};
