import {i18n} from '../../i18n/i18n';
import type {LoginParams} from '../../server/LoginParams';
import {toLocaleDate} from '../../util/dateFormats';
import {resolveDate} from '../../util/dates';

/** When the customer was here before this time; a welcome for whoever wasn't. */
export const describeLastLogin = ({lastLoginTime}: LoginParams): string => {
  if (!lastLoginTime) return i18n('drawer.firstLoginMessage');
  const time = toLocaleDate(resolveDate(lastLoginTime), 'W D A YYYY - H:I');
  // No line begins with the hour alone.
  return `${i18n('drawer.lastLogin')}: ${time.replace(' - ', '\u00A0-\u00A0')}`;
};
