import {i18n} from '../../i18n/i18n';
import type {LoginParams} from '../../server/LoginParams';
import {toLocaleDate} from '../../util/dateFormats';

/** When the customer was here before this time; a welcome for whoever wasn't. */
export const describeLastLogin = ({lastLoginTime}: LoginParams): string =>
  lastLoginTime
    ? `${i18n('drawer.lastLogin')} : ${toLocaleDate(new Date(lastLoginTime), 'W D A YYYY - H:I')}`
    : i18n('drawer.firstLoginMessage');
