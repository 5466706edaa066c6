import {getCurrentTimezone} from '../util/timeZone';
import {TimeZones} from '../util/TimeZones';

let known: {offset: number; name: string} | undefined;

/** Phones and browsers are slow to name it: they are asked again when the clock has been changed. */
export const timeZoneName = (): string => {
  const offset = new Date().getTimezoneOffset();
  if (known?.offset !== offset) known = {offset, name: getCurrentTimezone(TimeZones.TYPES.SHORT)};
  return known.name;
};
