import {missingFault} from '../../../components/forms/fieldFaults';
import type {Faults} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import type {PasswordRules} from '../../../server/services/login';
import {calculatePasswordStrengthLevel} from '../../../util/passwordStrength';

const KINDS_OF_CHARACTERS = [
  ['isLowerCase', 'validation.passwordIsLowerCase'],
  ['isNonAlphaNumeric', 'validation.passwordIsNonAlphaNumeric'],
  ['isNumeric', 'validation.passwordIsNumeric'],
  ['isUpperCase', 'validation.passwordIsUpperCase'],
] as const;

/** The bank's rules for a new password, one text for each. */
export const describeRules = (rules: PasswordRules): string[] => {
  const {minLength = 0} = rules;
  const length = `${i18n('validation.passwordMinLength')}: ${minLength} ${i18n('general.character')}`;
  const kinds = KINDS_OF_CHARACTERS.filter(([rule]) => rules[rule]).map(([, text]) => i18n(text));
  return minLength > 0 ? [length, ...kinds] : kinds;
};

interface TypedPasswords {
  current: string;
  next: string;
  repeated: string;
}

/** Checks the passwords before they are sent. */
export const findFaults = (typed: TypedPasswords, minStrength: number): Faults<TypedPasswords> => {
  const {current, next, repeated} = typed;
  if (!current || !next || !repeated)
    return {current: missingFault(current), next: missingFault(next), repeated: missingFault(repeated)};
  if (calculatePasswordStrengthLevel(next) < minStrength)
    return {next: i18n('exceptions.login.invalid_passwordStrength_error')};
  return next === repeated ? {} : {repeated: i18n('exceptions.login.invalid_repNewPassword_error')};
};
