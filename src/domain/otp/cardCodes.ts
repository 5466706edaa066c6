import {ownCards} from '../accounts/CachedList';

/**
 * Whether a card's second password is a code from a generator. Undefined if the bank hasn't said so: before login, of
 * somebody else's card, or if it never does.
 */
export const takesCodes = (pan: string): boolean | undefined => {
  const status = ownCards.state.data.find(card => card.pan === pan)?.secondOtpStatus;
  return status ? status === 'ACTIVE' : undefined;
};
