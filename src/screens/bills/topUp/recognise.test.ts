/*
 * Checks how a number is assigned to an operator, both after toSimNumber has tidied it and as raw
 * digits while it is typed. Each case is reduced to a short phrase, so that one table covers
 * operator, completeness and rejection.
 */
import {toSimNumber} from '../../../domain/contacts/phoneNumbers';
import type {TopUpOperator} from '../../../server/services/topUp';
import {GlobalStore} from '../../../store/GlobalStore';
import {recognise} from './recognise';

const operator = (code: NonNullable<TopUpOperator['operator']>, ...prefixes: string[]): TopUpOperator => ({
  operator: code,
  title: code,
  prefixes,
  charges: [1],
});
/**
 * The prefixes overlap on purpose: '0912' of one operator is the start of '09121' of the other, so
 * the order of the list must not decide.
 */
const operators = [operator('mci', '09121', '0910'), operator('irancell', '0935', '0912')];

// The cases with +98 and 0098 rely on this country code.
beforeEach(() => GlobalStore.set({key: 'countryCode', value: '+98'}));

const describeNumber = (simNumber: string): string => {
  const {operator: found, isComplete, isUnsupported} = recognise(simNumber, operators);
  // Used only when no operator was found; a found one is named, with its completeness.
  const told = isUnsupported ? 'unsupported' : 'unknown yet';
  return found ? `${found.operator}${isComplete ? ', complete' : ''}` : told;
};

it.each([
  ['', 'unknown yet'],
  ['0098', 'unknown yet'],
  ['093', 'unknown yet'],
  ['07', 'unsupported'],
  ['+49 170 1234567', 'unsupported'],
  ['0935', 'irancell'],
  ['0935 111 223', 'irancell'],
  ['9', 'unknown yet'],
  ['935 111 2233', 'irancell, complete'],
  ['0935 111 2233', 'irancell, complete'],
  ['0935 111 22334', 'irancell'],
  ['۰۹۳۵-۱۱۱-۲۲۳۳', 'irancell, complete'],
  ['(+98) 935 111 2233', 'irancell, complete'],
  ['+98 (0)935 111 2233', 'irancell, complete'],
  ['0098 935 111 2233', 'irancell, complete'],
  // The start of a longer prefix of another operator.
  ['0912 511 2233', 'irancell, complete'],
])('the number "%s" is %s', (written, expected) => {
  expect(describeNumber(toSimNumber(written))).toBe(expected);
});

// These skip toSimNumber. Ten digits from 9 are matched as 09351112233, but the length that counts
// is the typed 10, not the 11 that prefix 4 plus 7 asks for. Eleven digits get no zero, and no
// prefix begins with 9.
it.each([
  // The eleventh digit may still come.
  ['9351112233', 'irancell'],
  ['99351112233', 'unsupported'],
])('while it is typed, "%s" is %s', (typed, expected) => {
  expect(describeNumber(typed)).toBe(expected);
});
