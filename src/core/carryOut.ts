import {getSigningMessage, SigningFailure} from '../domain/signing/SigningFailure';
import {i18n} from '../i18n/i18n';
import type {SectionKey} from '../i18n/keys';
import {ExceptionMessageResolver} from '../server/ExceptionMessageResolver';
import {errorRecordOf, ServiceError} from '../server/ServiceError';
import {eventEmitter} from '../store/eventEmitter';
import {showError, showWarning} from './overlays/show';

/** Where the button is that started the action: a sheet, an alert or a screen. It shows the loader and the outcome. */
export interface ActionPlace {
  showLoading(): void;
  hideLoading(): void;
  /** Shows a failure in the same place. Without this method, a notice shows it. */
  tell?(outcome: FailedOutcome): void;
  /** After an unknown outcome: true disables the buttons while the customer reads it, false enables them again. */
  setUnread?(isUnread: boolean): void;
}

export interface FailedOutcome {
  /** The bank's error key; absent when the app itself found a mistake. */
  key?: string;
  message: string;
  /** The bank hasn't refused it: it may have been done. */
  isUnknown: boolean;
  /**
   * The message about an earlier attempt with an unknown outcome. It is shown again, because the refusal of this
   * attempt doesn't mean that the earlier one failed.
   */
  earlier?: string;
  /** See `CarryOutOptions.about`. */
  about?: unknown;
}

/**
 * The section of the texts to search first for the error key, such as "exceptions.login", or a function that makes the
 * message.
 */
export type FailureTexts = SectionKey | ((error: unknown) => string);

export interface CarryOutOptions<Result> {
  place?: ActionPlace;
  texts?: FailureTexts;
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
const unheard = new WeakMap<ActionPlace, string>();

const messageOf = (error: unknown, texts?: FailureTexts): string => {
  if (typeof texts === 'function') return texts(error);
  if (error instanceof SigningFailure) return getSigningMessage(error);
  return ExceptionMessageResolver.getMessage(error, texts);
};

export const outcomeOf = (error: unknown, texts?: FailureTexts): FailedOutcome => ({
  key: errorRecordOf(error).key,
  message: messageOf(error, texts),
  isUnknown: error instanceof ServiceError && error.isOutcomeUnknown,
});

/**
 * The whole text of a failure. If `lasts` is true, the notice stays until it is closed: after waiting up to a minute
 * for the bank, the customer may be looking elsewhere.
 */
export const wordsOf = ({message, isUnknown, earlier}: FailedOutcome) => ({
  text: earlier === undefined ? message : `${message}\n${earlier}`,
  lasts: isUnknown || earlier !== undefined,
});

/** Shows a failure where the action was started if `place` has `tell`, otherwise in a notice. */
export const tellOutcome = (outcome: FailedOutcome, place?: ActionPlace): void => {
  if (place?.tell) {
    place.tell(outcome);
    return;
  }
  const {text, lasts} = wordsOf(outcome);
  if (lasts) showWarning('', text, {autoHide: false, about: outcome.about});
  else showError(i18n('general.error'), text);
};

/**
 * Runs an action that the customer has confirmed, such as a payment. `place` shows the loader and any failure; until
 * the action has ended, calling this again with the same `place` does nothing. An action with an unknown outcome ends
 * only after two seconds, so that an impatient tap doesn't send it again.
 */
export const carryOut = async <Result>(
  action: () => Promise<Result>,
  {place, texts, about = place, reload, done, unanswered, failed}: CarryOutOptions<Result> = {},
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
    const earlier = place && !outcome.isUnknown ? unheard.get(place) : undefined;
    if (outcome.isUnknown) {
      reload?.();
      unanswered?.();
    }
    failed?.(outcome);
    tellOutcome({...outcome, earlier, about}, place);
    if (!outcome.isUnknown) return;
    if (place) unheard.set(place, outcome.message);
    place?.setUnread?.(true);
    await new Promise(resolve => setTimeout(resolve, TIME_TO_READ));
    place?.setUnread?.(false);
    return;
  } finally {
    if (place) running.delete(place);
  }
  if (place) unheard.delete(place);
  if (about !== undefined) eventEmitter.emit('dismiss-notice', about);
  place?.hideLoading();
  reload?.();
  await done?.(result);
};
