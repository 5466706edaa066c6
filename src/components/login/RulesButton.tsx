/*
 * Draws an info icon that opens a modal with the given rules, one paragraph for each. The rules
 * are handed through as they are at the moment of the press.
 */
import {Keyboard, StyleSheet} from 'react-native';
import {CustomButton} from '../basics/CustomButton';
import {CustomButtonStyles as looks} from '../basics/CustomButtonStyles';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';

/**
 * Puts the keyboard away first, so that the modal has the whole screen. It takes at most 40% of
 * the height, such as 320 of 800.
 */
const showRules = (rules: readonly string[]) => {
  Keyboard.dismiss();
  showModal({
    title: i18n('validation.passwordStrengthLevelInfo'),
    closeOnBackdropClick: false,
    maxHeight: Constants.screenHeight * 0.4,
    // Each text is its own key, so no rule may occur twice.
    innerView: () =>
      rules.map(rule => (
        <CustomText key={rule} style={styles.rule}>
          {`- ${rule}`}
        </CustomText>
      )),
    // A tap beside the modal doesn't close it, hence a button that does.
    buttons: sheet => (
      <CustomButton
        title={i18n('general.close')}
        backgroundStyles={[looks.primary, looks.fullWidth]}
        onPress={() => sheet.close()}
      />
    ),
  });
};

/** Explains what a new password must be like. */
export const RulesButton = ({rules}: {rules: readonly string[]}) => (
  <Touchable
    accessibilityLabel={i18n('validation.passwordStrengthLevelInfo')}
    style={styles.button}
    onPress={() => showRules(rules)}
  >
    <Icon icon={Icons.infoBorder} size={22} color={CustomerColors.primary} />
  </Touchable>
);

/**
 * An icon of 22 in a button of 44 leaves 11 on each side; the negative margin takes back 10 of
 * them at the end.
 */
const styles = StyleSheet.create({
  button: {width: 44, height: 44, marginEnd: -10, alignItems: 'center', justifyContent: 'center'},
  rule: {...Typography.text, lineHeight: 25, marginVertical: 5, color: Colors.textDark},
});
