import {useLayoutEffect, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDeviceInsets} from '../../platform/navigation';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

interface SafeAreaViewContainerProps {
  children?: ReactNode;
  topStyle?: StyleProp<ViewStyle>;
  bottomStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** By which tests find it. */
  accessibilityLabel?: string;
}

/** Keeps its content clear of the status bar, the notch and the home indicator, and paints the bands behind them. */
export const SafeAreaViewContainer = ({
  children,
  topStyle,
  bottomStyle,
  containerStyle,
  accessibilityLabel,
}: SafeAreaViewContainerProps) => {
  const {top, bottom} = useSafeAreaInsets();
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
      <View style={[topStyle, {height: top}]} />
      <View style={[styles.content, containerStyle]} pointerEvents="box-none">
        {children}
      </View>
      <View style={[bottomStyle, {height: bottom}]} />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {flex: 1},
  content: {flex: 1, flexDirection: 'column'},
});
