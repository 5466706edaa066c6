/*
 * Turns the data of a paid top-up into the receipt that ReceiptView shows. It is a plain mapping
 * without requests or state; the inputs are what payTopUp returns, passed on as props of the
 * receipt screen.
 */
import type {Receipt} from '../../../components/receipt/receipt';
import {sourceLine, timeLine} from '../../../components/receipt/receiptLines';
import type {PaidFrom} from '../../../domain/payment/paidFrom';
import {i18n} from '../../../i18n/i18n';
import type {TopUpReceiptInfo} from '../../../server/services/topUp';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {lookOf} from './operatorLook';

export interface TopUpReceiptInputs {
  info: TopUpReceiptInfo;
  paymentSource: PaidFrom;
  simNumber: string;
}

export const topUpReceipt = ({info, paymentSource, simNumber}: TopUpReceiptInputs): Receipt => {
  const {operator, currency, referenceNumber, payDate: date} = info;
  // Undefined for an operator without a picture; the line of the phone number then has no logo.
  const {logo} = lookOf(operator.id);
  // What was really paid. It stands as the main amount and again in the total line, while the
  // nominal charge, info.amount, has a line of its own.
  const paid = formatAmountWithCurrency(info.appliedAmount, currency);
  const title = i18n('topUp.topUpReceiptScreen');
  return {
    status: 'done',
    outcome: `${i18n('topUp.successStatusReceipt')} ${operator.title}`,
    title,
    date,
    amount: paid,
    lines: [
      {label: i18n('topUp.phoneNumberTitle'), value: simNumber, logo},
      {label: i18n('topUp.chargeAmountTitle'), value: formatAmountWithCurrency(info.amount, currency)},
      {label: i18n('topUp.chargeTotalAmountTitle'), value: paid},
      timeLine(date),
      {label: i18n('topUp.operator'), value: operator.title},
      {...sourceLine(paymentSource), only: ['screen']},
      {label: i18n('topUp.TrackingNumber'), value: referenceNumber},
    ],
    textHead: [title],
  };
};
