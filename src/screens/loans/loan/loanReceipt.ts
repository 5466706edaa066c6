/*
 * Builds the receipt of a paid loan from what `payLoan` returns. `loanTransferType` steers it all:
 * `partiesOf` words the source and destination by it, and `loanReceipt` derives the status from
 * it, then adds the amount, commission and reference number around those lines.
 */
import {bankLook} from '../../../components/accounts/describeAccount';
import type {Receipt, ReceiptLine} from '../../../components/receipt/receipt';
import {partyLines, paymentTextHead} from '../../../components/receipt/receiptLines';
import {i18n} from '../../../i18n/i18n';
import {CustomerImages} from '../../../theme/CustomerImages';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {maskPan} from '../../../util/cards';
import type {LoanReceiptInfo} from './loanPayment';

/**
 * Lists the source before the destination, though the shared text names them in reverse.
 * `textLabel` and `textValue` replace the label and value in that text, so a transfer to an IBAN
 * can mask both numbers there and still keep them whole in `value`.
 */
const partiesOf = (info: LoanReceiptInfo): ReceiptLine[] => {
  const {loanTransferType, source, destination} = info;
  const logo = CustomerImages.textLessLogo;
  const from = i18n('transfer.from');
  const to = i18n('transfer.to');
  if (loanTransferType === 'depositToIban')
    return [
      {
        label: `${from} ${i18n('transfer.deposit')}`,
        value: source,
        textValue: maskPan(source),
        logo,
      },
      {
        label: `${to} ${i18n('transfer.iban')}`,
        value: destination,
        textValue: maskPan(destination),
        logo: bankLook(destination, 'IBAN')?.logo,
      },
      {label: i18n('transfer.destinationName'), value: info.destinationOwnerFullName},
    ];
  // After the return above, anything but a card is a deposit paying a loan number. A card number
  // is masked in `value` itself, so no form of the receipt gets it whole.
  const isByCard = loanTransferType === 'cardToLoanNumber';
  return [
    {
      label: i18n(isByCard ? 'loan.fromCard' : 'loan.fromDeposit'),
      textLabel: `${from} ${i18n(isByCard ? 'transfer.card' : 'transfer.deposit')}`,
      value: isByCard ? maskPan(source) : source,
      logo,
    },
    {label: i18n('loan.loanNumber'), textLabel: `${to} ${i18n('loan.loan')}`, value: destination, logo},
  ];
};

/** An IBAN means a loan of another bank, where the money arrives later. */
export const loanReceipt = (info: LoanReceiptInfo): Receipt => {
  const {commissionInfo, date} = info;
  // Sets both the status and the outcome below, so that they can't contradict each other.
  const isLater = info.loanTransferType === 'depositToIban';
  const title = i18n('loan.loanPaymentReceipt');
  const amount = formatAmountWithCurrency(info.amount, info.currency);
  // Without a commission, the first entry of `lines` is undefined instead of a line.
  return {
    status: isLater ? 'submitted' : 'done',
    outcome: i18n(isLater ? 'transfer.transferSubmitted' : 'loan.paymentSuccess'),
    title,
    date,
    amount,
    lines: [
      commissionInfo && {
        label: i18n('transfer.commissionAmount'),
        value: formatAmountWithCurrency(commissionInfo.amount, commissionInfo.currency),
        only: ['screen'],
      },
      ...partyLines(partiesOf(info)),
      {label: i18n('transfer.payId'), value: info.payId},
      {
        label: i18n('transfer.referenceNumber'),
        value: info.referenceNumber,
        only: ['screen', 'picture'],
      },
    ],
    textHead: paymentTextHead({title, timeLabel: 'loan.loanPaymentTime', date, amount}),
  };
};
