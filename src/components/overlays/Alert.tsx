/*
 * Asks a question or gives a message in an overlay of its own, which fades and slides in and
 * leaves the same way. An answer, the close button, the backdrop, the back button and the
 * dismiss-alert event all leave through dismissAlert. It sets isLeaving, starts the way out, and
 * has Navigation remove the overlay once the animation has ended. isLeaving is a plain field and
 * not state, so it takes effect at once for the next press, and a forceUpdate is needed to draw
 * its effect.
 */
import {Component, createRef} from 'react';
import {
  Animated,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import type {AlertButton, AlertButtonStyle, AlertOptions} from '../../core/overlays/alertOptions';
import {i18n} from '../../i18n/i18n';
import {addBackHandler} from '../../platform/backButton';
import {Navigation, type HostedProps} from '../../platform/navigation';
import {SecondTapShield} from '../../platform/navigation/SecondTapShield';
import {Coverable, moveFocusTo} from '../../platform/reach';
import {eventEmitter} from '../../store/eventEmitter';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {glide} from '../basics/motion';
import {ReadFirst} from '../basics/ReadFirst';
import {Touchable} from '../basics/Touchable';
import {SafeAreaViewContainer} from '../frame/SafeAreaViewContainer';
import {decreaseOverlayCount, increaseOverlayCount} from './overlayCount';

/**
 * Used for both the way in and the way out. The overlay stays mounted for this long after an
 * answer.
 */
const DURATION = 300;

const {alertButtonColors} = Colors;
/**
 * The Record type demands an entry for each AlertButtonStyle, so adding a style there fails to
 * compile until it has its colours here.
 */
const BUTTON_LOOKS: Record<AlertButtonStyle, {backgroundColor: string; color: string}> = {
  default: {backgroundColor: alertButtonColors.default, color: Colors.textDark2},
  success: {backgroundColor: alertButtonColors.success, color: Colors.white},
  info: {backgroundColor: alertButtonColors.info, color: Colors.white},
  warning: {backgroundColor: alertButtonColors.warning, color: Colors.textDark2},
  danger: {backgroundColor: alertButtonColors.danger, color: Colors.white},
  primary: {backgroundColor: CustomerColors.primary, color: Colors.white},
};

/** A short message or question above everything. After the answer it ignores further presses. */
export class Alert extends Component<AlertOptions & HostedProps> {
  /**
   * 0 is transparent and above its place, 1 is fully shown. Opacity and offset both derive from
   * this one value, so they can't drift apart.
   */
  private readonly visibility = new Animated.Value(0);
  private readonly dialog = createRef<View>();
  /**
   * Goes from false to true once and is not reset: an alert that has begun to leave can't be
   * brought back.
   */
  private isLeaving = false;
  private listeners: readonly {remove(): void}[] = [];

  override componentDidMount() {
    // Must stay paired with the decrease in componentWillUnmount, or the count that overlays share
    // would be wrong from then on.
    increaseOverlayCount();
    this.listeners = [
      eventEmitter.addListener('dismiss-alert', () => {
        // An alert that must be read survives the event and is only redrawn. The redraw calls
        // message and customView again, so a text given as a function is brought up to date.
        if (this.props.mustBeRead) this.forceUpdate();
        else this.dismissAlert();
      }),
      addBackHandler(() => {
        // False reports the press as not handled, for an alert that is currently out of reach.
        if (!Navigation.isInReach(this.props.componentId)) return false;
        // The press counts as handled even if the alert can't be cancelled, so it isn't passed on
        // while the question is still open.
        if (this.props.cancelable) this.dismissAlert();
        return true;
      }),
    ];
    this.displayAlert();
  }

  override componentWillUnmount() {
    decreaseOverlayCount();
    this.listeners.forEach(listener => listener.remove());
  }

  displayAlert = () =>
    glide(this.visibility, 1, DURATION).start(() => {
      // Dismissing during the way in stops that animation, which runs this callback too. Without
      // the check, focus would move to a dialog that is already leaving.
      if (!this.isLeaving) moveFocusTo(this.dialog.current);
    });

  dismissAlert = () => {
    // A second call would start another animation and ask Navigation to remove the same overlay
    // twice.
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.forceUpdate();
    Navigation.mergeOptions(this.props.componentId, {isLeaving: true});
    glide(this.visibility, 0, DURATION).start(() => {
      // Waits for the end of the animation, since removing the overlay earlier would cut off the
      // way out.
      void Navigation.dismissOverlay(this.props.componentId);
    });
  };

  /**
   * The backdrop comes before the dialog and so lies beneath it; box-none lets presses beside the
   * dialog through the layer that centres it. ReadFirst gets leadsOn for a single button or when
   * the caller asks for it, but not when mustBeRead is set: two buttons without leadsOn give
   * false.
   */
  override render() {
    const {componentId, title, cancelable, mustBeRead, buttons, leadsOn, customView} = this.props;
    const message = typeof this.props.message === 'function' ? this.props.message() : this.props.message;
    // The spoken name of the dialog. Title "Delete" and message "Are you sure?" give "Delete. Are
    // you sure?"; a missing or empty part is dropped together with its dot. If nothing is left,
    // the label is omitted and the dialog is named by viewId instead.
    const question = [title, message].filter(Boolean).join('. ');
    const viewId = `${componentId}-view`;
    // Halfway, at 0.5, the dialog is 100 above its place.
    const translateY = this.visibility.interpolate({inputRange: [0, 1], outputRange: [-200, 0]});
    return (
      <Coverable covered={this.isLeaving} style={styles.fill}>
        <Animated.View style={[styles.layer, {opacity: this.visibility}]}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            style={StyleSheet.absoluteFill}
            onPress={cancelable ? this.dismissAlert : undefined}
          />
          <SafeAreaViewContainer>
            <Animated.View style={[styles.place, {transform: [{translateY}]}]} pointerEvents="box-none">
              <View
                ref={this.dialog}
                role="alertdialog"
                aria-modal
                aria-label={question || undefined}
                aria-labelledby={question ? undefined : viewId}
                importantForAccessibility="yes"
                tabIndex={-1}
                style={styles.dialog}
              >
                {this.renderHeader()}
                {customView ? (
                  <View id={viewId}>{customView()}</View>
                ) : (
                  message !== undefined &&
                  message !== '' && (
                    <ScrollView style={styles.messageArea}>
                      <CustomText style={styles.message}>{message}</CustomText>
                    </ScrollView>
                  )
                )}
                {buttons && (
                  <ReadFirst
                    leadsOn={(leadsOn || buttons.length === 1) && !mustBeRead}
                    style={styles.buttons}
                  >
                    {buttons.map(this.renderButton)}
                  </ReadFirst>
                )}
              </View>
            </Animated.View>
          </SafeAreaViewContainer>
        </Animated.View>
        <SecondTapShield />
      </Coverable>
    );
  }

  /**
   * Without a title, icon or close button it returns null, so no empty row takes up space above
   * the message.
   */
  private renderHeader() {
    const {title, icon, iconSize = 25, closeVisible} = this.props;
    if (!title && !icon && !closeVisible) return null;
    return (
      <View style={styles.header}>
        <View style={styles.heading}>
          {icon && <Icon icon={icon} size={iconSize} color={Colors.textDark} />}
          <CustomText role="heading" fontWeight="bold" style={[styles.title, icon && styles.titleAfterIcon]}>
            {title}
          </CustomText>
        </View>
        {closeVisible && (
          <Touchable
            accessibilityLabel={i18n('general.close')}
            style={styles.close}
            onPress={this.dismissAlert}
          >
            <Icon icon={Icons.generalMedium.close} size={25} color={Colors.textDark} />
          </Touchable>
        )}
      </View>
    );
  }

  /**
   * A button without a style looks like 'default'. A style that isn't in the table yields no
   * colours, and the text then keeps the colour it has without one. An arrow field, because map
   * calls it without the instance.
   */
  private readonly renderButton = (button: AlertButton, index: number) => {
    const {backgroundColor, color}: ViewStyle & TextStyle = BUTTON_LOOKS[button.style ?? 'default'] ?? {};
    return (
      <Touchable key={index} style={[styles.button, {backgroundColor}]} onPress={() => this.answer(button)}>
        <CustomText fontWeight="bold" style={[styles.buttonText, color !== undefined && {color}]}>
          {button.text}
        </CustomText>
      </Touchable>
    );
  };

  /**
   * Needs its own check, as dismissAlert returns silently on a second press and onPress would
   * still run twice. The alert begins to leave first, so onPress runs during the animation and
   * doesn't wait for its end.
   */
  private answer({onPress}: AlertButton) {
    if (this.isLeaving) return;
    this.dismissAlert();
    onPress?.();
  }
}

/**
 * The message area may shrink but not grow, so within the dialog's maxHeight a long message
 * scrolls. The close button is 44 high to be easy to hit, but its margins of -10 let it take only
 * 24 of the header's height.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  layer: {flex: 1, backgroundColor: '#000000aa'},
  place: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24},
  dialog: {
    width: '90%',
    maxHeight: '100%',
    minHeight: 100,
    paddingVertical: 25,
    paddingHorizontal: 20,
    borderRadius: 5,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: Colors.white,
    boxShadow: '0 8px 30px rgba(0, 0, 0, 0.2)',
  },
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  heading: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  title: {...Typography.choice, flexShrink: 1, color: Colors.textDark},
  titleAfterIcon: {marginStart: 5},
  close: {width: 44, height: 44, marginVertical: -10, alignItems: 'center', justifyContent: 'center'},
  messageArea: {flexGrow: 0, flexShrink: 1, marginTop: 25},
  message: {...Typography.text, color: Colors.textDark2},
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 10,
    width: '100%',
    marginTop: 25,
  },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 5,
    paddingHorizontal: 25,
    borderRadius: 4,
  },
  buttonText: {...Typography.text, textAlign: 'center'},
});
