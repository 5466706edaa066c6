/*
 * Draws a logout button and below it a badge with the customer's name, cif and last login. It
 * keeps no state and decides nothing: the customer and the action for the button come from the
 * screen around it.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {describeLastLogin} from '../../domain/customer/describeLastLogin';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {LoginParams} from '../../server/LoginParams';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

interface ProfileHeaderProps {
  /**
   * Can be an empty object, which the settings screen passes if there are no login parameters, so
   * each field may be missing.
   */
  customer: LoginParams;
  /**
   * Runs directly on the press. Asking the customer to confirm is up to the caller.
   */
  onLogoutPress: () => void;
}

/**
 * Joins the text for the gender and the full name, and leaves out an empty one so that no stray
 * space appears. With the text "Mr" and the name "A B" it gives "Mr A B", without the name just
 * "Mr". The defaults apply to undefined only, and a missing gender counts as MALE.
 */
const nameOf = ({gender = 'MALE', fullName = ''}: LoginParams): string =>
  [textOfCode('gender', gender, ''), fullName].filter(Boolean).join(' ');

/** Shows who is logged in, and the button that logs out. */
export const ProfileHeader = ({customer, onLogoutPress}: ProfileHeaderProps) => (
  <View style={styles.header}>
    <Touchable style={styles.logout} onPress={onLogoutPress}>
      <Icon icon={Icons.logout} size={20} color={Colors.textDark} />
      <CustomText style={styles.text}>{i18n('drawer.logout')}</CustomText>
    </Touchable>
    <View style={styles.customer}>
      <View style={styles.badge}>
        <Icon icon={Icons.user} size={28} color={Colors.white} />
      </View>
      <View style={styles.lines}>
        <CustomText role="heading" fontWeight="bold" numberOfLines={2} style={styles.name}>
          {nameOf(customer)}
        </CustomText>
        {customer.cif && (
          <CustomText style={styles.text}>{`${i18n('drawer.cif')}: ${customer.cif}`}</CustomText>
        )}
        <CustomText style={styles.text}>{describeLastLogin(customer)}</CustomText>
      </View>
    </View>
  </View>
);

/**
 * The badge is a circle because its radius of 28 is half of its width and height of 56, so the
 * three change together. The lines take the width left beside it, which makes a long name wrap
 * there.
 */
const styles = StyleSheet.create({
  header: {paddingHorizontal: Spacing.edge, paddingBottom: 15},
  logout: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', minHeight: 48, gap: 8},
  customer: {flexDirection: 'row', alignItems: 'center', gap: 15},
  badge: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CustomerColors.primary,
  },
  lines: {flex: 1},
  name: {...Typography.choice, color: Colors.textDark},
  text: {...Typography.row, color: Colors.textDark},
});
