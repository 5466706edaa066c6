import {i18n} from '../../i18n/i18n';
import type {LoginParams} from '../../server/LoginParams';
import {toLocaleDate} from '../../util/dateFormats';
import {resolveDate} from '../../util/dates';

/** The time of the customer's previous login, or a welcome at the first one. */
export const describeLastLogin = ({lastLoginTime}: LoginParams): string => {
  if (!lastLoginTime) return i18n('drawer.firstLoginMessage');
  const time = toLocaleDate(resolveDate(lastLoginTime), 'W D A YYYY - H:I');
  // Non-breaking spaces keep the hour from standing alone on a new line; after a hyphen, one needs a word joiner, too.
  return `${i18n('drawer.lastLogin')}: ${time.replace(' - ', '\u00A0-\u2060\u00A0')}`;
};
