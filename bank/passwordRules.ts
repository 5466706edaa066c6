import type {PasswordRules} from '../src/server/services/login';
import {Refusal} from './Refusal';
import {hashSecret, type HashedSecret} from './secrets';

export const PASSWORD_RULES: PasswordRules = {
  minLength: 8,
  minStrengthLength: 4,
  isLowerCase: true,
  isUpperCase: true,
  isNumeric: true,
  isNonAlphaNumeric: false,
};

/** Refuses a password against the rules. */
export const hashNewPassword = (password: string): HashedSecret => {
  const isStrong = [/.{8}/, /[a-z]/, /[A-Z]/, /\d/].every(rule => rule.test(password));
  if (!isStrong) throw new Refusal('password_strength_level_error');
  return hashSecret(password);
};
