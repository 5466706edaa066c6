import {Navigation} from '../platform/navigation';
import {ServiceError} from '../server/ServiceError';
import {eventEmitter} from '../store/eventEmitter';
import {rememberNotDone} from './tellNotDone';
import {outcomeOf, tellOutcome, type ActionPlace, type FailedOutcome, type FailureTexts} from './tellOutcome';

export interface CarryOutOptions<Result> {
  /** Without it, a second press starts the action again: leave it out only where that does no harm. */
  place?: ActionPlace;
  texts?: FailureTexts;
  /** What the customer reads if the end of the session has prevented it. Default: the title of the sheet or the screen. */
  name?: string;
  /**
   * Identifies an action that can be started in several places: when it succeeds in one of them, the notice that its
   * outcome is unknown is removed. Default: `place`.
   */
  about?: unknown;
  /** Loads again what the action changes. Also runs after an unknown outcome, since the bank may have done it. */
  reload?: () => unknown;
  /** What follows when the bank has done it. */
  done?: (result: Result) => unknown;
  /**
   * Runs after an unknown outcome. Leave the form or close the sheet here if another press would do it a second time,
   * such as order a second cheque book.
   */
  unanswered?: () => unknown;
  /** Runs after a failure or an unknown outcome, before the message is shown. */
  failed?: (outcome: FailedOutcome) => unknown;
}

/** How long buttons stay disabled after an unknown outcome, in milliseconds. */
const TIME_TO_READ = 2000;

const running = new WeakSet<ActionPlace>();

/** The last message about an unknown outcome, kept until an action succeeds in the same place. */
const warnings = new WeakMap<ActionPlace, string>();

/**
 * Runs an action that the customer has confirmed, such as a payment. `place` shows the loader and any failure; until
 * the action has ended, calling this again with the same `place` does nothing. An action with an unknown outcome ends
 * only after two seconds, so that an impatient tap doesn't send it again.
 */
export const carryOut = async <Result>(
  action: () => Promise<Result>,
  {
    place,
    texts,
    name = Navigation.titleInFront(),
    about = place,
    reload,
    done,
    unanswered,
    failed,
  }: CarryOutOptions<Result> = {},
): Promise<void> => {
  if (place && running.has(place)) return;
  if (place) running.add(place);
  place?.showLoading();
  let result: Result;
  try {
    result = await action();
  } catch (error) {
    place?.hideLoading();
    const outcome = outcomeOf(error, texts);
    const earlier = place && !outcome.isUnknown ? warnings.get(place) : undefined;
    if (outcome.isUnknown) {
      reload?.();
      unanswered?.();
    }
    failed?.(outcome);
    // After an earlier attempt without an answer, nobody is asked to confirm it again.
    if (error instanceof ServiceError && error.isNotDone && earlier === undefined) rememberNotDone(name);
    else tellOutcome({...outcome, earlier, about}, place);
    if (!outcome.isUnknown) return;
    if (place) warnings.set(place, outcome.message);
    place?.setUnread?.(true);
    await new Promise(resolve => setTimeout(resolve, TIME_TO_READ));
    place?.setUnread?.(false);
    return;
  } finally {
    if (place) running.delete(place);
  }
  if (place) warnings.delete(place);
  if (about !== undefined) eventEmitter.emit('dismiss-notice', about);
  place?.hideLoading();
  reload?.();
  await done?.(result);
};
