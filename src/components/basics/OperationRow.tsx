import type {ReactNode} from 'react';
import {Image, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from './CustomText';
import {DashView} from './DashView';
import {Icon} from './Icon';

interface OperationRowProps {
  /** A glyph code of `Icons`, before the label. */
  icon?: string;
  /** Drawn instead of the icon. */
  logo?: ImageSourcePropType;
  label: string;
  children: ReactNode;
}

/** A label and its value: what the customer is asked about, or looks at, line by line. */
export const OperationRow = ({icon, logo, label, children}: OperationRowProps) => (
  <View accessible style={styles.row}>
    {icon !== undefined && <Icon icon={icon} size={15} color={Colors.textDark2} style={styles.icon} />}
    {logo !== undefined && <Image source={logo} style={[styles.logo, styles.icon]} />}
    <CustomText style={[styles.text, styles.label]}>{label}</CustomText>
    <DashView />
    {typeof children === 'string' ? (
      <CustomText number fontWeight="bold" style={[styles.text, styles.value]}>
        {children}
      </CustomText>
    ) : (
      <View style={styles.value}>{children}</View>
    )}
  </View>
);

const styles = StyleSheet.create({
  // What doesn't fit beside the label stands below it, at the end: a number is never cut.
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: Spacing.groups},
  icon: {marginEnd: Spacing.tight},
  logo: {width: 30, height: 30, resizeMode: 'contain'},
  text: {...Typography.choice, flexShrink: 1, minWidth: 0, color: Colors.textDark},
  label: {color: Colors.textDark2},
  value: {flexShrink: 1, marginStart: 'auto'},
});
