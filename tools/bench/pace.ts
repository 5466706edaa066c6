/**
 * How long a mid-range phone takes for the piece of work below, in milliseconds. This machine takes less, and now and
 * then half as much again. So whatever is measured here is compared with this work, done in the same moments.
 */
export const ON_PHONE = 6;

/** The marks that the page sets before and after the work. */
export const PACE_MARKS = ['paceBegun', 'paceEnded'] as const;

/** Defines `measurePace()` in the page: does a fixed piece of work, of the kind that an app does. */
export const DEFINE_PACE = `globalThis.measurePace ??= (() => {
  const work = () => {
    let number = 7;
    const rows = Array.from({length: 6000}, (_, index) => {
      number = (number * 31 + index) % 99991;
      return {number, name: 'row ' + number};
    });
    return rows.sort((one, other) => one.number - other.number)[0].name;
  };
  return () => {
    performance.mark('${PACE_MARKS[0]}');
    work();
    performance.mark('${PACE_MARKS[1]}');
  };
})();
// The first times are slower, since the browser has yet to translate the code, or has dropped it again.
for (let time = 0; time < 100; time++) measurePace();`;
