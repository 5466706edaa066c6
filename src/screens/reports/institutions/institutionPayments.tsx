/*
 * Describes the report of payments to an institution for the common report screens.
 * InstitutionFilterForm gives the filter, toRequest turns it into the bank's parameters, and
 * readItem and renderItem handle what comes back. The request depends on the institution list in
 * the global store, which has to be loaded before the chosen id can be found.
 */
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {i18n} from '../../../i18n/i18n';
import type {InstitutionPaymentItem} from '../../../server/services/reportItems';
import {Icons} from '../../../theme/Icons';
import {formatAmountWithCurrency, sentAmount} from '../../../util/amounts';
import {dayAt} from '../../../util/dates';
import {asSent, currency, moment, number, record, reference, text, withDefault} from '../../../util/readers';
import {withoutUnseen} from '../../../util/texts';
import {dayEnd} from '../filterRules';
import {findEntry} from '../offeredEntries';
import type {Report} from '../Report';
import {ReportRow} from '../ReportRow';
import {InstitutionFilterForm} from './InstitutionFilterForm';

/** Payments to an institution, made with its payment ids. */
export const institutionPayments: Report<InstitutionPaymentItem> = {
  title: 'transfer.transferTypes.paymentByInstitutionId',
  icon: Icons.institution,
  component: ComponentNames.institutionStatement,
  url: 'report/transfer/institution/statement',
  filterScreen: 'kolva-mobileApp.PaymentByInstitutionId',
  readItem: record<InstitutionPaymentItem>(
    {
      amount: withDefault(asSent(number), ''),
      currency,
      transactionDate: withDefault(moment, ''),
      referenceNumber: withDefault(reference, ''),
    },
    {paymentId: text, description: text},
  ),
  // referenceNumber has a default, so unlike the references of the standing order reports it is
  // not undefined.
  referenceOf: ({referenceNumber}) => referenceNumber,
  FilterForm: InstitutionFilterForm,
  // The filter holds the id as a string, while the bank gets the id in the type it sent. For an
  // entry with the number 12, the filter holds '12', findEntry matches it through String, and 12
  // is sent. If the list isn't loaded, institutionId is undefined. dayEnd keeps payments made
  // later on the last day in the result, and withoutUnseen runs only on a payment id that was
  // typed.
  toRequest: filter => ({
    institutionId: findEntry('institutionList', filter.institution)?.id,
    fromAmount: sentAmount(filter.fromAmount),
    toAmount: sentAmount(filter.toAmount),
    fromDate: dayAt(filter.fromDate),
    toDate: dayEnd(filter.toDate),
    referenceNumber: filter.referenceId,
    paymentId: filter.paymentId && withoutUnseen(filter.paymentId),
  }),
  // The payment id and the description are optional, so their lines may have an undefined value.
  renderItem: item => (
    <ReportRow
      dateLabel={i18n('transferReport.transactionDate')}
      date={item.transactionDate}
      lines={[
        [i18n('transferReport.amount'), formatAmountWithCurrency(item.amount, item.currency)],
        [i18n('transferReport.referenceNumber'), item.referenceNumber],
        [i18n('transferReport.paymentId'), item.paymentId],
        [i18n('transferReport.description'), item.description],
      ]}
    />
  ),
};
