/** In milliseconds. */
export const DAY = 86_400_000;

/** The beginning of a day such as "2026-12-23" at the bank, whose clocks haven't changed since 2022. */
export const dayStart = (day: string): number => new Date(`${day}T00:00:00+03:30`).getTime();

/** Whether it happened in a period, of whose two days each may be open. What hasn't happened is in no period. */
export const isWithinDays = (moment: number | undefined, from?: string, to?: string): boolean => {
  if (moment === undefined) return !from && !to;
  return (!from || moment >= dayStart(from)) && (!to || moment < dayStart(to) + DAY);
};
