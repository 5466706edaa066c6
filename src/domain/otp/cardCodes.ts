import {SessionManager} from '../../server/SessionManager';
import {isKnown, ownCards} from '../accounts/CachedList';
import {CardUtils} from '../accounts/CardUtils';

/**
 * Whether a card's second password can be a code from the customer's generator. Undefined if nobody knows: before login, or
 * if the bank doesn't say so of its cards.
 */
export const takesCodes = (pan: string): boolean | undefined => {
  const ownCard = ownCards.state.data.find(card => card.pan === pan);
  if (ownCard?.secondOtpStatus) return ownCard.secondOtpStatus === 'ACTIVE';
  const isOthers = !ownCard && SessionManager.isLogin() && isKnown(ownCards.state);
  return isOthers || !CardUtils.isLocalCard(pan) ? false : undefined;
};
