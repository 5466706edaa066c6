import type {PaidFrom} from '../../domain/payment/paidFrom';
import {i18n} from '../../i18n/i18n';
import {formatCardNumber} from '../../util/cards';
import {dayAndTimeOf} from '../../util/dateFormats';
import type {ReceiptLine} from './receipt';

export const sourceLine = ({type, value}: PaidFrom): ReceiptLine => ({
  label: i18n(`paymentSource.${type}`),
  value: type === 'CARD' ? formatCardNumber(value) : value,
});

/** For the shared text, which has no date above its lines. */
export const timeLine = (date: Date): ReceiptLine => ({
  label: i18n('share.dateAndTime'),
  value: dayAndTimeOf(date),
  only: ['text'],
});
