import {convertNumbersToEnglish} from './digits';

type CharacterClass = 'upper' | 'lower' | 'digit' | 'symbol' | 'none';

const classOf = (character: string): CharacterClass => {
  if (/[A-Z]/.test(character)) return 'upper';
  if (/[a-z]/.test(character)) return 'lower';
  if (/\d/.test(character)) return 'digit';
  return character === '_' || character === '/' ? 'none' : 'symbol';
};

/** Measures repeated characters: the closer together they are, the higher the result. */
const measureRepeats = (characters: readonly string[]): number => {
  const count = characters.length;
  let repeated = 0;
  let measure = 0;
  characters.forEach((character, position) => {
    const distances = characters.flatMap((other, at) =>
      at !== position && other === character ? [Math.abs(at - position)] : [],
    );
    if (distances.length === 0) return;
    repeated += 1;
    for (const distance of distances) measure += count / distance;
    measure = Math.round(measure / (count - repeated || 1));
  });
  return measure;
};

/** How many pieces of three characters from the sequence the text contains, forwards or backwards. */
const countSequences = (text: string, sequence: string): number => {
  let found = 0;
  for (let start = 0; start + 3 <= sequence.length; start++) {
    const run = sequence.slice(start, start + 3);
    if (text.includes(run) || text.includes([...run].reverse().join(''))) found += 1;
  }
  return found;
};

const SHIFTED_KEYS = ['`~', '-_', '=+', '[{', ']}', '\\|', ',<', '.>', '/?'] as const;

const countAllSequences = (password: string): number => {
  const text = password.toLowerCase();
  const shifted = SHIFTED_KEYS.reduce(
    (result, [plain = '', withShift = '']) => result.replace(plain, withShift),
    text,
  );
  return (
    countSequences(text, 'abcdefghijklmnopqrstuvwxy') +
    countSequences(text, '0123456789') +
    countSequences(shifted, '~!@#$%^&*()_+') +
    countSequences(shifted, '{}|') +
    countSequences(shifted, '<>?')
  );
};

/** From 0 to 10 in steps of 0.1. Persian digits count as ASCII digits, since the bank gets them as such. */
export const calculatePasswordStrengthLevel = (typed: string): number => {
  const password = convertNumbersToEnglish(typed);
  const {length} = password;
  const characters = [...password.replace(/\s/g, '')];
  const classes = characters.map(classOf);
  const count = (name: CharacterClass) => classes.filter(each => each === name).length;
  const [upper, lower, digits, symbols] = [count('upper'), count('lower'), count('digit'), count('symbol')];

  const isPart = (number: number) => number > 0 && number < length;
  const inTheMiddle = classes.slice(1, -1).filter(each => each === 'digit' || each === 'symbol').length;
  const oneKindOnly =
    (upper + lower > 0 && digits + symbols === 0) || (digits > 0 && upper + lower + symbols === 0);
  const consecutive = classes.filter(
    (each, at) => each === classes[at - 1] && each !== 'symbol' && each !== 'none',
  ).length;
  const requirements = [length >= 9, upper > 0, lower > 0, digits > 0, symbols > 0].filter(Boolean).length;

  const score =
    4 * length +
    (isPart(upper) ? 2 * (length - upper) : 0) +
    (isPart(lower) ? 2 * (length - lower) : 0) +
    (isPart(digits) ? 4 * digits : 0) +
    6 * symbols +
    2 * inTheMiddle -
    (oneKindOnly ? length : 0) -
    measureRepeats(characters) -
    2 * consecutive -
    3 * countAllSequences(password) +
    2 * requirements;
  return Math.min(Math.max(score, 0), 100) / 10;
};
