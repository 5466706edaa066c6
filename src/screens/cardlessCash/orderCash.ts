import {payInDoubt} from '../../domain/payment/payInDoubt';
import type {PaymentOptions} from '../../domain/payment/PaymentOptions';
import {asOneChange} from '../../server/changesUnderWay';
import {requireResult} from '../../server/errors';
import {Services} from '../../server/Services';
import type {CardlessCashInfo} from '../../server/services/cardlessCash';
import type {CashRequest} from './cashRequest';
import {readOrdered} from './readOrders';

/** By this, an equal order is recognised. */
export const paymentOf = ({isForOther, mobileNumber, amount}: CashRequest): PaymentOptions => ({
  seenIn: 'cashOrders',
  amount,
  mobileNumber: isForOther ? mobileNumber : undefined,
});

/**
 * If the answer lacks the numbers that the cash machine asks for, the outcome counts as unknown. Whatever else it lacks
 * is as the customer has ordered it.
 */
const sendOrder = async ({isForOther, ...request}: CashRequest): Promise<CardlessCashInfo> => {
  const {data} = await Services.registerCardlessCash({...request, requestForOwner: !isForOther});
  const {title, amount, depositNumber, mobileNumber} = request;
  const receiverMobileNumber = isForOther ? mobileNumber : '';
  const ordered = requireResult(readOrdered(data));
  return {title, amount, depositNumber, receiverMobileNumber, ...ordered};
};

/** Whoever doesn't learn whether it was ordered, perhaps because the app was ended, is warned before they order it again. */
export const orderCash = (request: CashRequest): Promise<CardlessCashInfo> =>
  asOneChange(() => payInDoubt(paymentOf(request), 'cashOrders', () => sendOrder(request)));
