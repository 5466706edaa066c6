/**
 * Whether two sets of properties draw the same. Actions may differ, since a press looks up the one given last; the
 * named list of entries is compared by what it says, so that a screen may write it down anew at each drawing.
 */
export const looksAlike = <Props extends object>(
  before: Props,
  after: Props,
  list: keyof Props & string,
): boolean => {
  const isSame = (name: string) => {
    const [a, b] = [before, after].map(props => (props as Record<string, unknown>)[name]);
    if (Object.is(a, b) || (typeof a === 'function' && typeof b === 'function')) return true;
    return name === list && JSON.stringify(a) === JSON.stringify(b);
  };
  return Object.keys({...before, ...after}).every(isSame);
};
