import type {Receipt} from '../../components/receipt/receipt';
import {i18n} from '../../i18n/i18n';
import type {CardlessCashInfo} from '../../server/services/cardlessCash';
import {formatAmountWithCurrency} from '../../util/amounts';
import {Formats, toLocaleDate} from '../../util/dateFormats';
import {resolveDate} from '../../util/dates';
import {isForOther} from './receiver';

/** On the screen, code and trace number stand above the other facts. */
export const cashReceipt = (order: CardlessCashInfo, date: Date): Receipt => ({
  status: 'done',
  outcome: i18n('cardlessCash.registerSuccess'),
  title: i18n('cardlessCash.registerNewRequestReceipt'),
  date,
  amount: formatAmountWithCurrency(order.amount, order.currency),
  lines: [
    {label: i18n('cardlessCash.title'), value: order.title},
    {label: i18n('cardlessCash.fromDeposit'), value: order.depositNumber, only: ['screen', 'picture']},
    {
      label: i18n('cardlessCash.registeredAmount'),
      value: order.amount === '' ? undefined : formatAmountWithCurrency(order.amount, order.currency),
      only: ['text'],
    },
    {label: i18n('cardlessCash.passCode'), value: order.password, only: ['picture', 'text']},
    {
      label: i18n('cardlessCash.expireDate'),
      value: toLocaleDate(resolveDate(order.expirationDate), Formats.fullDate2),
      only: ['screen'],
    },
    {label: i18n('cardlessCash.referenceId'), value: order.referenceId},
    {label: i18n('cardlessCash.traceNumber'), value: order.traceNumber, only: ['picture', 'text']},
    isForOther(order) && {
      label: i18n('cardlessCash.receiverMobileNumber'),
      value: order.receiverMobileNumber,
    },
  ],
  textHead: [],
});
