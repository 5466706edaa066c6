/*
 * Draws an icon and a short translated text side by side in one row, with no props, state or press
 * handler of its own.
 */
import {StyleSheet, View} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';

/** Tells that the face can be turned over. */
export const MoreHint = () => (
  <View style={styles.hint}>
    <Icon icon={Icons.generalMedium.moreVertical} size={20} color={Colors.textDark} resizable={false} />
    <CustomText resizable={false} style={styles.text}>
      {i18n('general.more')}
    </CustomText>
  </View>
);

/**
 * The negative start margin moves the row 6 towards the start edge of its place.
 */
const styles = StyleSheet.create({
  hint: {flexDirection: 'row', alignItems: 'center', marginStart: -6},
  text: {fontSize: 11, color: Colors.textDark},
});
