import type {CardlessCashInfo} from '../../server/services/cardlessCash';

/** Somebody else takes the cash; for the customer the bank has zeros in the number's place. */
export const isForOther = ({receiverMobileNumber}: Pick<CardlessCashInfo, 'receiverMobileNumber'>): boolean =>
  Number(receiverMobileNumber) !== 0;
