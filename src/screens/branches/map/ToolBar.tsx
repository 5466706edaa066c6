/*
 * Draws a column of buttons for going back, finding the customer and searching. One array
 * describes them in the order of drawing, and a tool without a handler is left out.
 */
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {backArrow} from '../../../components/frame/screenView/TopBar';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';

interface ToolBarProps {
  onClosePress: () => unknown;
  onCurrentLocationPress: () => unknown;
  /** Absent where there is nothing to search. */
  onSearchPress?: () => unknown;
}

/** Floats over the map, which has no top bar. */
export const ToolBar = ({onClosePress, onCurrentLocationPress, onSearchPress}: ToolBarProps) => {
  const {top} = useSafeAreaInsets();
  // Built on each render, because the labels follow the language and the handlers follow the
  // props. A label is also its button's key, so no two may be equal.
  const tools = [
    {icon: backArrow(), label: i18n('general.back'), onPress: onClosePress},
    {icon: Icons.map.ownPosition, label: i18n('map.currentLocation'), onPress: onCurrentLocationPress},
    {icon: Icons.generalMedium.search, label: i18n('general.search'), onPress: onSearchPress},
  ];
  // On the map, the layer switch starts at top + 20 and is 30 high, so it ends at top + 50; this
  // bar begins 25 below it.
  return (
    <View style={[styles.bar, {top: top + 75}]}>
      {tools.map(
        ({icon, label, onPress}) =>
          onPress && (
            <Touchable key={label} accessibilityLabel={label} style={styles.tool} onPress={onPress}>
              <Icon icon={icon} size={22} color={Colors.white} />
            </Touchable>
          ),
      )}
    </View>
  );
};

/**
 * With start instead of left, the bar moves to the right side in a right-to-left layout.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    start: 25,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  tool: {width: 48, height: 52, alignItems: 'center', justifyContent: 'center'},
});
