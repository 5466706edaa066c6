import {sendChange} from '../../server/changesUnderWay';
import {requireResult} from '../../server/errors';
import {Services} from '../../server/Services';
import type {CardlessCashInfo} from '../../server/services/cardlessCash';
import type {CashRequest} from './cashRequest';
import {readOrdered} from './readOrders';

/** If the answer lacks the numbers that the cash machine asks for, the outcome counts as unknown. */
export const orderCash = ({isForOther, ...request}: CashRequest): Promise<CardlessCashInfo> =>
  sendChange(async () => {
    const {data} = await Services.registerCardlessCash({...request, requestForOwner: !isForOther});
    return requireResult(readOrdered(data));
  });
