/*
 * Calls `findFaults` with passwords that differ from a valid set in at most one field, and
 * compares the result with the translated texts. The limits for strength are derived from the
 * computed level of the sample password, so no case depends on a fixed level.
 */
import {i18n} from '../../../i18n/i18n';
import {GlobalStore} from '../../../store/GlobalStore';
import {calculatePasswordStrengthLevel} from '../../../util/passwordStrength';
import {findFaults} from './passwordRules';

const NEXT = 'Better#5678';
const level = calculatePasswordStrengthLevel(NEXT);

beforeEach(() => void GlobalStore.set({key: 'defaultLocale', value: 'en_us'}));

test.each([
  ['one is missing', {repeated: ''}, 0, {repeated: 'validation.fillBlankInputs'}],
  ['too weak', {}, level + 0.1, {next: 'exceptions.login.invalid_passwordStrength_error'}],
  ['just strong enough', {}, level, {}],
  [
    'repeated with a small letter',
    {repeated: NEXT.toLowerCase()},
    0,
    {repeated: 'exceptions.login.invalid_repNewPassword_error'},
  ],
] as const)('passwords before they are sent: %s', (_case, typed, minStrength, faults) => {
  // The table holds text keys because it is evaluated before `beforeEach` sets the locale. They
  // can be translated only here, inside the test.
  const texts = Object.fromEntries(Object.entries(faults).map(([field, key]) => [field, i18n(key)]));
  expect(findFaults({current: 'old', next: NEXT, repeated: NEXT, ...typed}, minStrength)).toEqual(texts);
});
