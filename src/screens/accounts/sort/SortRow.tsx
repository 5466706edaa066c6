/*
 * Draws one row of a sortable list: a handle, the number with names and an optional badge, and a
 * logo. It is display only, as SortScreen's list does the dragging.
 */
import {Image, StyleSheet, View} from 'react-native';
import type {DescribedAccount} from '../../../components/accounts/describeAccount';
import {Badge} from '../../../components/basics/Badge';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {forText} from '../../../theme/forText';
import {Icons} from '../../../theme/Icons';
import {Typography} from '../../../theme/Typography';

/**
 * SortScreen passes this same height to the list as rowHeight. The list places rows by that value,
 * so row and list must keep using one function.
 */
export const sortRowHeight = () => forText(100);

/** An account that can be dragged to another place. */
export const SortRow = ({logo, number, names, kind}: DescribedAccount) => (
  <View style={[styles.row, {height: sortRowHeight()}]}>
    <View style={styles.handle}>
      <Icon icon={Icons.menu} size={20} color={Colors.textDark2} />
    </View>
    <View style={styles.texts}>
      <CustomText fontWeight="bold" style={styles.text}>
        {number}
      </CustomText>
      <CustomText numberOfLines={2} style={[styles.text, styles.names]}>
        {names}
      </CustomText>
      {kind && <Badge {...kind} fontSize={11} />}
    </View>
    <Image source={logo} style={styles.logo} resizeMode="contain" />
  </View>
);

/**
 * The row's width equals the rowWidth given to the list. The texts take what the handle and logo
 * leave, and minWidth 0 lets long names shrink into that space instead of pushing the logo out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: Constants.screenWidth,
    borderBottomWidth: 1,
    borderColor: Colors.lightDivider,
    backgroundColor: Colors.white,
  },
  handle: {width: 50, alignItems: 'center'},
  texts: {flex: 1, minWidth: 0, alignItems: 'flex-start'},
  text: Typography.row,
  names: {color: Colors.textDark2},
  logo: {width: 35, height: 35, marginHorizontal: 15},
});
