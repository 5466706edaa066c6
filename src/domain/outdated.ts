import {onReturn} from '../platform/presence';
import {isAwaitingPassword} from '../server/afterPassword';
import {afterChanges, outdateRequests} from '../server/changesUnderWay';
import {getCurrentLogin} from '../server/currentLogin';
import {SessionManager} from '../server/SessionManager';
import {whenBankAnswers} from '../server/whenBankAnswers';
import {forgetAnswers} from '../store/customerData';
import {OBSERVER_TOPICS, publish, subscribe} from '../store/topics';
import {deposits, expireAccounts} from './accounts/CachedList';

const forget = (): void => {
  forgetAnswers();
  expireAccounts();
  outdateRequests();
};

/**
 * What the bank has said holds for one visit: as long as the customer stays in the app, and the bank's session lasts.
 * After that a debt may have been paid elsewhere, a card blocked, a contact changed. So this forgets it, and has
 * everything in sight ask again; what is drawn stays until the new answer has come.
 *
 * Whoever keeps an answer of the bank lists its key among the `ANSWER_KEYS`, which are emptied here. Whoever draws one
 * asks again in `onReturn` of its screen, or with `onOutdated`; lists that come page by page do so by themselves.
 */
export const outdateAnswers = (): void => {
  forget();
  publish([OBSERVER_TOPICS.OUTDATED]);
};

/** Runs when what the bank has said may no longer hold. Returns a function that ends this. */
export const onOutdated = (askAgain: () => void): (() => void) => {
  const subscription = subscribe([OBSERVER_TOPICS.OUTDATED], askAgain);
  return () => subscription.unsubscribe();
};

// If the bank has ended the session meanwhile, its answers ask for the password: that must not come between the steps of
// a payment. While the password is asked for, every request would fail: `LoginModal` calls `outdateAnswers` afterwards.
const askAnew = (): void => afterChanges(() => isAwaitingPassword() || outdateAnswers());

/** After this time without an answer, the balances in sight say how old they are. In milliseconds. */
const PATIENCE = 3000;

/**
 * A phone that was just picked up often has no network yet. Nobody uses the old answers for anything new from now on, but
 * what is in sight is asked for only once the bank can be reached.
 */
const comeBack = (): void => {
  // Without a login there is nothing of a customer to renew, and the one-time passwords need no network.
  if (!SessionManager.isLogin()) return askAnew();
  if (isAwaitingPassword()) return;
  forget();
  const login = getCurrentLogin();
  const tellAge = () =>
    getCurrentLogin() === login && deposits.change({oldBalances: deposits.state.oldBalances ?? {}});
  const patience = setTimeout(tellAge, PATIENCE);
  whenBankAnswers(() => {
    clearTimeout(patience);
    askAnew();
  });
};

onReturn(comeBack);

/**
 * For what somebody is about to decide on: it is also asked for in the instant of the return, because a quick
 * press would come before the network is known to be there.
 */
export const onReturnToDecision = (askAgain: () => void): (() => void) => {
  const returns = onReturn(() => afterChanges(askAgain));
  const stopWatching = onOutdated(askAgain);
  return () => {
    returns.remove();
    stopWatching();
  };
};
