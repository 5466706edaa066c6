import {carryOut} from '../../core/carryOut';
import {tellOutcome, type ActionPlace} from '../../core/tellOutcome';
import {useForm, type FormOptions} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import type {SectionKey, TextKey} from '../../i18n/keys';
import {Navigation} from '../../platform/navigation';
import {unknownError} from '../../server/errors';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {errorRecordOf, ServiceError} from '../../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import type {CurrentScreen} from '../../store/CurrentScreen';
import {FIRST_FORM, type Step} from './steps';
import {wizardTitle} from './wizard';

/** Longest time in ms to wait for the next screen to show. After it the form can be used again. */
const LONGEST_OPENING = 2000;

interface StepOptions<Values> extends Pick<
  FormOptions<Values, void>,
  'first' | 'check' | 'secrets' | 'newPassword' | 'refusals' | 'about' | 'draft'
> {
  /** Has to resolve only when the next step shows: the form is covered until then. */
  submit: (values: Values) => Promise<void>;
  /** The section with the texts for refusals. */
  texts?: SectionKey;
  /** What to do when no answer has come, if that isn't a login here. */
  adviceIfUnknown?: TextKey;
}

/** The form of one step of the wizard, with functions to ask the bank and to open the next step. */
export const useStep = <Values extends object>(
  screen: CurrentScreen,
  {submit, texts = 'exceptions', adviceIfUnknown, ...options}: StepOptions<Values>,
) => {
  const isOpen = () => Navigation.stack().some(({id}) => id === screen.currentComponentId);
  const place: ActionPlace = {
    showLoading: () => undefined,
    hideLoading: () => undefined,
    tell: outcome => {
      // Errors of a step that the customer has left aren't shown.
      if (!isOpen()) return;
      tellOutcome(outcome);
      // The bank ties all earlier proofs to the session: without it, go back to the first form.
      if (outcome.key === KEYS.SESSION_EXPIRE_ERROR) screen.navigationPopTo(FIRST_FORM);
      // The outcome is unknown: leave the wizard, since only a login can tell whether the new one works.
      if (outcome.isUnknown) screen.navigationPop(true);
    },
  };
  const wording = (section: SectionKey) => (error: unknown) => {
    if (adviceIfUnknown && error instanceof ServiceError && error.isOutcomeUnknown)
      return i18n(adviceIfUnknown);
    const isExpired = errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR;
    return ExceptionMessageResolver.getMessage(error, isExpired ? 'exceptions.signup' : section);
  };
  const form = useForm<Values, void>({...options, submit, texts: wording(texts), sheet: place});

  return {
    form,
    /**
     * Pass every request of a step through this. If the customer has left the step, it throws, so that nothing after it
     * runs: that could replace the session of a customer who has logged in, or send an SMS that nobody waits for.
     */
    ask: async <Answer>(request: Promise<Answer>): Promise<Answer> => {
      const answer = await request;
      if (!isOpen()) throw unknownError();
      return answer;
    },

    /** Runs another request of the step, such as sending the code again, with a loader and error texts. */
    wait: (work: () => Promise<void>) => carryOut(work, {place: form.place, texts: wording('exceptions')}),

    /** Resolves when the next step shows. */
    goTo: ({screenId, passProps}: Step, title = wizardTitle(), isLastScreen = false) =>
      new Promise<void>(resolve => {
        screen.navigateToMenuScreen(screenId, {title, passProps, isLastScreen, callback: resolve});
        setTimeout(resolve, LONGEST_OPENING);
      }),
  };
};
