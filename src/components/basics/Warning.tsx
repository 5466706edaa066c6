/*
 * Shows a text in a frame, beside a warning icon in the colour of the border. It has the role of
 * an alert, and takes nothing but a plain string.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from './CustomText';
import {Icon} from './Icon';

/** To be read before the button below it is pressed. */
export const Warning = ({children}: {children: string}) => (
  <View role="alert" style={styles.frame}>
    <Icon icon={Icons.warning} size={20} color={Colors.notificationAndDialog.warning} />
    <CustomText style={styles.text}>{children}</CustomText>
  </View>
);

/**
 * The flex of the text limits it to the width beside the icon, so a long warning wraps instead of
 * running out of the frame.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.cards,
    padding: Spacing.cards,
    borderWidth: 1,
    borderColor: Colors.notificationAndDialog.warning,
    borderRadius: Constants.fieldRadius,
  },
  text: {...Typography.row, flex: 1},
});
