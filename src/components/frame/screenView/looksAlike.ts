/**
 * Whether two sets of props draw the same; use it to skip a render. Functions are ignored: the component must call the
 * latest ones. `list` names a prop that is compared by its content, so that a screen may create the list in each
 * render.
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
