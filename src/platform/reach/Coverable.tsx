import {use, useEffect, useLayoutEffect, useRef, useState} from 'react';
import {View, type ViewProps} from 'react-native';
import {Reach, ReachContext} from './Reach';

interface CoverableProps extends ViewProps {
  /** Something lies upon it, or it is on its way out. */
  covered: boolean;
  /** Don't give the focus back when the view is uncovered: the customer may have gone elsewhere by then. */
  forgetsFocus?: boolean;
}

/** In milliseconds: enough for the first pictures of whatever covers the view. */
const DELAY = 100;

/**
 * Follows `covered` a moment later. In the browser, `inert` changes the styles of everything inside the view, which
 * would hold up the picture of what covers it.
 */
const useLongCovered = (covered: boolean): boolean => {
  const [isLong, setIsLong] = useState(covered);
  if (!covered && isLong) setIsLong(false);
  useEffect(() => {
    if (!covered) return undefined;
    const timer = setTimeout(() => setIsLong(true), DELAY);
    return () => clearTimeout(timer);
  }, [covered]);
  return isLong;
};

/** While it is covered, its content can't be reached by finger, keyboard or screen reader. */
export const Coverable = ({
  covered,
  forgetsFocus = false,
  pointerEvents,
  children,
  ...props
}: CoverableProps) => {
  const view = useRef<View>(null);
  const around = use(ReachContext);
  const [reach] = useState(() => new Reach(around));
  useLayoutEffect(
    () => (covered ? reach.cover(forgetsFocus ? null : view.current) : undefined),
    [covered, forgetsFocus, reach],
  );
  const isLong = useLongCovered(covered);
  // The HTML attribute for this. React Native doesn't have it.
  const inert = {inert: isLong};
  return (
    <View
      {...props}
      {...inert}
      ref={view}
      aria-hidden={covered}
      pointerEvents={isLong ? 'none' : pointerEvents}
    >
      <ReachContext value={reach}>{children}</ReachContext>
    </View>
  );
};
