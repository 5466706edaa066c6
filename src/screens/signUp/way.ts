import type {CarryOutOptions} from '../../core/carryOut';
import type {SectionKey} from '../../i18n/keys';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {errorRecordOf} from '../../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {getCurrentScreen} from '../../store/screenInView';
import {FIRST_FORM, type Step} from './steps';
import {wizardTitle} from './wizard';

/** After this time the way to another screen is free again, whatever has become of it. */
const LONGEST_OPENING = 2000;

/** Ends when the step shows. */
export const goTo = ({screenId, passProps}: Step, title = wizardTitle(), isLastScreen = false) =>
  new Promise<void>(resolve => {
    getCurrentScreen()?.navigateToMenuScreen(screenId, {title, passProps, isLastScreen, callback: resolve});
    setTimeout(resolve, LONGEST_OPENING);
  });

export const backToLoginScreen = (): void => getCurrentScreen()?.navigationPop(true);

/** What has been proven so far was proven to the session: without it the customer begins anew. */
export const failures = (texts: SectionKey = 'exceptions') =>
  ({
    texts: error => {
      const isExpired = errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR;
      return ExceptionMessageResolver.getMessage(error, isExpired ? 'exceptions.signup' : texts);
    },
    failed: ({key}) => {
      if (key === KEYS.SESSION_EXPIRE_ERROR) getCurrentScreen()?.navigationPopTo(FIRST_FORM);
    },
  }) satisfies CarryOutOptions<unknown>;
