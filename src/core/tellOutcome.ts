import {getSigningMessage, SigningFailure} from '../domain/signing/SigningFailure';
import {i18n} from '../i18n/i18n';
import type {SectionKey} from '../i18n/keys';
import {isAwaitingPassword} from '../server/afterPassword';
import {ExceptionMessageResolver} from '../server/ExceptionMessageResolver';
import {errorRecordOf, ServiceError} from '../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {MISTAKE} from '../store/eventEmitter';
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

const messageOf = (error: unknown, texts?: FailureTexts): string => {
  if (error instanceof ServiceError && error.isNotDone) return i18n('messages.notDoneNow');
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

/**
 * Shows a failure where the action was started if `place` has `tell`, otherwise in a notice. That the session has ended
 * is said by the page that asks for the password.
 */
export const tellOutcome = (outcome: FailedOutcome, place?: ActionPlace): void => {
  const isSessionEnd = outcome.key === KEYS.SESSION_EXPIRE_ERROR && outcome.earlier === undefined;
  if (isSessionEnd && isAwaitingPassword()) return;
  if (place?.tell) {
    place.tell(outcome);
    return;
  }
  const {text, lasts} = wordsOf(outcome);
  if (lasts) showWarning('', text, {autoHide: false, about: outcome.about});
  // A refusal can be read for its time, whatever succeeds next; a mistake goes once it is corrected.
  else showError(i18n('general.error'), text, {about: outcome.about === MISTAKE ? MISTAKE : undefined});
};
