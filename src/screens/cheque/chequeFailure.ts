import type {SectionKey} from '../../i18n/keys';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {ServiceError} from '../../server/ServiceError';

/**
 * The message for a failed action on a paper cheque. Most texts are in `exceptions.login`, but the one there for an
 * unknown outcome is about a new password: `unheard` names the section of another one. Default: the general one.
 */
export const chequeFailure = (error: unknown, unheard?: SectionKey): string => {
  const isUnheard = error instanceof ServiceError && error.isOutcomeUnknown;
  return ExceptionMessageResolver.getMessage(error, isUnheard ? unheard : 'exceptions.login');
};

/** The same for an action on a single sheet, whose status is in the list. */
export const sheetFailure = (error: unknown): string => chequeFailure(error, 'exceptions.chequeSheet');
