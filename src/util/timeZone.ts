import {TimeZones, type TimeZoneNameType} from './TimeZones';

/** "GMT+03:30" */
const gmtName = (date: Date): string => {
  const minutes = -date.getTimezoneOffset();
  const part = (value: number) => String(Math.floor(value)).padStart(2, '0');
  return `GMT${minutes < 0 ? '-' : '+'}${part(Math.abs(minutes) / 60)}:${part(Math.abs(minutes) % 60)}`;
};

/** Don't ask `Intl`: phones name the season in words of their own. */
const isSummerTime = (date: Date): boolean => {
  const offsets = [0, 6].map(month => new Date(date.getFullYear(), month, 1).getTimezoneOffset());
  return date.getTimezoneOffset() < Math.max(...offsets);
};

/** The name of the phone's time zone, or its offset such as "GMT+03:30" if `TimeZones` doesn't list it. */
export const getCurrentTimezone = (type: TimeZoneNameType, now = new Date()): string => {
  const {timeZone} = new Intl.DateTimeFormat().resolvedOptions();
  const names: readonly string[] | undefined = TimeZones.abbreviations.find(
    ({zone}) => zone === timeZone,
  )?.names;
  if (!names) return gmtName(now);
  const current = isSummerTime(now) ? 2 : 0;
  return names[type === TimeZones.TYPES.SHORT ? current + 1 : current] ?? gmtName(now);
};
