/**
 * Where the slices begin and end, in degrees from the top: one boundary more than values. The last slice takes what
 * the rounding of the others has left.
 */
export const sliceBoundaries = (series: readonly number[]): number[] => {
  const sum = series.reduce((total, value) => total + value, 0);
  if (series.length > 1 && sum === 0) return [0, ...series.map(() => 0)];
  const boundaries = [0];
  for (const value of series.slice(0, -1))
    boundaries.push(Math.min(360, (boundaries.at(-1) ?? 0) + Math.round((360 * value) / sum)));
  return [...boundaries, 360];
};

/** The outline of a slice that is no full circle, in a square whose side is twice the radius. */
export const slicePath = (radius: number, start: number, end: number): string => {
  const pointAt = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${radius + radius * Math.sin(angle)} ${radius - radius * Math.cos(angle)}`;
  };
  const isLong = end - start > 180 ? 1 : 0;
  return `M${radius} ${radius} L${pointAt(start)} A${radius} ${radius} 0 ${isLong} 1 ${pointAt(end)} Z`;
};
