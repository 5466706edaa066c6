import type {PaidFrom} from '../../domain/payment/paidFrom';
import {bankHeading} from '../../i18n/bankName';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {formatCardNumber} from '../../util/cards';
import {dateOf, dayAndTimeOf, Formats} from '../../util/dateFormats';
import type {Receipt, ReceiptLine} from './receipt';

export const sourceLine = ({type, value}: PaidFrom): ReceiptLine => ({
  label: i18n(`paymentSource.${type}`),
  value: type === 'CARD' ? formatCardNumber(value) : value,
});

/** The lines of payer and payee. The shared text has them in reverse order. */
export const partyLines = (parties: readonly ReceiptLine[]): ReceiptLine[] => [
  ...parties.map((line): ReceiptLine => ({...line, only: ['screen', 'picture']})),
  ...parties.map((line): ReceiptLine => ({...line, only: ['text']})).reverse(),
];

/** The date as a line of the shared text only: screen and picture show it above the lines. */
export const timeLine = (date: Receipt['date']): ReceiptLine => ({
  label: i18n('share.dateAndTime'),
  value: date === undefined ? undefined : dayAndTimeOf(date),
  only: ['text'],
});

interface PaymentHead {
  title: string;
  timeLabel: TextKey;
  /** Absent if it isn't known. */
  date: Receipt['date'];
  /** With its currency. */
  amount: string;
}

/** The first lines in the shared text of a transfer or an instalment. */
export const paymentTextHead = ({title, timeLabel, date, amount}: PaymentHead): Receipt['textHead'] => [
  bankHeading(),
  title,
  '',
  ...(date ? [`${i18n(timeLabel)}: ${dateOf(date, `${Formats.simpleDate2} ${Formats.simpleTime}`)}`] : []),
  `${i18n('transfer.amount')} ${amount}`,
];
