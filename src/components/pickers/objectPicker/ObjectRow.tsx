/*
 * Lays out what a picker shows for one number: an icon, a column of texts and, if given, a logo.
 * It returns a fragment, so these parts become direct children of the surrounding element, which
 * has to arrange them in a row.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {LARGEST_CARD_NUMBER} from '../../../theme/forText';
import {Typography} from '../../../theme/Typography';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';

interface ObjectRowProps {
  icon: string;
  iconColor: string;
  number: string;
  name?: string;
  logo?: ImageSourcePropType;
  /** What else there is to say, such as the balance. */
  children?: ReactNode;
}

/**
 * The empty name is turned into false by `Boolean`, because React Native doesn't accept a bare
 * string, even an empty one, directly inside a `View`.
 */
export const ObjectRow = ({icon, iconColor, number, name, logo, children}: ObjectRowProps) => (
  <>
    <Icon icon={icon} size={20} color={iconColor} />
    <View style={styles.texts}>
      <CustomText number fontWeight="bold" maxFontSizeMultiplier={LARGEST_CARD_NUMBER} style={styles.number}>
        {Constants.LTR_CHAR + number}
      </CustomText>
      {Boolean(name) && <CustomText style={styles.name}>{name}</CustomText>}
      {children}
    </View>
    {logo !== undefined && <Image source={logo} style={styles.logo} resizeMode="contain" />}
  </>
);

/**
 * The column takes the width that the icon and logo leave; `minWidth: 0` lets it shrink below the
 * width of a long text.
 */
const styles = StyleSheet.create({
  texts: {flex: 1, minWidth: 0},
  number: {...Typography.choice, color: Colors.textDark},
  name: {...Typography.row, color: Colors.textDark2},
  logo: {width: 30, height: 30},
});
