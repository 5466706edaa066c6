/*
 * Opens the payment dialog for a priced top-up and joins it to payTopUp, which does the paying.
 * The dialog shows the amount, currency and demands of the bank's preview, not those of the list.
 */
import {PaymentModal} from '../../../components/payment/PaymentModal';
import type {PaymentDraft} from '../../../components/payment/paymentDraft';
import {permittedSource} from '../../../domain/payment/permittedSource';
import {Permissions} from '../../../domain/permissions/Permissions';
import {payTopUp, type PricedTopUp} from './payTopUp';
import type {TopUpReceiptInputs} from './topUpReceipt';

export const openTopUpPayment = (
  order: PricedTopUp,
  paymentDraft: PaymentDraft,
  onPaid: (receipt: TopUpReceiptInputs) => void,
): void => {
  const {simNumber, preview} = order;
  new PaymentModal({
    ...permittedSource(Permissions.TOPUP_MOBILE, Permissions.TOPUP_MOBILE_BY_DEPOSIT),
    processType: 'PAYMENT',
    processDetailType: 'MOBILE',
    processDetailValue: simNumber,
    mobileNumber: simNumber,
    transactionType: 'depositTopupPayment',
    constraints: preview.constraints,
    otpChallengeValues: preview.otpChallengeValues,
    amount: preview.appliedAmount,
    currency: preview.currency,
    paymentDraft,
    // The receipt is passed on only after payTopUp resolves. If it rejects, onPaid isn't called
    // and the rejection goes back to the dialog.
    onDoPayment: async payment => onPaid(await payTopUp(order, payment)),
  }).show();
};
