/*
 * Draws a prompt with an underlined link beside it and passes a press on the link to the caller;
 * it deletes nothing itself. Login shows it when locked or after a failed read, if it has a
 * handler to give.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Touchable} from '../../../components/basics/Touchable';
import {i18n} from '../../../i18n/i18n';
import {Constants} from '../../../theme/Constants';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';

interface ForgottenPasswordProps {
  color: string;
  /**
   * Falls back to `color`: Login passes only white, so prompt and link are both white.
   */
  linkColor?: string;
  /**
   * Applied after the row's own style, so it wins where both set a property.
   */
  style?: StyleProp<ViewStyle>;
  /** The customer begins anew. */
  onPress: () => unknown;
}

/** The way out for whoever has forgotten the generator's password. */
export const ForgottenPassword = ({color, linkColor = color, style, onPress}: ForgottenPasswordProps) => (
  <View style={[styles.row, style]}>
    <CustomText style={[Typography.row, {color}]}>
      {i18n('otp.authenticationScreen.login.forgotPassword')}
    </CustomText>
    <Touchable style={styles.again} onPress={onPress}>
      <CustomText fontWeight="bold" style={[styles.link, {color: linkColor}]}>
        {i18n('otp.authenticationScreen.login.activateAgain')}
      </CustomText>
    </Touchable>
  </View>
);

/**
 * The row wraps, so a long translation moves the link below the prompt.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
  again: {minHeight: Constants.touchHeight, justifyContent: 'center', paddingHorizontal: Spacing.tight},
  link: {...Typography.row, textDecorationLine: 'underline'},
});
