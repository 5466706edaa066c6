import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Typography} from '../../theme/Typography';
import type {SettingItem} from './settingItems';

interface SettingRowProps {
  item: SettingItem;
  onPress: (item: SettingItem) => void;
}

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

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 68,
    marginHorizontal: 10,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightDivider,
  },
  slot: {width: 50, alignItems: 'center', justifyContent: 'center'},
  dot: {
    position: 'absolute',
    start: 3,
    width: 5,
    height: 5,
    borderRadius: 2.5,
    backgroundColor: Colors.iconBadgeBackground,
  },
  texts: {flex: 1, paddingEnd: 10},
  title: {...Typography.row, color: Colors.textDark},
  description: {...Typography.caption, color: Colors.textDarkLight},
});
