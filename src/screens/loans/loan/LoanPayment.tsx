/*
 * Takes an order to pay for a loan through preview, payment sheet and receipt. A new `order` opens
 * the sheet, after a preview if the deposit is already known, otherwise at once with an empty one.
 * When the customer goes on in the sheet, `goOn` gets the preview for the chosen deposit, and
 * `pay` then uses the preview kept in state. `isForIban` decides throughout whether the order is
 * handled as a transfer or as a loan payment.
 */
import {useEffect, useRef, useState} from 'react';
import {PaymentModal} from '../../../components/payment/PaymentModal';
import {LatestOnly} from '../../../core/LatestOnly';
import {useInquiry} from '../../../core/useInquiry';
import {showAlert} from '../../../core/overlays/show';
import type {DepositItem} from '../../../domain/accounts/DepositItem';
import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import type {GivenSource} from '../../../domain/payment/PaymentOptions';
import {rememberExpiry} from '../../../domain/payment/rememberExpiry';
import {getTransferMessage} from '../../../domain/transfers/failures';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {
  isForIban,
  payLoan,
  previewLoanPayment,
  type LoanOrder,
  type LoanPreview,
  type LoanReceiptInfo,
} from './loanPayment';

/** What the customer pays now; with a deposit when the bank is to take it from there, as it does by itself. */
export type OpenOrder = LoanOrder & {depositNumber?: string};

interface LoanPaymentProps {
  /** A new one opens the payment sheet. */
  order: OpenOrder | undefined;
  /** The bank is asked before the sheet opens. */
  onAsking: (isAsking: boolean) => void;
  onPaid: (receipt: LoanReceiptInfo) => void;
  /** The payment sheet has gone, whatever became of the payment. */
  onClose?: () => void;
}

/**
 * Has a single button and returns nothing to wait for, so the flow goes on beneath the alert.
 */
const warnOfUnknownOwner = (): void =>
  showAlert({
    title: i18n('general.alert'),
    message: i18n('transfer.continueIfYouAreSure'),
    buttons: [{text: i18n('general.confirm'), style: 'warning'}],
  });

/**
 * A known deposit fixes the source completely. Without one, an IBAN order still fixes the kind to
 * deposit, and for another loan the empty object leaves the source open.
 */
const sourceOf = ({depositNumber, ...order}: OpenOrder): GivenSource => {
  if (depositNumber) return {sourceType: 'DEPOSIT', source: {depositNumber}};
  return isForIban(order) ? {sourceType: 'DEPOSIT'} : {};
};

/** Pays for a loan: the customer's own, somebody else's, or one of another bank. */
export const LoanPayment = ({order, onAsking, onPaid, onClose}: LoanPaymentProps) => {
  const sheet = useRef<PaymentModal>(null);
  const [preview, setPreview] = useState<LoanPreview>({});
  // The initializer function makes one `LatestOnly` for the life of the component, so requests
  // from different renders are compared with each other.
  const [previews] = useState(() => new LatestOnly());
  const {isAsking, ask} = useInquiry();
  useEffect(() => onAsking(isAsking), [isAsking, onAsking]);

  useEffect(() => {
    if (!order) return;
    // Comes first, so that a preview still under way for the previous order can't replace the one
    // of this order.
    previews.forget();
    const open = (first: LoanPreview) => {
      setPreview(first);
      sheet.current?.show();
    };
    // Here `open` runs once the preview has arrived, so the sheet appears with the bank's answer
    // already in it.
    if (order.depositNumber) void ask(() => previewLoanPayment(order, order.depositNumber), open);
    else open({});
    // Only another order opens the sheet.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [order]);

  if (!order) return null;
  const isTransfer = isForIban(order);
  const transactionType = isTransfer ? 'depositToIbanAch' : 'depositLoanPayment';
  const {bankName, destination, ...demands} = preview;

  // A card payment has no deposit, so the preview is then asked for without a deposit number.
  const goOn = async (_source: 'CARD' | 'DEPOSIT', deposit?: DepositItem) => {
    const isLatest = previews.ask();
    const next = await previewLoanPayment(order, deposit?.depositNumber);
    // The customer may have closed the sheet or chosen again during the wait. A late answer must
    // neither warn nor overwrite the newer preview.
    if (!isLatest()) return;
    if (isTransfer && !next.destination?.fullName) warnOfUnknownOwner();
    setPreview(next);
  };
  const pay = async (payment: PaymentInfo) => {
    // If `payLoan` fails, the await throws: no receipt is shown, no expiry is remembered, and the
    // error goes to the sheet.
    onPaid(await payLoan(order, preview, payment));
    rememberExpiry(payment);
  };
  // The configuration may be absent or have no reason; both texts are then empty strings, not
  // undefined.
  const {code = '', description = ''} = GlobalStore.get(KEYS.LOAN_CONFIG)?.reason ?? {};
  return (
    <PaymentModal
      ref={sheet}
      {...demands}
      {...sourceOf(order)}
      processType="PAYMENT"
      processDetailType="TEXT"
      processDetailValue={bankName}
      transactionType={transactionType}
      {...(isTransfer
        ? {destination: order.destination, destinationName: destination?.fullName}
        : {loanPayId: order.destination})}
      predefinedTransferReason={{code, description}}
      amount={order.amount}
      currency={order.currency}
      texts={isTransfer ? error => getTransferMessage(error, 'depositToIbanAch') : 'loan.exceptions'}
      beforeContinuePromiseCall={goOn}
      onDoPayment={pay}
      onClose={() => {
        // Drops a preview still under way, so its answer can't raise the owner alert after the
        // sheet has gone.
        previews.forget();
        onClose?.();
      }}
    />
  );
};
