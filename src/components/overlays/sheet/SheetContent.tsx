import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type GestureResponderHandlers} from 'react-native';
import type {ModalOptions} from '../../../core/overlays/modalOptions';
import type {ScrolledContent} from '../../basics/ScrolledContent';

interface SheetContentProps extends Pick<
  ModalOptions,
  'innerViewPadding' | 'fullScreen' | 'useScrollView' | 'maxHeight'
> {
  id: string;
  drag: GestureResponderHandlers;
  scroll: ScrolledContent['handlers'];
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
  scroll,
  children,
}: SheetContentProps) => (
  <View id={id} style={fullScreen ? styles.fill : [styles.shrinking, {maxHeight}]}>
    {/* A list scrolls by itself, and not within another view that does. */}
    {fullScreen || !useScrollView ? (
      <View style={[fullScreen ? styles.fill : styles.shrinking, {padding}]}>{children}</View>
    ) : (
      <ScrollView {...scroll} bounces={false} keyboardShouldPersistTaps="handled" style={styles.shrinking}>
        {/* Within the scroll view: a finger that drags the sheet is one that the scroll view must leave alone. */}
        <View {...drag} style={{padding}}>
          {children}
        </View>
      </ScrollView>
    )}
  </View>
);

const styles = StyleSheet.create({
  fill: {flex: 1},
  shrinking: {flexGrow: 0, flexShrink: 1},
});
