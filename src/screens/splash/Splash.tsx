/*
 * Shows the logo while the settings load, then replaces itself with the first usable screen. The
 * constructor sets `start` going, and from there control runs in one chain: client configuration,
 * then the logo's animation together with the preferences, then the choice of the next screen. The
 * device check runs beside that chain from the moment the object is built, and its result is
 * awaited only at the choice. A compromised device gets a message and stays here; otherwise the
 * build decides between the OTP screens and the mobile bank's login.
 */
import configuration from 'build/configuration';
import {Animated, Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {SafeAreaViewContainer} from '../../components/frame/SafeAreaViewContainer';
import {AppConfiguration} from '../../core/AppConfiguration';
import {BaseScreen, type ScreenProps} from '../../core/BaseScreen';
import {TRANSPARENT_STATUSBAR_CONFIGS} from '../../core/navigation/statusBar';
import {isEligibleToMigrateFromHarlune} from '../../domain/otp/earlierApp';
import {i18n} from '../../i18n/i18n';
import {useNativeDriver} from '../../platform/animation';
import {device} from '../../platform/device';
import {isDeviceCompromised} from '../../platform/deviceIntegrity';
import {appIsOtp} from '../../store/build';
import {Colors} from '../../theme/Colors';
import {CustomerImages} from '../../theme/CustomerImages';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {replaceNamedPlaceholders} from '../../util/placeholders';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.Splash': undefined;
  }
}

/** The first screen: the bank's logo while the app gets ready. */
export class Splash extends BaseScreen<object, {errorMessage: string}> {
  /**
   * Empty until the device check has turned out badly; the alert area is drawn from the beginning
   * and only its text changes.
   */
  override state = {errorMessage: ''};
  private readonly opacity = new Animated.Value(1);
  private readonly scale = new Animated.Value(1);
  /**
   * Field initialisers run before the rest of the constructor, so this promise exists when `start`
   * is called. A rejection becomes false, which lets the chain go on to a next screen.
   */
  private readonly isCompromised = isDeviceCompromised().catch(() => false);

  constructor(props: ScreenProps) {
    super(props);
    this.onBackPress = this.exitApp;
    // Start in the constructor: the first drawing needs the language.
    void this.start();
  }

  override render() {
    return (
      <SafeAreaViewContainer
        accessibilityLabel={AccessibilityLabels.SPLASH_SCREEN}
        topStyle={styles.white}
        bottomStyle={styles.white}
        containerStyle={[styles.white, styles.content]}
      >
        <Animated.View style={[styles.logo, {opacity: this.opacity, transform: [{scale: this.scale}]}]}>
          <Image source={CustomerImages.logoSplash} resizeMode="contain" style={styles.picture} />
        </Animated.View>
        <View
          role="group"
          accessibilityLabel={AccessibilityLabels.ERROR_MESSAGE}
          importantForAccessibility="no"
          style={styles.messageArea}
        >
          <View role="alert" aria-live="assertive">
            <CustomText style={styles.message}>{this.state.errorMessage}</CustomText>
          </View>
        </View>
        <CustomText fontWeight="bold" style={styles.version}>
          {configuration.APP_VERSION_NAME}
        </CustomText>
      </SafeAreaViewContainer>
    );
  }

  /** Loads the customer's settings before the next screen opens. If that fails, the defaults of the build are used. */
  private async start(): Promise<void> {
    // Must come before the rest: the preferences and the animation begin only after this has
    // settled, whether it succeeded or not.
    await AppConfiguration.initClientConfigs().catch(() => undefined);
    // The slower of the two decides: preferences ready after 300 ms still wait for the logo's 1000
    // ms, while preferences that take 1500 ms hold the next screen back until then.
    await Promise.all([this.animateLogo(), AppConfiguration.preferencesReady().catch(() => undefined)]);
    await this.resetToNextScreen();
  }

  /**
   * Both parts end together: the fading waits 100 ms and takes 900, the growing takes 1000. The
   * callback ignores whether the animation finished, so an interrupted one resolves too and can't
   * block the start.
   */
  private animateLogo(): Promise<void> {
    const animation = Animated.parallel([
      Animated.timing(this.opacity, {toValue: 0, delay: 100, duration: 900, useNativeDriver}),
      Animated.timing(this.scale, {toValue: 1.2, duration: 1000, useNativeDriver}),
    ]);
    return new Promise(resolve => animation.start(() => resolve()));
  }

  private async resetToNextScreen(): Promise<void> {
    // This branch opens no other screen, so the message remains on show where the logo has faded
    // out.
    if (await this.isCompromised) {
      // The constant's name is also the placeholder's name in the text, so renaming it would leave
      // the placeholder unfilled.
      const REASON = device.platformName === 'android' ? 'root' : 'jailbreak';
      const errorMessage = replaceNamedPlaceholders(i18n('exceptions.deviceIsNotSafe'), {REASON});
      this.setState({errorMessage});
    } else if (appIsOtp()) await this.resetToOtp();
    else this.resetToMobileBankLoginScreen();
  }

  private async resetToOtp(): Promise<void> {
    // A failed check counts as nothing to migrate and leads to the ordinary OTP login.
    const migrates = await isEligibleToMigrateFromHarlune().catch(() => false);
    if (!migrates) {
      this.resetToOtpLoginScreen();
      return;
    }
    this.resetToScreen('kolva-mobileApp.OtpMigrationScreen', {
      passProps: {customBackButtonBehavior: this.confirmAppExit},
      statusBar: TRANSPARENT_STATUSBAR_CONFIGS,
    });
  }
}

const styles = StyleSheet.create({
  white: {backgroundColor: Colors.white},
  content: {alignItems: 'center'},
  logo: {marginTop: '35%'},
  picture: {width: 180, height: 180},
  messageArea: {
    position: 'absolute',
    bottom: '10%',
    width: '100%',
    height: 150,
    paddingHorizontal: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: {lineHeight: 35, textAlign: 'center', color: Colors.titleText},
  version: {position: 'absolute', bottom: 20, fontSize: 10, color: Colors.lightGray},
});
