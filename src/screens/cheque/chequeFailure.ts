import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {ServiceError} from '../../server/ServiceError';

/**
 * The message for a failed action on a paper cheque. Most texts are in `exceptions.login`, but the one there for an
 * unknown outcome is about a new password: use the general one instead.
 */
export const chequeFailure = (error: unknown): string => {
  const isUnheard = error instanceof ServiceError && error.isOutcomeUnknown;
  return ExceptionMessageResolver.getMessage(error, isUnheard ? undefined : 'exceptions.login');
};
