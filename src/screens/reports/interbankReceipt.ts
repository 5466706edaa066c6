/*
 * Builds one receipt layout for both kinds of interbank transfer, ACH and RTGS. The caller
 * supplies what differs between them, such as the title, the state and the receiver line, and the
 * item supplies the accounts, the amount and the references.
 */
import type {Receipt, ReceiptLine} from '../../components/receipt/receipt';
import {IbanUtils} from '../../domain/accounts/IbanUtils';
import {i18n} from '../../i18n/i18n';
import type {AchReportItem, RtgsReportItem} from '../../server/services/reportItems';
import type {ServerDate} from '../../server/values';
import {formatAmountWithCurrency} from '../../util/amounts';
import {dayWhen} from '../../util/dateFormats';
import {logoOfBank} from './logoOfBank';

interface InterbankTransfer {
  title: string;
  date: ServerDate;
  /** The state of the transfer in words. `status` is absent if the app doesn't know the state. */
  state: string;
  /**
   * Left undefined, it becomes 'submitted' through the default in interbankReceipt, while state
   * still gives the words.
   */
  status?: Receipt['status'];
  icon?: string;
  /**
   * The caller can't set only, because interbankReceipt limits this line to the screen and the
   * picture itself.
   */
  receiver: Pick<ReceiptLine, 'label' | 'value'>;
}

/** The receipt of a transfer to another bank, to show and to share. */
export const interbankReceipt = (
  item: AchReportItem | RtgsReportItem,
  {title, date, state, status = 'submitted', icon, receiver}: InterbankTransfer,
): Receipt => {
  const amount = formatAmountWithCurrency(item.amount, item.currency);
  // Amount, date and state have their own places at the top of the receipt, so their lines are
  // limited to 'text' and don't show twice elsewhere. The destination logo comes from the bank
  // code in the item, the source logo from the IBAN itself; either may be undefined.
  return {
    status,
    outcome: state,
    icon,
    title,
    date,
    amount,
    lines: [
      {
        label: i18n('transferReport.destinationIbanNumber'),
        value: item.destinationIbanNumber,
        logo: logoOfBank(item.destinationBank),
      },
      {
        label: i18n('transferReport.sourceIbanNumber'),
        value: item.sourceIbanNumber,
        logo: IbanUtils.getBaseInfo(item.sourceIbanNumber)?.logo,
      },
      {...receiver, only: ['screen', 'picture']},
      {label: i18n('transferReport.amount'), value: amount, only: ['text']},
      {label: i18n('transferReport.registerDate'), value: dayWhen(date), only: ['text']},
      {label: i18n('transferReport.transferStatus'), value: state, only: ['text']},
      {label: i18n('transferReport.referenceNumber'), value: item.referenceNumber},
      {label: i18n('transfer.payId'), value: item.factorNumber, only: ['screen', 'picture']},
      {label: i18n('transferReport.description'), value: item.description, only: ['screen']},
    ],
    textHead: [title],
  };
};
