/** As a request names it; absent where everything counts. */
type End = number | string | undefined;

export const isBetween = (value: number, least: End, most: End): boolean =>
  value >= Number(least ?? -Infinity) && value <= Number(most ?? Infinity);
