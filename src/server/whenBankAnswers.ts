import {isInSight} from '../platform/presence';
import {getCurrentLogin} from './currentLogin';
import {exchangeJson} from './exchange';
import {ServiceError} from './ServiceError';
import {SessionManager} from './SessionManager';

/** In milliseconds. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 10_000;

/**
 * Anything that the bank says counts, also that the session has ended or that the app needs an update: the customer hears
 * of that from what waits here. A page of a gateway or of a public network doesn't count, nor does an error that names no
 * cause.
 */
const doesAnswer = (path: string): Promise<boolean> => {
  const headers = {Cookie: SessionManager.getSession()};
  return exchangeJson({method: 'GET', path, headers, ignoresUpdate: true}).then(
    () => true,
    error => error instanceof ServiceError && !error.isUnanswered,
  );
};

/** What waits for the bank; a later call takes its place. */
let waiting: (() => void) | undefined;

/**
 * Runs the action once, as soon as the bank answers while the app is in sight, unless the customer has logged out. A
 * phone reports a network before that carries anything, so this asks for something small again and again.
 */
export const whenBankAnswers = (action: () => void): void => {
  waiting = action;
  const login = getCurrentLogin();
  const isAwaited = () => waiting === action && getCurrentLogin() === login;
  // Small readings, by turns: one of these services may be out of order while all others work. Both need the customer's
  // session: others answer also while the bank's core doesn't.
  let [question, next] = ['customers/note', 'deposit/favorite'];
  const ask = async () => {
    const path = question;
    [question, next] = [next, question];
    if (!(await doesAnswer(path)) || !isInSight() || !isAwaited()) return;
    waiting = undefined;
    action();
  };
  // A request that was sent without a network may hang for long: the next one doesn't wait for it.
  const goOn = (pause: number) => {
    if (!isAwaited()) return;
    if (isInSight()) void ask();
    // Whoever went to the settings to turn on the network comes back with it.
    setTimeout(goOn, pause, isInSight() ? Math.min(2 * pause, LONGEST_PAUSE) : FIRST_PAUSE);
  };
  goOn(FIRST_PAUSE);
};
