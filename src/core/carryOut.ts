import {getSigningMessage, SigningFailure} from '../domain/signing/SigningFailure';
import {i18n} from '../i18n/i18n';
import type {SectionKey} from '../i18n/keys';
import {ExceptionMessageResolver} from '../server/ExceptionMessageResolver';
import {errorRecordOf, ServiceError} from '../server/ServiceError';
import {eventEmitter} from '../store/eventEmitter';
import {showError, showWarning} from './overlays/show';

/** What the customer has pressed the button in: a sheet, a question, or a screen with its loader. */
export interface Asking {
  showLoading(): void;
  hideLoading(): void;
  /** Tells it in place; without this, or once it has gone, a notice does. */
  tell?(outcome: FailedOutcome): void;
  /** The customer begins to read that it may have happened, or has had the time to: until then no press counts. */
  setUnread?(isUnread: boolean): void;
}

export interface FailedOutcome {
  /** Of the refusal; absent when it wasn't the bank's. */
  key?: string;
  message: string;
  /** The bank hasn't said no: it may have happened. */
  isUnknown: boolean;
  /** What was told there of an attempt that may have succeeded: that the next one is refused doesn't say that it hasn't. */
  earlier?: string;
  /** Of the act. */
  about?: unknown;
}

/** The section of the texts to look in first for a reason, such as "exceptions.login"; or what words it. */
export type FailureTexts = SectionKey | ((error: unknown) => string);

export interface CarryOutOptions<Result> {
  asking?: Asking;
  texts?: FailureTexts;
  /**
   * Names the act, where it can be begun again in another place: once it has been done there, the notice that it may have
   * been goes. `asking` when absent.
   */
  about?: unknown;
  /** Loads anew what it changes. It runs after a lost answer too, since the bank may have done it. */
  reload?: () => unknown;
  /** What follows when the bank has done it. */
  done?: (result: Result) => unknown;
  /** What follows when it hasn't, or hasn't said so, before the customer reads of it. */
  failed?: (outcome: FailedOutcome) => unknown;
}

/** In milliseconds. */
const TIME_TO_READ = 2000;

const running = new WeakSet<Asking>();

/** What was told last of an act that may have happened, until one succeeds there. */
const unheard = new WeakMap<Asking, string>();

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

/** All that there is to read of it. Whoever has waited a minute for an answer may be looking elsewhere: then it lasts. */
export const wordsOf = ({message, isUnknown, earlier}: FailedOutcome) => ({
  text: earlier === undefined ? message : `${message}\n${earlier}`,
  lasts: isUnknown || earlier !== undefined,
});

/** Says what has become of it in the place that asked, if that can, or else in a notice. */
export const tellOutcome = (outcome: FailedOutcome, asking?: Asking): void => {
  if (asking?.tell) {
    asking.tell(outcome);
    return;
  }
  const {text, lasts} = wordsOf(outcome);
  if (lasts) showWarning('', text, {autoHide: false, about: outcome.about});
  else showError(i18n('general.error'), text);
};

/**
 * Does what the customer has confirmed: once, however often it is pressed. While it runs, `asking` shows so, and a
 * failure is told there. Whoever taps on while an answer gets lost sends nothing again before they could read of it:
 * until then it hasn't ended.
 */
export const carryOut = async <Result>(
  action: () => Promise<Result>,
  {asking, texts, about = asking, reload, done, failed}: CarryOutOptions<Result> = {},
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
    const earlier = asking && !outcome.isUnknown ? unheard.get(asking) : undefined;
    if (outcome.isUnknown) reload?.();
    failed?.(outcome);
    tellOutcome({...outcome, earlier, about}, asking);
    if (!outcome.isUnknown) return;
    if (asking) unheard.set(asking, outcome.message);
    asking?.setUnread?.(true);
    await new Promise(resolve => setTimeout(resolve, TIME_TO_READ));
    asking?.setUnread?.(false);
    return;
  } finally {
    if (asking) running.delete(asking);
  }
  if (asking) unheard.delete(asking);
  if (about !== undefined) eventEmitter.emit('dismiss-notice', about);
  asking?.hideLoading();
  reload?.();
  await done?.(result);
};
