/*
 * Draws the top of the login page: a heading that changes from date to logo with the scroll, and
 * up to two buttons beside it. The settings button opens a list whose language row opens a second
 * modal, both reached through refs; the calendar row and the one-time password button call the
 * page's own handlers. The same method that fills the list also decides whether its button
 * appears, so the button never stands for an empty list.
 */
import {Component, createRef} from 'react';
import {Animated, Image, Pressable, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {ChangeLanguageModal} from '../../../components/frame/language/ChangeLanguageModal';
import {serverAddressTaps} from '../../../components/login/serverAddressTaps';
import {ActionListModal, type ActionListItem} from '../../../components/overlays/ActionListModal';
import {i18n} from '../../../i18n/i18n';
import {Navigation} from '../../../platform/navigation';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import type {ScreenId} from '../../../store/screens';
import {Colors} from '../../../theme/Colors';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Icons} from '../../../theme/Icons';
import {Formats, toLocaleDate} from '../../../util/dateFormats';
import {isSmallScreen} from '../../../util/ResponsiveUtils';
import type {TopRowActions} from './props';

interface TopRowProps extends TopRowActions {
  /** Scroll position of the page: the bank's logo replaces the date as it grows. */
  scroll: Animated.Value;
}

/**
 * Serves only to ask whether the app has this screen; opening it is left to onOtpPress.
 */
const OTP_LOGIN: ScreenId = 'kolva-mobileApp.OtpLoginScreen';
const CALENDAR: ScreenId = 'kolva-mobileApp.ChangeCalenderScreen';

/** The date or the logo, with the buttons of the login page. */
export class TopRow extends Component<TopRowProps> {
  private readonly settings = createRef<ActionListModal>();
  private readonly languages = createRef<ChangeLanguageModal>();
  /**
   * Made once per instance and not in render, so a redraw between two taps doesn't replace the
   * handler. The arrow looks up connect when it is called, so it uses the props of that moment.
   */
  private readonly countTap = serverAddressTaps(() => this.props.connect());

  override render() {
    return (
      <View style={styles.row}>
        {this.renderHeading()}
        <View style={styles.buttons}>
          {GlobalStore.get(KEYS.INTERNAL_OTP_ENABLED) === true && Navigation.isRegistered(OTP_LOGIN) && (
            <TopButton
              icon={Icons.generalMedium.lock}
              label={i18n('paymentScreen.otp')}
              onPress={this.props.onOtpPress}
            />
          )}
          {this.getSettings().length > 0 && (
            <TopButton
              icon={Icons.generalMedium.setting}
              label={i18n('general.settings')}
              onPress={this.showSettings}
            />
          )}
        </View>
        <ActionListModal ref={this.settings} />
        <ChangeLanguageModal ref={this.languages} />
      </View>
    );
  }

  /**
   * Both layers stay mounted on top of each other and only their opacity and shift change. They
   * let touches through, so a tap reaches the Pressable whichever of them is visible.
   */
  private renderHeading() {
    // Ties a value to the first 50 of the scroll and holds it beyond either end. At 25 both layers
    // have opacity 0.5, the date 10 below its place and the logo 10 above its own.
    const along = (outputRange: [number, number]) =>
      this.props.scroll.interpolate({inputRange: [0, 50], outputRange, extrapolate: 'clamp'});
    return (
      <Pressable accessible={false} tabIndex={-1} style={styles.heading} onPress={this.countTap}>
        <Animated.View
          style={[styles.layer, {opacity: along([1, 0]), transform: [{translateY: along([0, 20])}]}]}
        >
          <CustomText style={styles.date}>{toLocaleDate(new Date(), Formats.simpleDate3)}</CustomText>
        </Animated.View>
        <Animated.View
          style={[styles.layer, {opacity: along([0, 1]), transform: [{translateY: along([-20, 0])}]}]}
        >
          <Image source={CustomerImages.logoLarge} resizeMode="contain" style={styles.logo} />
        </Animated.View>
      </Pressable>
    );
  }

  /**
   * Builds the rows anew on each call, from the store and the registered screens: language first,
   * then calendar, or an empty array if neither applies.
   */
  private getSettings(): ActionListItem[] {
    const language = {
      text: i18n('login.changeLanguage'),
      icon: Icons.generalMedium.language,
      // The ref is read on the press, not when the row is built: during the first render it is
      // still null.
      onPress: () => this.languages.current?.show(),
    };
    const calendar = {
      text: i18n('login.changeCalenderScreenTitle'),
      icon: Icons.generalMedium.calendar,
      onPress: this.props.onCalendarPress,
    };
    // A choice needs at least two languages; a missing list counts as 0 and one language isn't
    // enough, so both leave the row out.
    const hasLanguages = (GlobalStore.get(KEYS.AVAILABLE_LANGUAGES)?.length ?? 0) > 1;
    return [hasLanguages && language, Navigation.isRegistered(CALENDAR) && calendar].filter(
      row => row !== false,
    );
  }

  /**
   * The modal gets its rows before it is shown, and they are worked out again at the tap, so they
   * may differ from those of the last render.
   */
  private readonly showSettings = () => {
    this.settings.current?.setActionList(this.getSettings());
    this.settings.current?.show();
  };
}

/**
 * The button shows an icon without text, so the label is what a screen reader has to go by.
 */
const TopButton = ({icon, label, onPress}: {icon: string; label: string; onPress: () => void}) => (
  <Touchable accessibilityLabel={label} style={styles.button} onPress={onPress}>
    <Icon icon={icon} size={isSmallScreen() ? 25 : 30} color={Colors.textDark} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    zIndex: 11,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 100,
    paddingHorizontal: 10,
  },
  heading: {flexGrow: 1, height: '100%'},
  layer: {
    ...StyleSheet.absoluteFill,
    marginStart: 10,
    alignItems: 'flex-start',
    justifyContent: 'center',
    // They move beyond the row, also when they can't be seen.
    pointerEvents: 'none',
  },
  date: {fontSize: 12, color: Colors.textDark},
  logo: {width: 120, height: 50},
  buttons: {flexDirection: 'row'},
  button: {width: 60, height: 50, alignItems: 'center', justifyContent: 'center'},
});
