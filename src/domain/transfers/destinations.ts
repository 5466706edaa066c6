import type {TextKey} from '../../i18n/keys';
import {SessionManager} from '../../server/SessionManager';
import {CardUtils} from '../accounts/CardUtils';
import {DepositUtils} from '../accounts/DepositUtils';
import type {DestinationKind} from './types';

const faultOfDeposit = (depositNumber: string, currency: string): TextKey | undefined => {
  const own = DepositUtils.getDepositObjectByDepositNumber(depositNumber);
  if (!own) return undefined;
  if (!own.canBeDestination) return 'transfer.validation.depositCanNotBeDestination';
  return own.currency === currency ? undefined : 'transfer.validation.destinationDepositCurrencyIsNotValid';
};

const faultOfCard = (pan: string, currency: string): TextKey | undefined => {
  const own = CardUtils.getCardItemByPan(pan, CardUtils.getAfterLoginCardsFromCache('user').data);
  if (!own) return undefined;
  if (own.type !== 'DEBIT' || own.depositCanBeDestination === false)
    return 'transfer.validation.cardCanNotBeDestination';
  // If the card's deposit isn't known, the bank must check the currency.
  return own.balanceCurrency && own.balanceCurrency !== currency
    ? 'transfer.validation.destinationCardCurrencyIsNotValid'
    : undefined;
};

/**
 * Why the customer's own account can't receive money in this currency. Undefined if it can, and for the accounts of
 * others, which only the bank can check.
 */
export const getDestinationFault = (
  kind: DestinationKind,
  number: string,
  currency: string,
): TextKey | undefined => {
  if (!SessionManager.isLogin() || kind === 'IBAN') return undefined;
  return (kind === 'CARD' ? faultOfCard : faultOfDeposit)(number, currency);
};
