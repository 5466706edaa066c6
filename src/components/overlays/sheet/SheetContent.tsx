import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type GestureResponderHandlers} from 'react-native';
import type {ModalOptions} from '../../../core/overlays/modalOptions';

interface SheetContentProps extends Pick<
  ModalOptions,
  'innerViewPadding' | 'fullScreen' | 'useScrollView' | 'maxHeight'
> {
  id: string;
  drag: GestureResponderHandlers;
  onScroll: (scrolledBy: number) => void;
  children: ReactNode;
}

/** What stands between the header and the buttons of a sheet. */
export const SheetContent = ({
  id,
  innerViewPadding: padding,
  fullScreen,
  useScrollView,
  maxHeight,
  drag,
  onScroll,
  children,
}: SheetContentProps) => (
  <View id={id} style={fullScreen ? styles.fill : [styles.shrinking, {maxHeight}]}>
    {/* A list scrolls by itself, and not within another view that does. */}
    {fullScreen || !useScrollView ? (
      <View style={[fullScreen ? styles.fill : styles.shrinking, {padding}]}>{children}</View>
    ) : (
      <ScrollView
        {...drag}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => onScroll(nativeEvent.contentOffset.y)}
        style={styles.shrinking}
      >
        <View style={{padding}}>{children}</View>
      </ScrollView>
    )}
  </View>
);

const styles = StyleSheet.create({
  fill: {flex: 1},
  shrinking: {flexGrow: 0, flexShrink: 1},
});
