import type {Receipt} from '../../../components/receipt/receipt';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {i18n} from '../../../i18n/i18n';
import type {TopUpReceiptInfo} from '../../../server/services/topUp';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {formatCardNumber} from '../../../util/cards';
import {DateUtils} from '../../../util/DateUtils';
import {lookOf} from './operatorLook';

export interface TopUpReceiptInputs {
  info: TopUpReceiptInfo;
  /** The card or deposit number. */
  paymentSource: {type: PaymentInfo['paymentSource']; value: string};
  simNumber: string;
}

export const topUpReceipt = ({info, paymentSource, simNumber}: TopUpReceiptInputs): Receipt => {
  const {operator, currency, referenceNumber} = info;
  const {type, value} = paymentSource;
  const {color, logo} = lookOf(operator.id);
  const paid = formatAmountWithCurrency(info.appliedAmount, currency);
  const date = info.payDate ? DateUtils.resolveDate(info.payDate) : undefined;
  const {simpleDate2, simpleTime} = DateUtils.Formats;
  const title = i18n('topUp.topUpReceiptScreen');
  return {
    status: 'done',
    outcome: `${i18n('topUp.successStatusReceipt')} ${operator.title}`,
    title,
    date,
    amount: paid,
    color,
    lines: [
      {label: i18n('topUp.phoneNumberTitle'), value: simNumber, logo},
      {label: i18n('topUp.chargeAmountTitle'), value: formatAmountWithCurrency(info.amount, currency)},
      {label: i18n('topUp.chargeTotalAmountTitle'), value: paid},
      date && {
        label: i18n('share.dateAndTime'),
        value: `${DateUtils.toLocaleDate(date, simpleDate2)} - ${DateUtils.toLocaleDate(date, simpleTime)}`,
        only: ['text'],
      },
      {label: i18n('topUp.operator'), value: operator.title},
      {
        label: i18n(`paymentSource.${type}`),
        value: type === 'CARD' ? formatCardNumber(value) : value,
        only: ['screen'],
      },
      {label: i18n('topUp.TrackingNumber'), value: referenceNumber},
    ],
    textHead: [title],
  };
};
