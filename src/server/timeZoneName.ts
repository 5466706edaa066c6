import {getCurrentTimezone} from '../util/timeZone';
import {TimeZones} from '../util/TimeZones';

let known: {offset: number; name: string} | undefined;

/** Finding the name is slow on phones and in browsers, so it is kept until the clock has another offset. */
export const timeZoneName = (): string => {
  const offset = new Date().getTimezoneOffset();
  if (known?.offset !== offset) known = {offset, name: getCurrentTimezone(TimeZones.TYPES.SHORT)};
  return known.name;
};
