import type {Faults} from '../../core/Form';
import {isMobileNumber} from '../../domain/contacts/phoneNumbers';
import {i18n} from '../../i18n/i18n';
import {payableAmount} from '../../util/payableAmount';

/** What the customer fills in to order cash. */
export interface CashRequest {
  title: string;
  amount: string;
  depositNumber: string;
  /** The number of the person who takes the cash; used only if `isForOther`. */
  mobileNumber: string;
  isForOther: boolean;
}

/** Cash machines have no smaller notes. */
const NOTE = 10_000n;

const isInNotes = (amount: string, currency: string): boolean => {
  const payable = payableAmount(amount, currency);
  return payable !== undefined && /^\d+$/.test(payable) && BigInt(payable) % NOTE === 0n;
};

export const mobileFault = (mobileNumber: string): string | undefined =>
  isMobileNumber(mobileNumber) ? undefined : i18n('cardlessCash.mobileNumberInvalid');

/** Reports missing fields first: the other rules are checked once the form is complete. */
export const requestFaults = (request: CashRequest, currency: string): Faults<CashRequest> => {
  const {amount, isForOther, mobileNumber} = request;
  const needed = [
    'title',
    'amount',
    'depositNumber',
    ...(isForOther ? ['mobileNumber' as const] : []),
  ] as const;
  const missing = needed.filter(name => !request[name].trim());
  if (missing.length > 0)
    return Object.fromEntries(missing.map(name => [name, i18n('cardlessCash.completeTheFormError')]));
  return {
    amount: isInNotes(amount, currency) ? undefined : i18n('cardlessCash.completeTheFormAmountError'),
    mobileNumber: isForOther ? mobileFault(mobileNumber) : undefined,
  };
};
