import {i18n} from '../../i18n/i18n';
import type {PasswordRules} from '../../server/services/login';

const KINDS_OF_CHARACTERS = [
  ['isLowerCase', 'validation.passwordIsLowerCase'],
  ['isNonAlphaNumeric', 'validation.passwordIsNonAlphaNumeric'],
  ['isNumeric', 'validation.passwordIsNumeric'],
  ['isUpperCase', 'validation.passwordIsUpperCase'],
] as const;

/** The bank's rules for a new password, one text for each. Without a minimum strength there are none to explain. */
export const describePasswordRules = (rules: PasswordRules): string[] => {
  const {minStrengthLength, minLength = 0} = rules;
  if (minStrengthLength <= 0) return [];
  const length = `${i18n('validation.passwordMinLength')}: ${minLength} ${i18n('general.character')}`;
  const kinds = KINDS_OF_CHARACTERS.filter(([rule]) => rules[rule]).map(([, text]) => i18n(text));
  return minLength > 0 ? [length, ...kinds] : kinds;
};

/** For the `refusals` of a form that shows these rules: what the customer reads when the bank finds a password too weak. */
export const weakPassword = <Field extends string>(field: Field, rules: readonly string[]) =>
  ({
    password_strength_level_error: {
      field,
      text: rules.length > 0 ? 'exceptions.login.invalid_passwordStrength_error' : undefined,
    },
  }) as const;
