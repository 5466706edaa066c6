/*
 * Draws the top of the home screen: an optional menu button, the heading, and optional buttons for
 * one-time passwords and the inbox. The caller decides what appears by passing or omitting
 * handlers and the scroll value. With a scroll value, the heading fades from name and date to the
 * logo as the page moves; the row itself keeps no state.
 */
import {Animated, Image, StyleSheet, View} from 'react-native';
import {CountBadge} from '../../components/basics/CountBadge';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Title} from '../../components/basics/Title';
import {Touchable} from '../../components/basics/Touchable';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {CustomerImages} from '../../theme/CustomerImages';
import {hasLargeText} from '../../theme/forText';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {Formats, toLocaleDate} from '../../util/dateFormats';
import {localizeNumbers} from '../../util/digits';
import {isSmallScreen} from '../../util/ResponsiveUtils';

interface HomeTopRowProps {
  customerName?: string;
  /** How far the page has scrolled: name and date make way for the bank's logo. Without it the logo stands alone. */
  scroll?: Animated.Value;
  /**
   * Reaches only the inbox button, so it has no effect without onInboxPress.
   */
  taskCount: number;
  /** Each button shows only if its handler is given. */
  onDrawerPress?: () => void;
  onOtpPress?: () => void;
  onInboxPress?: () => void;
}

const Logo = () => <Image source={CustomerImages.logoLarge} resizeMode="contain" style={styles.logo} />;

/**
 * Both layers stay mounted, and only their opacity and position change, so scrolling needs no new
 * render. The date is taken at render time, which is why HomeScreen draws itself again whenever it
 * is shown.
 */
const Heading = ({customerName, scroll}: {customerName?: string; scroll: Animated.Value}) => {
  // Takes the values at offsets 0, 37.5 and 75 and interpolates between them. At 18.75 the texts
  // have opacity 0.5 and have moved down by 5, while the logo is still at 0. At 56.25 the texts
  // are gone and the logo is at 0.5, 5 above its place. The end at 75 matches the fade of the
  // large logo in HomeBody.
  const along = (...outputRange: [number, number, number]) =>
    scroll.interpolate({inputRange: [0, 37.5, 75], outputRange, extrapolate: 'clamp'});
  // The name disappears before the logo appears: a short page may stop scrolling anywhere in between.
  return (
    <View style={styles.heading}>
      <Animated.View
        style={[styles.texts, {opacity: along(1, 0, 0), transform: [{translateY: along(0, 10, 20)}]}]}
      >
        <Title numberOfLines={hasLargeText ? 3 : 2} maxFontSizeMultiplier={1.5} style={styles.name}>
          {customerName}
        </Title>
        <CustomText maxFontSizeMultiplier={1.5} style={styles.date}>
          {toLocaleDate(new Date(), Formats.simpleDate3)}
        </CustomText>
      </Animated.View>
      <Animated.View
        style={[styles.overTexts, {opacity: along(0, 0, 1), transform: [{translateY: along(-20, -10, 0)}]}]}
      >
        <Logo />
      </Animated.View>
    </View>
  );
};

interface TopButtonProps {
  icon: string;
  label: string;
  /**
   * Left out for a button that has nothing to count, which then behaves as with 0.
   */
  count?: number;
  onPress: () => void;
}

/**
 * The count joins the spoken label, as in "Inbox: 3", because the label replaces the button's
 * content for screen readers. With 0 the label stands alone.
 */
const TopButton = ({icon, label, count = 0, onPress}: TopButtonProps) => (
  <Touchable
    accessibilityLabel={count > 0 ? `${label}: ${localizeNumbers(count)}` : label}
    style={styles.button}
    onPress={onPress}
  >
    <Icon icon={icon} size={isSmallScreen() ? 25 : 30} color={Colors.textDark} />
    <CountBadge count={count} size={18} style={styles.badge} />
  </Touchable>
);

/** Who has logged in, and the shortcuts of the home screen. */
export const HomeTopRow = ({customerName, scroll, taskCount, ...actions}: HomeTopRowProps) => {
  const {onDrawerPress, onOtpPress, onInboxPress} = actions;
  // Both forms of the heading use the same flexible style, so the buttons keep their places
  // whether or not the logo stands alone.
  return (
    <View style={styles.row}>
      {onDrawerPress && (
        <Touchable accessibilityLabel={i18n('general.more')} style={styles.button} onPress={onDrawerPress}>
          <Icon icon={Icons.menu} size={25} color={Colors.textDark} />
        </Touchable>
      )}
      {scroll ? (
        <Heading customerName={customerName} scroll={scroll} />
      ) : (
        <View style={styles.heading}>
          <Logo />
        </View>
      )}
      {onOtpPress && (
        <TopButton icon={Icons.generalMedium.lock} label={i18n('paymentScreen.otp')} onPress={onOtpPress} />
      )}
      {onInboxPress && (
        <TopButton
          icon={Icons.generalMedium.notification}
          label={i18n('bpms.inboxScreenTitle')}
          count={taskCount}
          onPress={onInboxPress}
        />
      )}
    </View>
  );
};

/**
 * The overTexts layer is positioned absolutely, so the logo lies over the texts and adds no
 * height. The row has only a minimum height and can grow with large text. The badge is placed by
 * end, not right, so that it follows the layout direction.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 100, paddingVertical: 5, paddingHorizontal: 5},
  heading: {flex: 1, justifyContent: 'center', marginHorizontal: 10},
  texts: {alignItems: 'flex-start'},
  overTexts: {...StyleSheet.absoluteFill, alignItems: 'flex-start', justifyContent: 'center'},
  name: {...Typography.choice, color: Colors.textDark},
  date: {fontSize: 10, lineHeight: 18, color: Colors.textDark2},
  logo: {width: 100, height: 50},
  button: {width: 50, height: 50, alignItems: 'center', justifyContent: 'center'},
  badge: {position: 'absolute', top: 4, end: 4},
});
