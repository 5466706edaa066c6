import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {ServiceError} from '../../server/ServiceError';

/**
 * Why something about a paper cheque wasn't done. The reasons stand among those of a login, whose words for a lost
 * answer are about a new password: those don't count here.
 */
export const chequeFailure = (error: unknown): string => {
  const isUnheard = error instanceof ServiceError && error.isOutcomeUnknown;
  return ExceptionMessageResolver.getMessage(error, isUnheard ? undefined : 'exceptions.login');
};
