import {PaymentModal} from '../../components/payment/PaymentModal';
import type {PaymentModalProps} from '../../components/payment/props';
import {ownCards} from '../../domain/accounts/CachedList';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import type {GivenSource} from '../../domain/payment/PaymentOptions';
import {getTransferMessage} from '../../domain/transfers/failures';
import {
  payTransfer,
  toPaymentOptions,
  type Owner,
  type PlannedTransfer,
} from '../../domain/transfers/payTransfer';
import type {TransferReceiptInfo} from '../../domain/transfers/receiptInfo';
import type {PreviewedTransfer} from '../../domain/transfers/TransferUtils';
import {TRANSFERS} from '../../domain/transfers/types';

/** An own card first: the expiry of a saved copy may be missing, or from before the card was renewed. */
const cardOf = (pan: string) =>
  CardUtils.getCardItemByPan(pan, ownCards.state.data) ?? CardUtils.getCardItemByPan(pan) ?? {pan};

/** The customer's card or deposit with that number; only the number if it isn't loaded. */
const sourceOf = ({source, transferType}: PlannedTransfer): GivenSource =>
  TRANSFERS[transferType].sourceType === 'CARD'
    ? {sourceType: 'CARD', source: cardOf(source)}
    : {
        sourceType: 'DEPOSIT',
        source: DepositUtils.getDepositObjectByDepositNumber(source) ?? {depositNumber: source},
      };

interface TransferPayment extends Pick<PaymentModalProps, 'paymentDraft'> {
  onTransferred: (receipt: TransferReceiptInfo) => void;
}

/** Opens the payment sheet for a transfer that the bank has previewed. */
export const openTransferPayment = (
  transfer: PlannedTransfer,
  preview: PreviewedTransfer,
  owner: Owner,
  {paymentDraft, onTransferred}: TransferPayment,
): void =>
  new PaymentModal({
    ...toPaymentOptions(transfer, preview, owner),
    ...sourceOf(transfer),
    paymentDraft,
    texts: error => getTransferMessage(error, transfer.transferType),
    onDoPayment: async payment => onTransferred(await payTransfer(transfer, preview, owner, payment)),
  }).show();
