import {requireResult} from '../../server/errors';
import {Services} from '../../server/Services';
import type {CardlessCashInfo} from '../../server/services/cardlessCash';
import type {CashRequest} from './cashRequest';
import {readOrdered} from './readOrders';

/**
 * If the answer lacks the numbers that the cash machine asks for, the outcome counts as unknown. Whatever else it lacks
 * is as the customer has ordered it.
 */
export const orderCash = async ({isForOther, ...request}: CashRequest): Promise<CardlessCashInfo> => {
  const {data} = await Services.registerCardlessCash({...request, requestForOwner: !isForOther});
  const {title, amount, depositNumber, mobileNumber} = request;
  const receiverMobileNumber = isForOther ? mobileNumber : '';
  const ordered = requireResult(readOrdered(data));
  return {title, amount, depositNumber, receiverMobileNumber, ...ordered};
};
