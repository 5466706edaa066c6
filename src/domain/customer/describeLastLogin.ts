import {i18n} from '../../i18n/i18n';
import type {LoginParams} from '../../server/LoginParams';
import {toLocaleDate} from '../../util/dateFormats';
import {resolveDate} from '../../util/dates';

/** The time of the customer's previous login, or a welcome at the first one. */
export const describeLastLogin = ({lastLoginTime}: LoginParams): string => {
  if (!lastLoginTime) return i18n('drawer.firstLoginMessage');
  const time = toLocaleDate(resolveDate(lastLoginTime), 'W D A YYYY - H:I');
  // A new line begins before the day, not within it. After a hyphen, a non-breaking space needs a word joiner, too.
  const [weekday, ...day] = time.replace('- ', '-\u2060 ').split(' ');
  return `${i18n('drawer.lastLogin')}: ${weekday} ${day.join('\u00A0')}`;
};
