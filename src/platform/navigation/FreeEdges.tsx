import {useMemo, type ReactNode} from 'react';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';

interface FreeEdgesProps {
  top?: boolean;
  bottom?: boolean;
  children: ReactNode;
}

/** Something around the content keeps these edges of the screen free: within it, `useSafeAreaInsets` gives 0 for them. */
export const FreeEdges = ({top = false, bottom = false, children}: FreeEdgesProps) => {
  const insets = useSafeAreaInsets();
  const left = useMemo(
    () => ({...insets, top: top ? 0 : insets.top, bottom: bottom ? 0 : insets.bottom}),
    [insets, top, bottom],
  );
  return <SafeAreaInsetsContext value={left}>{children}</SafeAreaInsetsContext>;
};
