import {getCalendarType} from './calendar';
import {Formats, toGregorianDate, toJalaliDate, toLocaleDate} from './dateFormats';
import {endOfDay, resolveDate, startOfDay} from './dates';
import {getCurrentTimezone} from './timeZone';

/** Agreed names for `core/utilities`. The app itself imports from `dates`, `dateFormats` and their neighbours. */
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
