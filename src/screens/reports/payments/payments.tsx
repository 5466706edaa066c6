/*
 * Describes the report of paid bills and services for the common report screens.
 * PaymentsFilterForm yields the filter, toRequest renames its values for the bank, and each item
 * that readItem returns is drawn by PaymentRow.
 */
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import type {PaymentReportItem} from '../../../server/services/reportItems';
import {Icons} from '../../../theme/Icons';
import {sentAmount} from '../../../util/amounts';
import {dayAt} from '../../../util/dates';
import {asSent, code, moment, number, record, reference, text, withDefault} from '../../../util/readers';
import {dayEnd} from '../filterRules';
import type {Report} from '../Report';
import {PaymentRow} from './PaymentRow';
import {PaymentsFilterForm} from './PaymentsFilterForm';

/** Bills and other services that were paid with a card or from a deposit. */
export const payments: Report<PaymentReportItem> = {
  title: 'transfer.transferTypes.payments',
  icon: Icons.reportPayments,
  component: ComponentNames.getCardPayments,
  url: 'report/transfer/card/payments',
  filterScreen: 'kolva-mobileApp.BIllAndThirdPartyPayments',
  reversesPages: true,
  readItem: record<PaymentReportItem>(
    {
      paymentAmount: withDefault(asSent(number), ''),
      paymentDate: withDefault(moment, ''),
      referenceNumber: withDefault(reference, ''),
    },
    {paymentClient: code(), billType: code(), paymentServiceName: text},
  ),
  referenceOf: ({referenceNumber}) => referenceNumber,
  FilterForm: PaymentsFilterForm,
  // The form lets only one of depositNumber and cardPan be chosen, so the other has no value here.
  // The last day is sent with its closing time through dayEnd, so that payments made during that
  // day still count.
  toRequest: filter => ({
    depositNumber: filter.depositNumber,
    cardPan: filter.cardPan,
    paymentClientTypes: filter.paymentType,
    fromPaymentDate: dayAt(filter.fromDate),
    toPaymentDate: dayEnd(filter.toDate),
    fromPaymentAmount: sentAmount(filter.fromAmount),
    toPaymentAmount: sentAmount(filter.toAmount),
    referenceNumber: filter.referenceId,
  }),
  // Rendered as a component and not called as a function, because PaymentRow uses a hook to keep a
  // ref of its own for each row.
  renderItem: item => <PaymentRow item={item} />,
};
