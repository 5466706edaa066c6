import {use, useLayoutEffect, useRef, useState} from 'react';
import {View, type ViewProps} from 'react-native';
import {Reach, ReachContext} from './Reach';

interface CoverableProps extends ViewProps {
  /** Something lies upon it, or it is on its way out. */
  covered: boolean;
  /** The customer may have gone elsewhere before it is uncovered: then the focus would call them back. */
  forgetsFocus?: boolean;
}

/** While it is covered, neither finger, keyboard nor screen reader gets at what it holds. */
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
  // The browser's own word for it; a phone has none.
  const inert = {inert: covered};
  return (
    <View
      {...props}
      {...inert}
      ref={view}
      aria-hidden={covered}
      pointerEvents={covered ? 'none' : pointerEvents}
    >
      <ReachContext value={reach}>{children}</ReachContext>
    </View>
  );
};
