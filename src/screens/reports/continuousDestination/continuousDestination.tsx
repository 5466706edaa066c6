/*
 * Describes the report of transfers that reached the customer's deposits through standing orders.
 * readItem turns each raw entry into an item, renderItem shows it, and toRequest translates the
 * values of ContinuousDestinationFilterForm into the bank's parameters. The rows have no status
 * and no actions, so nothing further opens from them.
 */
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {i18n} from '../../../i18n/i18n';
import type {ContinuousDestinationItem} from '../../../server/services/reportItems';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Icons} from '../../../theme/Icons';
import {formatAmountWithCurrency, sentAmount} from '../../../util/amounts';
import {asSent, moment, number, record, text, withDefault} from '../../../util/readers';
import type {Report} from '../Report';
import {ReportRow} from '../ReportRow';
import {ContinuousDestinationFilterForm} from './ContinuousDestinationFilterForm';

/**
 * Used for both the requested and the transferred amount, which can differ and are therefore read
 * and shown separately.
 */
const amount = withDefault(asSent(number), '');
const anyText = withDefault(text, '');

/** What the customer has received by other people's standing orders. */
export const continuousDestination: Report<ContinuousDestinationItem> = {
  title: 'transfer.transferTypes.continuousDestination',
  icon: Icons.reportContinuousToCustomer,
  component: ComponentNames.continuousDestinationReport,
  url: 'report/transfer/continuous/destinationTransferList',
  readItem: record<ContinuousDestinationItem>(
    {
      destinationDeposit: anyText,
      sourceDeposit: anyText,
      requestedAmount: amount,
      transferredAmount: amount,
      currency: anyText,
      transactionDate: withDefault(moment, ''),
    },
    {sourceDepositOwnerName: text, docNumber: text},
  ),
  // docNumber is optional, so the reference can be undefined.
  referenceOf: ({docNumber}) => docNumber,
  FilterForm: ContinuousDestinationFilterForm,
  // The shared filter names get their meaning here: depositNumber is the receiving deposit, and
  // the two dates limit the day of the transaction. In continuous.tsx the same dates are sent as
  // the start and end of the order.
  toRequest: filter => ({
    destinationDepositNumber: filter.depositNumber,
    transactionDateFrom: filter.fromDate,
    transactionDateTo: filter.toDate,
    minAmount: sentAmount(filter.fromAmount),
    maxAmount: sentAmount(filter.toAmount),
    serial: filter.serial,
  }),
  // The owner's name and the document number may be undefined and are passed on like that. Both
  // amounts use the one currency of the item.
  renderItem: item => (
    <ReportRow
      dateLabel={i18n('transferReport.transactionDate')}
      date={item.transactionDate}
      logo={CustomerImages.textLessLogo}
      lines={[
        [i18n('transferReport.destinationDepositNumber'), item.destinationDeposit],
        [i18n('transferReport.sourceDepositNumber'), item.sourceDeposit],
        [i18n('transferReport.sourceNameFamily'), item.sourceDepositOwnerName],
        [i18n('transferReport.docNumber'), item.docNumber],
        [
          i18n('transferReport.requestedAmount'),
          formatAmountWithCurrency(item.requestedAmount, item.currency),
        ],
        [
          i18n('transferReport.transferredAmount'),
          formatAmountWithCurrency(item.transferredAmount, item.currency),
        ],
      ]}
    />
  ),
};
