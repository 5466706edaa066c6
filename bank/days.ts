/** In milliseconds. */
export const DAY = 86_400_000;

/** Midnight at the bank. Its time zone has had no summer time since 2022. */
export const dayStart = (day: string): number => new Date(`${day}T00:00:00+03:30`).getTime();

/** Whether the moment lies in the period; without `from` or `to`, that end is open. No moment is in no period. */
export const isWithinDays = (moment: number | undefined, from?: string, to?: string): boolean => {
  if (moment === undefined) return !from && !to;
  return (!from || moment >= dayStart(from)) && (!to || moment < dayStart(to) + DAY);
};
