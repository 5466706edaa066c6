import {isCompany} from '../../../domain/customer/isCompany';
import {i18n} from '../../../i18n/i18n';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {errorRecordOf, ServiceError} from '../../../server/ServiceError';

/** For these errors, the general text is missing or has a placeholder that can't be filled here. */
const ONLY_OF_CHEQUES = new Set([
  'customer_signer_has_returned_cheque_error',
  'invalid_cheque_status_error',
  'invalid_cheque_signer_type_error',
  'reason_code_is_required_error',
  'invalid_cheque_user_shahab_code_error',
  'invalid_cheque_user_identification_code_error',
]);

const isAboutSigners = (error: unknown): boolean =>
  isCompany() && errorRecordOf(error).key === 'invalid_cheque_user_type_error';

const isUnheard = (error: unknown): boolean => error instanceof ServiceError && error.isOutcomeUnknown;

/** Why a transfer wasn't rejected. */
export const rejectionFailure = (error: unknown): string =>
  isAboutSigners(error)
    ? i18n('exceptions.payCheque.invalid_cheque_signer_type_error')
    : ExceptionMessageResolver.getMessage(error, 'exceptions.payCheque');

/** Why a cheque wasn't passed on. */
export const transferFailure = (error: unknown): string =>
  isAboutSigners(error) || isUnheard(error) || ONLY_OF_CHEQUES.has(errorRecordOf(error).key)
    ? rejectionFailure(error)
    : ExceptionMessageResolver.getMessage(error);
