import {i18n} from '../i18n/i18n';
import {localizeNumbers} from './digits';

/**
 * The names of the groups of three digits from the second on, right to left. The last takes all digits that are left.
 */
const SCALES = ['thousand', 'million', 'billion', 'trillion'] as const;

const lastGroupFirst = (digits: string): string[] => {
  const groups: string[] = [];
  let rest = digits;
  while (rest.length > 3 && groups.length < SCALES.length) {
    groups.push(rest.slice(-3));
    rest = rest.slice(0, -3);
  }
  return [...groups, rest];
};

/** "1 Million and 234 Thousand and 567 ": the groups stay digits, the scales are words. */
export const convertNumberToText = (digits: string): string => {
  if (digits === '0') return i18n('digits.zero');
  return lastGroupFirst(digits)
    .map((group, index) => {
      const value = group.replace(/^0+/, '');
      const scale = SCALES[index - 1];
      return value && `${value} ${scale ? i18n(`digits.${scale}`) : ''}`;
    })
    .filter(Boolean)
    .reverse()
    .join(i18n('digits.and'));
};

/** An amount in rials as people say it: in toman, ten rials each, and the rials that are left. */
export const ConvertIRRAmountToLetters = (amount: string): string => {
  if (amount === '') return '';
  const rial = i18n('currency.IRR');
  if (amount.length === 1) return localizeNumbers(`${convertNumberToText(amount).trim()} ${rial}`);

  // A debt may have a fraction of a rial.
  const [, tens = '', rials = ''] = /^(\d*)(\d(?:\.\d+)?)$/.exec(amount) ?? [];
  const toman = tens.replace(/^0+(?=\d)/, '');
  const inToman = toman && `${convertNumberToText(toman).trimEnd()} ${i18n('currency.IRT')}`;
  const rest = rials === '0' ? '' : `${toman && i18n('digits.and')}${rials} ${rial}`;
  return localizeNumbers(inToman + rest);
};
