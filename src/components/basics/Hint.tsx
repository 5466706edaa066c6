/*
 * Sets a short explanation beside an info icon in a tinted, rounded frame.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {CustomText} from './CustomText';
import {Icon} from './Icon';

/** Explains what stands below it. */
export const Hint = ({children}: {children: string}) => (
  <View style={styles.frame}>
    <Icon icon={Icons.info} size={18} color={Colors.textDark2} />
    <CustomText style={styles.text}>{children}</CustomText>
  </View>
);

/**
 * The text takes the width that the icon leaves, so a long one wraps inside the frame instead of
 * running past its edge.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Colors.grayBackGround,
  },
  text: {...Typography.row, flex: 1, color: Colors.textDark2},
});
