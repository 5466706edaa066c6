/**
 * The bank's records are changed in place, so a face is given a copy of its record each time, and is drawn anew only
 * when the copy's content differs. Functions don't count.
 */
export const showsTheSame = (props: object, next: object): boolean =>
  JSON.stringify(props) === JSON.stringify(next);
