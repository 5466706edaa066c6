import {Image, StyleSheet, type ImageSourcePropType} from 'react-native';
import {CountBadge} from '../../components/basics/CountBadge';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

interface DrawerRowProps {
  text: string;
  /** A glyph code of `Icons`. */
  icon?: string;
  /** Shown in place of the icon. */
  logo?: ImageSourcePropType;
  count?: number;
  onPress: () => void;
}

/** One way out of the drawer. */
export const DrawerRow = ({text, icon, logo, count = 0, onPress}: DrawerRowProps) => (
  <Touchable style={styles.row} onPress={onPress}>
    {logo === undefined ? (
      <Icon icon={icon} size={25} color={Colors.drawerMenu} />
    ) : (
      <Image source={logo} resizeMode="contain" tintColor={Colors.drawerMenu} style={styles.logo} />
    )}
    <CustomText numberOfLines={2} style={styles.text}>
      {text}
    </CustomText>
    <CountBadge count={count} size={22} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: Spacing.edge, gap: 15},
  logo: {width: 25, height: 25},
  text: {...Typography.text, flex: 1, color: Colors.drawerMenu},
});
