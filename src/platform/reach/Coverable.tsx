import {use, useLayoutEffect, useRef, useState} from 'react';
import {View, type ViewProps} from 'react-native';
import {Reach, ReachContext} from './Reach';
import {useShut} from './useShut';

interface CoverableProps extends ViewProps {
  /** Something lies upon it, or it is on its way out. */
  covered: boolean;
  /** What covers it is on its way out. */
  returns?: boolean;
  /** Don't give the focus back when the view is uncovered: the customer may have gone elsewhere by then. */
  forgetsFocus?: boolean;
}

/** While it is covered, its content can't be reached by finger, keyboard or screen reader. */
export const Coverable = ({
  covered,
  returns = false,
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
  useLayoutEffect(() => reach.setReturning(returns), [returns, reach]);
  const isShut = useShut(covered);
  // The HTML attribute for this. React Native doesn't have it.
  const inert = {inert: isShut};
  return (
    <View
      {...props}
      {...inert}
      ref={view}
      // Without this a phone takes the content out of its window and puts it back whenever `covered` changes. That
      // closes the fingerprint window, and makes a map or a camera begin anew.
      collapsable={false}
      aria-hidden={covered}
      pointerEvents={isShut ? 'none' : pointerEvents}
    >
      <ReachContext value={reach}>{children}</ReachContext>
    </View>
  );
};
