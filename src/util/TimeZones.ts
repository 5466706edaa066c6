/**
 * What the server calls the time zones in which the bank's customers mostly are. Each list alternates a long name,
 * as `Intl` gives it in English, and its abbreviation; the standard time comes first.
 */
export const TimeZones = {
  TYPES: {SHORT: 'short', LONG: 'long'},
  abbreviations: [
    {zone: 'Asia/Tehran', names: ['Iran Standard Time', 'IRST', 'Iran Daylight Time', 'IRDT']},
    {zone: 'Asia/Dubai', names: ['Gulf Standard Time', 'GST']},
    {zone: 'Asia/Baghdad', names: ['Arabian Standard Time', 'AST']},
    {zone: 'Asia/Kabul', names: ['Afghanistan Time', 'AFT']},
    {zone: 'Europe/Istanbul', names: ['GMT+03:00', 'TRT']},
    {zone: 'Europe/London', names: ['Greenwich Mean Time', 'GMT', 'British Summer Time', 'BST']},
    {
      zone: 'Europe/Berlin',
      names: ['Central European Standard Time', 'CET', 'Central European Summer Time', 'CEST'],
    },
    {zone: 'America/New_York', names: ['Eastern Standard Time', 'EST', 'Eastern Daylight Time', 'EDT']},
    {zone: 'America/Toronto', names: ['Eastern Standard Time', 'EST', 'Eastern Daylight Time', 'EDT']},
    {zone: 'America/Los_Angeles', names: ['Pacific Standard Time', 'PST', 'Pacific Daylight Time', 'PDT']},
  ],
} as const;

export type TimeZoneNameType = (typeof TimeZones.TYPES)[keyof typeof TimeZones.TYPES];
