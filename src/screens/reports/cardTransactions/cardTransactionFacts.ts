/*
 * Builds the receipt of a card transaction, and gives the list its status and icon. Everything
 * about the outcome follows from isSystemReturn: a returned transaction counts as failed, any
 * other as done, also when the bank sent no flag.
 */
import type {Receipt} from '../../../components/receipt/receipt';
import {CardUtils} from '../../../domain/accounts/CardUtils';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {CardTransactionItem} from '../../../server/services/reportItems';
import {Icons} from '../../../theme/Icons';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {formatCardNumber} from '../../../util/cards';
import {dayWhen} from '../../../util/dateFormats';

/**
 * The constant types keep the two literals apart, so the text key built from them can be checked
 * by the compiler.
 */
export const statusOf = ({isSystemReturn}: CardTransactionItem) =>
  isSystemReturn ? ('UNSUCCESSFUL' as const) : ('SUCCESSFUL' as const);

/**
 * The success key here is FINISHED, not SUCCESSFUL as in statusOf, because the icons are keyed by
 * other names.
 */
export const statusIcon = ({isSystemReturn}: CardTransactionItem): string =>
  Icons.continuousTransferStatus[isSystemReturn ? 'UNSUCCESSFUL' : 'FINISHED'];

/**
 * Gives undefined instead of a line when there is no card number. The value is formatted for
 * reading, while textValue keeps the number as it came.
 */
const cardLine = (label: string, pan?: string) =>
  pan
    ? {label, value: formatCardNumber(pan), textValue: pan, logo: CardUtils.getBaseInfo(pan)?.logo}
    : undefined;

/** The facts of a card's transaction, to show and to share. */
export const cardTransactionFacts = (item: CardTransactionItem): Receipt => {
  const title = i18n('transferReport.cardTransactions');
  const outcome = i18n(`transferReport.cardTransferStatus.${statusOf(item)}`);
  const amount = formatAmountWithCurrency(item.amount);
  // Amount, date and outcome have fields of their own, so their lines are limited to the shared
  // text. The transfer type is left out of that text, and the document number appears on the
  // screen alone.
  return {
    status: item.isSystemReturn ? 'failed' : 'done',
    outcome,
    icon: statusIcon(item),
    title,
    date: item.transactionDate,
    amount,
    lines: [
      cardLine(i18n('transferReport.sourceCard'), item.pan),
      cardLine(i18n('transferReport.destinationCard'), item.opponentCardPan),
      {label: i18n('transferReport.amount'), value: amount, only: ['text']},
      {
        label: i18n('transferReport.transactionDate'),
        value: dayWhen(item.transactionDate),
        only: ['text'],
      },
      {
        label: i18n('transferReport.transferType'),
        value: textOfCode('transferReport.cardTransactionTypes', item.cardTransactionType),
        only: ['screen', 'picture'],
      },
      {label: i18n('transferReport.transferStatus'), value: outcome, only: ['text']},
      {label: i18n('transferReport.referenceNumber'), value: item.referenceNumber},
      {label: i18n('transferReport.docNumber'), value: item.traceNumber, only: ['screen']},
    ],
    textHead: [title],
  };
};
