import {useLayoutEffect, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {FreeEdges, useDeviceInsets} from '../../platform/navigation';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

interface SafeAreaViewContainerProps {
  children?: ReactNode;
  /** False: the content goes on behind this edge, and keeps clear of it itself. */
  top?: boolean;
  bottom?: boolean;
  topStyle?: StyleProp<ViewStyle>;
  bottomStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** By which tests find it. */
  accessibilityLabel?: string;
}

/** Keeps its content clear of the status bar, the notch and the home indicator, and paints the bands behind them. */
export const SafeAreaViewContainer = ({
  children,
  top = true,
  bottom = true,
  topStyle,
  bottomStyle,
  containerStyle,
  accessibilityLabel,
}: SafeAreaViewContainerProps) => {
  const insets = useSafeAreaInsets();
  const device = useDeviceInsets();
  useLayoutEffect(() => {
    GlobalStore.multiSet([
      {key: KEYS.TOP_AREA_HEIGHT, value: device.top},
      {key: KEYS.BOTTOM_AREA_HEIGHT, value: device.bottom},
    ]);
  }, [device]);
  return (
    <View
      role={accessibilityLabel === undefined ? undefined : 'group'}
      accessibilityLabel={accessibilityLabel}
      // A screen reader passes it over, and reads what it holds.
      importantForAccessibility="no"
      style={styles.frame}
      pointerEvents="box-none"
    >
      {top && <View style={[topStyle, {height: insets.top}]} />}
      <View style={[styles.content, containerStyle]} pointerEvents="box-none">
        <FreeEdges top={top} bottom={bottom}>
          {children}
        </FreeEdges>
      </View>
      {bottom && <View style={[bottomStyle, {height: insets.bottom}]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {flex: 1},
  content: {flex: 1, flexDirection: 'column'},
});
