/*
 * Asks one yes-or-no question: whether the phone's sensor may open the generator from now on.
 * Moving the switch only records the answer in the state. Nothing is passed on until the button is
 * pressed; then goOn hands the answer to enableBiometricUnlock and opens the main screen. The
 * sensor arrives as a prop, so the caller must have found one before opening this screen.
 */
import {StyleSheet, View} from 'react-native';
import {CustomButton} from '../../components/basics/CustomButton';
import {CustomButtonStyles as looks} from '../../components/basics/CustomButtonStyles';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {ReadFirst} from '../../components/basics/ReadFirst';
import {OnOffSwitch} from '../../components/inputs/OnOffSwitch';
import {BaseScreen} from '../../core/BaseScreen';
import {showError} from '../../core/overlays/show';
import {
  biometricOffer,
  getBiometricIconAndTitle,
  textOfFailure,
  type BiometricInfo,
} from '../../domain/biometrics/sensor';
import {enableBiometricUnlock} from '../../domain/otp/biometricUnlock';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {OtpPage} from './lock/OtpPage';
import {openMainScreen} from './openScreens';

interface ActivateBiometricProps {
  sensor: BiometricInfo;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ActivateBiometricScreen': ActivateBiometricProps;
  }
}

/** Offers once to open the generator by fingerprint or face from now on. */
export class ActivateBiometricScreen extends BaseScreen<ActivateBiometricProps, {isWanted: boolean}> {
  /**
   * Off at the start, so pressing the button at once answers no.
   */
  override state = {isWanted: false};

  /** Back does nothing: the customer has to answer the question. */
  override onBackPress = () => undefined;

  override render() {
    // The title goes into the wording of the question, while the type picks the icon.
    const {type, title} = this.props.sensor;
    const label = biometricOffer(title);
    return (
      <OtpPage>
        <View style={styles.offer}>
          <Icon icon={getBiometricIconAndTitle(type).biometricIcon} size={45} color={Colors.white} />
          <View style={styles.choice}>
            <CustomText style={styles.text}>{label}</CustomText>
            <OnOffSwitch
              inWhite
              accessibilityLabel={label}
              value={this.state.isWanted}
              onValueChange={isWanted => this.setState({isWanted})}
            />
          </View>
        </View>
        <ReadFirst>
          <CustomButton
            title={i18n('general.continue')}
            onPress={this.goOn}
            backgroundStyles={[looks.secondary, looks.fullWidth]}
            textStyles={looks.textSecondary}
          />
        </ReadFirst>
      </OtpPage>
    );
  }

  private readonly goOn = async (): Promise<void> => {
    try {
      // A no is passed on as well, so both answers take the same path and both can fail.
      await enableBiometricUnlock(this.state.isWanted);
    } catch (failure) {
      // Returns before the main screen opens. After a failure the customer stays here with the
      // switch as it was, and can try again or change the answer.
      return showError(i18n('general.error'), textOfFailure(failure));
    }
    openMainScreen(this);
  };
}

const styles = StyleSheet.create({
  offer: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.groups},
  choice: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards},
  text: {...Typography.text, flexShrink: 1, color: Colors.white},
});
