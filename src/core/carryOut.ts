import {getSigningMessage, SigningFailure} from '../domain/signing/SigningFailure';
import {i18n} from '../i18n/i18n';
import type {SectionKey} from '../i18n/keys';
import {ExceptionMessageResolver} from '../server/ExceptionMessageResolver';
import {errorRecordOf, ServiceError} from '../server/ServiceError';
import {showError, showWarning} from './overlays/show';

/** What the customer has pressed the button in: a sheet, a question, or a screen with its loader. */
export interface Asking {
  showLoading(): void;
  hideLoading(): void;
  /** Tells it in place; without this, or once it has gone, a notice does. */
  tell?(outcome: FailedOutcome): void;
  /** The customer has had the time to read that it may have happened: from here on a press counts again. */
  told?(): void;
}

export interface FailedOutcome {
  /** Of the refusal; absent when it wasn't the bank's. */
  key?: string;
  message: string;
  /** The bank hasn't said no: it may have happened. */
  isUnknown: boolean;
}

/** The section of the texts to look in first for a reason, such as "exceptions.login"; or what words it. */
export type FailureTexts = SectionKey | ((error: unknown) => string);

export interface CarryOutOptions<Result> {
  asking?: Asking;
  texts?: FailureTexts;
  /** What follows when the bank has done it. */
  done?: (result: Result) => unknown;
  /** What follows when it hasn't, or hasn't said so, before the customer reads of it. */
  failed?: (outcome: FailedOutcome) => unknown;
}

/** In milliseconds. */
const TIME_TO_READ = 2000;

const running = new WeakSet<Asking>();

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

/** Says what has become of it in the place that asked, if that can, or else in a notice. */
export const tellOutcome = (outcome: FailedOutcome, asking?: Asking): void => {
  if (asking?.tell) asking.tell(outcome);
  // Whoever has waited a minute for it may be looking elsewhere: it stays until it is tapped.
  else if (outcome.isUnknown) showWarning('', outcome.message, {autoHide: false});
  else showError(i18n('general.error'), outcome.message);
};

/**
 * Does what the customer has confirmed: once, however often it is pressed. While it runs, `asking` shows so, and a
 * failure is told there. Whoever taps on while an answer gets lost sends nothing again before they could read of it:
 * until then it hasn't ended.
 */
export const carryOut = async <Result>(
  action: () => Promise<Result>,
  {asking, texts, done, failed}: CarryOutOptions<Result> = {},
): Promise<void> => {
  if (asking && running.has(asking)) return;
  if (asking) running.add(asking);
  asking?.showLoading();
  let result: Result;
  try {
    result = await action();
  } catch (error) {
    asking?.hideLoading();
    const outcome = outcomeOf(error, texts);
    failed?.(outcome);
    tellOutcome(outcome, asking);
    if (!outcome.isUnknown) return;
    await new Promise(resolve => setTimeout(resolve, TIME_TO_READ));
    asking?.told?.();
    return;
  } finally {
    if (asking) running.delete(asking);
  }
  asking?.hideLoading();
  await done?.(result);
};
