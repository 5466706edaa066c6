/*
 * Describes the card transactions for the general report screens. Because filterScreen is set, the
 * menu opens the filter first, and its search leads to ReportDetails, which sends the request,
 * reads the entries and draws them. The bank's pages run from old to new, so each is reversed
 * after reading. The details and the rows take status and icon from the same helpers and thus
 * agree.
 */
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {i18n} from '../../../i18n/i18n';
import type {CardTransactionItem} from '../../../server/services/reportItems';
import {Colors} from '../../../theme/Colors';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Icons} from '../../../theme/Icons';
import {formatAmountWithCurrency, sentAmount} from '../../../util/amounts';
import {dayAt} from '../../../util/dates';
import {formatCardNumber} from '../../../util/cards';
import {
  asSent,
  code,
  flag,
  moment,
  number,
  record,
  reference,
  text,
  withDefault,
} from '../../../util/readers';
import {lastSecond} from '../filterRules';
import type {Report} from '../Report';
import {ReportRow} from '../ReportRow';
import {statusIcon, statusOf} from './cardTransactionFacts';
import {CardTransactionsFilterForm} from './CardTransactionsFilterForm';

/** Everything that was done with one of the customer's cards. */
export const cardTransactions: Report<CardTransactionItem> = {
  title: 'transfer.transferTypes.cardTransactions',
  icon: Icons.cards,
  component: ComponentNames.getCardPayments,
  url: 'card/detailTransactionList',
  filterScreen: 'kolva-mobileApp.CardTransactions',
  reversesPages: true,
  readItem: record<CardTransactionItem>(
    {
      pan: withDefault(text, ''),
      amount: withDefault(asSent(number), ''),
      transactionDate: withDefault(moment, ''),
      cardTransactionType: withDefault(code(), 'OTHER'),
    },
    {isSystemReturn: flag, opponentCardPan: text, referenceNumber: reference, traceNumber: reference},
  ),
  // Entries without a reference have no key in the list, as ReportDetails makes one just for those
  // that have it.
  referenceOf: ({referenceNumber}) => referenceNumber,
  FilterForm: CardTransactionsFilterForm,
  // Here the days are sent as milliseconds since 1970, not as dates like in the interbank report.
  // A day that isn't filled in stays undefined through the optional call. The last day goes
  // through lastSecond, the first through dayAt; swapping them would change which transactions
  // fall into the period. The card is called cardPan in the filter but pan at the bank.
  toRequest: filter => ({
    pan: filter.cardPan,
    opponentCardPan: filter.opponentCardPan,
    fromDate: dayAt(filter.fromDate)?.getTime(),
    toDate: lastSecond(filter.toDate)?.getTime(),
    fromAmount: sentAmount(filter.fromAmount),
    toAmount: sentAmount(filter.toAmount),
    referenceNumber: filter.referenceId,
  }),
  // The row names the customer's own card; the other card is shown in the details. The colour is
  // chosen by the same flag as the icon and the text, so a returned transaction is marked as
  // failed in all three. The details get just the item, without getReport, since nothing there
  // changes the list.
  renderItem: (item, list) => {
    return (
      <ReportRow
        dateLabel={i18n('transferReport.transactionDate')}
        date={item.transactionDate}
        logo={CustomerImages.textLessLogo}
        lines={[
          [i18n('transferReport.cardNumber'), formatCardNumber(item.pan)],
          [i18n('transferReport.amount'), formatAmountWithCurrency(item.amount)],
        ]}
        status={{
          icon: statusIcon(item),
          color: item.isSystemReturn ? Colors.failedTextColor : Colors.succeedTextColor,
          text: i18n(`transferReport.cardTransferStatus.${statusOf(item)}`),
        }}
        onPress={() =>
          list.navigateTo('kolva-mobileApp.CardTransactionItemDetail', {
            title: i18n('transferReport.report'),
            isModal: true,
            passProps: {item},
          })
        }
      />
    );
  },
};
