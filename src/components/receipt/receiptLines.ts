import type {PaidFrom} from '../../domain/payment/paidFrom';
import {i18n} from '../../i18n/i18n';
import {formatCardNumber} from '../../util/cards';
import {DateUtils} from '../../util/DateUtils';
import type {ReceiptLine} from './receipt';

export const sourceLine = ({type, value}: PaidFrom): ReceiptLine => ({
  label: i18n(`paymentSource.${type}`),
  value: type === 'CARD' ? formatCardNumber(value) : value,
});

/** For the shared text, which has no date above its lines. */
export const timeLine = (date: Date): ReceiptLine => {
  const {simpleDate2, simpleTime} = DateUtils.Formats;
  return {
    label: i18n('share.dateAndTime'),
    value: DateUtils.toLocaleDate(date, `${simpleDate2} - ${simpleTime}`),
    only: ['text'],
  };
};
