import {Image, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Title} from '../../components/basics/Title';
import {ReadFirst} from '../../components/basics/ReadFirst';
import {Touchable} from '../../components/basics/Touchable';
import {describeLastLogin} from '../../domain/customer/describeLastLogin';
import {i18n} from '../../i18n/i18n';
import type {LoginParams} from '../../server/LoginParams';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

interface DrawerHeaderProps {
  customer: LoginParams;
  onLogoutPress: () => void;
}

/** The customer's name and the button to log out. */
export const DrawerHeader = ({customer, onLogoutPress}: DrawerHeaderProps) => (
  <View style={[styles.header, {paddingTop: useSafeAreaInsets().top}]}>
    <Image source={Images.background.drawer} resizeMode="cover" style={styles.background} />
    <ReadFirst leadsOn>
      <Touchable style={styles.logout} onPress={onLogoutPress}>
        <Icon icon={Icons.logout} size={20} color={Colors.drawerMenu} />
        <CustomText style={styles.text}>{i18n('drawer.logout')}</CustomText>
      </Touchable>
    </ReadFirst>
    <View style={styles.customer}>
      <Icon icon={Icons.userCircle} size={45} color={Colors.drawerMenu} />
      <View style={styles.lines}>
        {customer.cif && <Title style={styles.text}>{`${i18n('drawer.cif')}: ${customer.cif}`}</Title>}
        <CustomText style={styles.lastLogin}>{describeLastLogin(customer)}</CustomText>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: {marginBottom: 10, paddingHorizontal: Spacing.edge, paddingBottom: 25},
  background: {...StyleSheet.absoluteFill, width: 'auto', height: 'auto', opacity: 0.5},
  logout: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 60, gap: 10},
  customer: {flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 10},
  lines: {flex: 1},
  text: {...Typography.text, color: Colors.drawerMenu},
  lastLogin: {...Typography.caption, color: Colors.textLight},
});
