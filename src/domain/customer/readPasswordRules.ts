import type {PasswordRules} from '../../server/services/login';
import {flag, number, record, withDefault} from '../../util/readers';

/** If the bank sends no minimum strength, every password is strong enough. */
export const readPasswordRules = withDefault(
  record<PasswordRules>(
    {minStrengthLength: withDefault(number, 0)},
    {minLength: number, isLowerCase: flag, isUpperCase: flag, isNumeric: flag, isNonAlphaNumeric: flag},
  ),
  {minStrengthLength: 0},
);
