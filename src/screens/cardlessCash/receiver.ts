import type {CardlessCashInfo} from '../../server/services/cardlessCash';

/** Whether somebody else takes the cash. If the customer does, the bank sends zeros as the number. */
export const isForOther = ({receiverMobileNumber}: Pick<CardlessCashInfo, 'receiverMobileNumber'>): boolean =>
  Number(receiverMobileNumber) !== 0;
