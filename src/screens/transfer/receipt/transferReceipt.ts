/*
 * Turns the data of a transfer into one receipt for the screen, the picture and the shared text.
 * Title, date and amount are worked out once and go both into the receipt and into the head of its
 * text. The other details become lines in the order in which they are shown, some of them only for
 * certain outputs.
 */
import type {Receipt, ReceiptLine} from '../../../components/receipt/receipt';
import {paymentTextHead} from '../../../components/receipt/receiptLines';
import type {TransferReceiptInfo} from '../../../domain/transfers/receiptInfo';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {maskPan} from '../../../util/cards';
import {KIND_TEXTS} from '../kindTexts';
import {logoOf} from '../logoOf';

/** A card number is partly hidden, with dashes between its groups. */
const format = (number: string, kind: DestinationKind): string =>
  kind === 'CARD' ? (maskPan(number).match(/.{1,4}/g) ?? []).join('-') : number;

/** A transfer to another bank is only submitted: the money arrives later. */
const isSubmitted = ({transferType}: Pick<TransferReceiptInfo, 'transferType'>): boolean =>
  transferType.startsWith('depositToIban');

export const transferReceipt = (info: TransferReceiptInfo): Receipt => {
  const {source, sourceType, destination, destinationType, amount, currency, commissionInfo, date} = info;
  // True for 'depositToIbanAch', false for 'cardToCard'. It decides the status, the outcome text
  // and whether the transfer type gets a line, so the three agree.
  const isLater = isSubmitted(info);
  const title = i18n('transfer.transferReceipt');
  const sum = formatAmountWithCurrency(amount, currency);
  // Used for two lines with different outputs: the text has the reason before the payment ID, the
  // screen and the picture have it after the commission. No output shows it twice.
  const reason = {label: i18n('transfer.reason'), value: info.reason?.description};
  // Entries may be false or undefined, or lack a value; they are not filtered here but left to
  // whatever reads the receipt. A card '1111222233334444' is written '1111-22**-****-4444', a
  // deposit or an IBAN in full.
  const lines: (ReceiptLine | false | undefined)[] = [
    {
      label: `${i18n('transfer.from')} ${i18n(KIND_TEXTS[sourceType])}`,
      value: format(source, sourceType),
      logo: logoOf(source, sourceType),
    },
    {
      label: `${i18n('transfer.to')} ${i18n(KIND_TEXTS[destinationType])}`,
      value: format(destination, destinationType),
      logo: logoOf(destination, destinationType),
    },
    {label: i18n('transfer.destinationName'), value: info.destinationOwnerFullName},
    isLater && {
      label: i18n('transfer.transferType'),
      value: i18n(`transfer.transferTypes.${info.transferType}`),
    },
    {...reason, only: ['text']},
    {label: i18n('transfer.payId'), value: info.payId},
    commissionInfo && {
      label: i18n('transfer.commissionAmount'),
      value: formatAmountWithCurrency(commissionInfo.amount, commissionInfo.currency),
    },
    {...reason, only: ['screen', 'picture']},
    {label: i18n('transfer.referenceNumber'), value: info.referenceNumber},
  ];
  return {
    status: isLater ? 'submitted' : 'done',
    outcome: i18n(isLater ? 'transfer.transferSubmitted' : 'transfer.successTransfer'),
    title,
    date,
    amount: sum,
    lines,
    textHead: paymentTextHead({title, timeLabel: 'transfer.transferTime', date, amount: sum}),
  };
};
