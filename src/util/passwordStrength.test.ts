import {calculatePasswordStrengthLevel} from './passwordStrength';

test.each([
  ['', 0],
  ['a', 0.5],
  ['/', 0.4],
  ['abc', 0.4],
  ['xyz', 0.7],
  ['aaaaaaaa', 0],
  ['12345678', 0.6],
  ['123456789', 0.8],
  ['Aa1!', 4.8],
  ['Qz7!Mk3$Bt9?', 10],
  ['a b c', 1.7],
  ['۱۲۳۴۵۶۷۸', 0.6],
])('rates %j with %d', (password, level) => {
  expect(calculatePasswordStrengthLevel(password)).toBe(level);
});
