/*
 * Checks the rules' texts for two sets of demands.
 */
import {GlobalStore} from '../../store/GlobalStore';
import {describePasswordRules} from './newPasswordRules';

test('the rules name what the bank demands, and nothing else', () => {
  // The expected texts are English.
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  // A minimum length of 0 demands nothing, so it gets no line.
  expect(describePasswordRules({minStrengthLength: 4, minLength: 0, isNumeric: true})).toEqual([
    'At least one digit',
  ]);
  expect(describePasswordRules({minStrengthLength: 4, minLength: 8})).toEqual([
    'Password minimum length: 8 characters',
  ]);
});
