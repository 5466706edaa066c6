import type {SectionKey} from '../../i18n/keys';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {ServiceError} from '../../server/ServiceError';

/**
 * The message for a failed action on a paper cheque. Its texts are in `exceptions.login`, except that for an unknown
 * outcome: the one there is about a new password. `unheard` is the section that has the right one, by default
 * `exceptions`.
 */
export const chequeFailure = (error: unknown, unheard?: SectionKey): string => {
  const isUnheard = error instanceof ServiceError && error.isOutcomeUnknown;
  return ExceptionMessageResolver.getMessage(error, isUnheard ? unheard : 'exceptions.login');
};

/** The same for an action on a single sheet, whose status is in the list. */
export const sheetFailure = (error: unknown): string => chequeFailure(error, 'exceptions.chequeSheet');
