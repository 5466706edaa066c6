import {carryOut, tellOutcome, type Asking} from '../../core/carryOut';
import {useForm, type FormOptions} from '../../core/Form';
import type {SectionKey} from '../../i18n/keys';
import {Navigation} from '../../platform/navigation';
import {unknownError} from '../../server/errors';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {errorRecordOf} from '../../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import type {CurrentScreen} from '../../store/CurrentScreen';
import {FIRST_FORM, type Step} from './steps';
import {wizardTitle} from './wizard';

/** After this time the way to another screen is free again, whatever has become of it. */
const LONGEST_OPENING = 2000;

interface StepOptions<Values> extends Pick<
  FormOptions<Values, void>,
  'first' | 'check' | 'secrets' | 'refusals' | 'about'
> {
  /** Ends when what follows shows. */
  submit: (values: Values) => Promise<void>;
  /** Where the reasons of a refusal have their texts. */
  texts?: SectionKey;
}

/** The form of a step of the wizard, and the way on from its screen. */
export const useStep = <Values extends object>(
  screen: CurrentScreen,
  {submit, texts = 'exceptions', ...options}: StepOptions<Values>,
) => {
  const isOpen = () => Navigation.stack().some(({id}) => id === screen.currentComponentId);
  const place: Asking = {
    showLoading: () => undefined,
    hideLoading: () => undefined,
    tell: outcome => {
      // Whoever has left the step isn't told what failed there.
      if (!isOpen()) return;
      tellOutcome(outcome);
      // What has been proven so far was proven to the session: without it the customer begins anew.
      if (outcome.key === KEYS.SESSION_EXPIRE_ERROR) screen.navigationPopTo(FIRST_FORM);
      // The new login may work already, and only a login can tell.
      if (outcome.isUnknown) screen.navigationPop(true);
    },
  };
  const wording = (section: SectionKey) => (error: unknown) => {
    const isExpired = errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR;
    return ExceptionMessageResolver.getMessage(error, isExpired ? 'exceptions.signup' : section);
  };
  const form = useForm<Values, void>({...options, submit, texts: wording(texts), sheet: place});

  return {
    form,
    /**
     * Every question to the bank goes through this: once the customer has left the step, nothing that follows the answer
     * runs. It could replace the session of whoever has logged in, or send an SMS that nobody waits for.
     */
    ask: async <Answer>(request: Promise<Answer>): Promise<Answer> => {
      const answer = await request;
      if (!isOpen()) throw unknownError();
      return answer;
    },

    /** Does what else the customer asks for on this step. */
    wait: (work: () => Promise<void>) => carryOut(work, {asking: form.asking, texts: wording('exceptions')}),

    /** Ends when the step shows. */
    goTo: ({screenId, passProps}: Step, title = wizardTitle(), isLastScreen = false) =>
      new Promise<void>(resolve => {
        screen.navigateToMenuScreen(screenId, {title, passProps, isLastScreen, callback: resolve});
        setTimeout(resolve, LONGEST_OPENING);
      }),
  };
};
