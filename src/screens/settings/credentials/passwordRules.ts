import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import type {PasswordRules} from '../../../server/services/login';
import {calculatePasswordStrengthLevel} from '../../../util/passwordStrength';

const KINDS_OF_CHARACTERS = [
  ['isLowerCase', 'validation.passwordIsLowerCase'],
  ['isNonAlphaNumeric', 'validation.passwordIsNonAlphaNumeric'],
  ['isNumeric', 'validation.passwordIsNumeric'],
  ['isUpperCase', 'validation.passwordIsUpperCase'],
] as const;

/** What the bank wants of a new password, line by line. */
export const describeRules = (rules: PasswordRules): string[] => {
  const {minLength = 0} = rules;
  const length = `${i18n('validation.passwordMinLength')}: ${minLength} ${i18n('general.character')}`;
  const kinds = KINDS_OF_CHARACTERS.filter(([rule]) => rules[rule]).map(([, text]) => i18n(text));
  return minLength > 0 ? [length, ...kinds] : kinds;
};

export interface TypedPasswords {
  current: string;
  next: string;
  repeated: string;
}

/** Why the passwords can't be sent, as the key of a text. */
export const findFault = (
  {current, next, repeated}: TypedPasswords,
  minStrength: number,
): TextKey | undefined => {
  if (!current || !next || !repeated) return 'validation.fillBlankInputs';
  if (calculatePasswordStrengthLevel(next) < minStrength)
    return 'exceptions.login.invalid_passwordStrength_error';
  return next === repeated ? undefined : 'exceptions.login.invalid_repNewPassword_error';
};
