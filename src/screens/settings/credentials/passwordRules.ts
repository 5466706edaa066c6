/*
 * Finds what is wrong with the typed passwords, one kind of fault at a time: blanks, then a weak
 * new password, then a repetition that differs. An empty result means that nothing was found.
 */
import {missingFault} from '../../../components/forms/fieldFaults';
import type {Faults} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import {calculatePasswordStrengthLevel} from '../../../util/passwordStrength';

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
  // Strictly less, so a level equal to the minimum passes.
  if (calculatePasswordStrengthLevel(next) < minStrength)
    return {next: i18n('exceptions.login.invalid_passwordStrength_error')};
  return next === repeated ? {} : {repeated: i18n('exceptions.login.invalid_repNewPassword_error')};
};
