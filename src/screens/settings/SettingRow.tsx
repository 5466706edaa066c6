/*
 * Draws a setting as a row that can be pressed, with an icon, a title and a description. The row
 * hands its item back on a press, so one handler can serve a whole list.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {listRow} from '../../theme/listRow';
import {Typography} from '../../theme/Typography';
import type {SettingItem} from './settingItems';

interface SettingRowProps {
  item: SettingItem;
  onPress: (item: SettingItem) => void;
}

/**
 * Screen readers announce the row by its title alone, as the label is set on the touchable.
 */
export const SettingRow = ({item, onPress}: SettingRowProps) => (
  <Touchable accessibilityLabel={item.title} style={styles.row} onPress={() => onPress(item)}>
    <View style={styles.slot}>
      {item.indicator && <View style={styles.dot} />}
      <Icon icon={item.icon} size={22} color={CustomerColors.menuIconColor} />
    </View>
    <View style={styles.texts}>
      <CustomText fontWeight="bold" style={styles.title}>
        {item.title}
      </CustomText>
      <CustomText style={styles.description}>{item.description}</CustomText>
    </View>
  </Touchable>
);

/**
 * The dot is positioned absolutely, so the icon stays in place whether or not the dot is there.
 * With a start of -5 and a width of 5 it sits just outside the slot, on the side where the line of
 * writing begins.
 */
const styles = StyleSheet.create({
  row: listRow,
  slot: {width: 30, alignItems: 'center', justifyContent: 'center'},
  dot: {
    position: 'absolute',
    start: -5,
    width: 5,
    height: 5,
    borderRadius: 2.5,
    backgroundColor: Colors.iconBadgeBackground,
  },
  texts: {flex: 1},
  title: {...Typography.row, color: Colors.textDark},
  description: {...Typography.caption, color: Colors.textDarkLight},
});
