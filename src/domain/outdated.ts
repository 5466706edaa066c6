import {onReturn} from '../platform/presence';
import {isAwaitingPassword} from '../server/afterPassword';
import {afterChanges} from '../server/changesUnderWay';
import {forgetAnswers} from '../store/customerData';
import {OBSERVER_TOPICS, publish, subscribe} from '../store/topics';
import {expireAccounts} from './accounts/CachedList';

/**
 * What the bank has said holds for one visit: as long as the customer stays in the app, and the bank's session lasts.
 * After that a debt may have been paid elsewhere, a card blocked, a contact changed. So this forgets it, and has
 * everything in sight ask again; what is drawn stays until the new answer has come.
 *
 * Whoever keeps an answer of the bank lists its key among the `ANSWER_KEYS`, which are emptied here. Whoever draws one
 * asks again in `onReturn` of its screen, or with `onOutdated`; lists that come page by page do so by themselves.
 */
export const outdateAnswers = (): void => {
  forgetAnswers();
  expireAccounts();
  publish([OBSERVER_TOPICS.OUTDATED]);
};

/** Runs when what the bank has said may no longer hold. Returns a function that ends this. */
export const onOutdated = (askAgain: () => void): (() => void) => {
  const subscription = subscribe([OBSERVER_TOPICS.OUTDATED], askAgain);
  return () => subscription.unsubscribe();
};

// If the bank has ended the session meanwhile, its answers ask for the password: that must not come between the steps of
// a payment. While the password is asked for, every request would fail: `LoginModal` calls `outdateAnswers` afterwards.
onReturn(() => afterChanges(() => isAwaitingPassword() || outdateAnswers()));
