/** One end of a range, as a request sends it; undefined when that end is open. */
type End = number | string | undefined;

export const isBetween = (value: number, least: End, most: End): boolean =>
  value >= Number(least ?? -Infinity) && value <= Number(most ?? Infinity);
