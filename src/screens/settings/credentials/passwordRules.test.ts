import {GlobalStore} from '../../../store/GlobalStore';
import {calculatePasswordStrengthLevel} from '../../../util/passwordStrength';
import {describeRules, findFault} from './passwordRules';

const NEXT = 'Better#5678';
const level = calculatePasswordStrengthLevel(NEXT);

test.each([
  ['one is missing', {repeated: ''}, 0, 'validation.fillBlankInputs'],
  ['too weak', {}, level + 0.1, 'exceptions.login.invalid_passwordStrength_error'],
  ['just strong enough', {}, level, undefined],
  [
    'repeated with a small letter',
    {repeated: NEXT.toLowerCase()},
    0,
    'exceptions.login.invalid_repNewPassword_error',
  ],
])('passwords before they are sent: %s', (_case, typed, minStrength, fault) => {
  expect(findFault({current: 'old', next: NEXT, repeated: NEXT, ...typed}, minStrength)).toBe(fault);
});

test('the rules name what the bank demands, and nothing else', () => {
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  expect(describeRules({minStrengthLength: 4, minLength: 0, isNumeric: true})).toEqual([
    'At least one digit',
  ]);
  expect(describeRules({minStrengthLength: 4, minLength: 8})).toEqual([
    'Password minimum length: 8 Character',
  ]);
});
