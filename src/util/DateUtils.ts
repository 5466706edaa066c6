import {getCalendarType} from './calendar';
import {Formats, toGregorianDate, toJalaliDate, toLocaleDate} from './dateFormats';
import {endOfDay, resolveDate, startOfDay} from './dates';
import {getCurrentTimezone} from './timeZone';

/** Everything about dates under one name. */
export const DateUtils = {
  Formats,
  getCalendarType,
  toLocaleDate,
  toGregorianDate,
  toJalaliDate,
  resolveDate,
  startOfDay,
  endOfDay,
  getCurrentTimezone,
};
