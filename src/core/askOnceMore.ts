import {isUpdateForced} from '../domain/update/knownUpdate';
import {whileLoggedIn} from '../server/currentLogin';
import {ServiceError} from '../server/ServiceError';
import {Wait} from '../util/Wait';

/** In seconds. Whoever has waited so long for the first answer doesn't wait for another one. */
const PATIENCE = 10;
/** In milliseconds. */
const PAUSE = 1000;

/**
 * For what a login needs after its last step. If the answer gets lost, asks once more: otherwise the customer would have
 * to type everything again, also a new code. Whoever has left the login by then is asked about no more.
 */
export const askOnceMore = async <Answer>(ask: () => Promise<Answer>): Promise<Answer> => {
  const patience = new Wait(PATIENCE);
  try {
    return await ask();
  } catch (error) {
    const isLost = error instanceof ServiceError && error.isUnanswered;
    if (!isLost || isUpdateForced() || patience.secondsLeft() <= 0) throw error;
    await whileLoggedIn(new Promise(resolve => setTimeout(resolve, PAUSE)));
    return ask();
  }
};
