import {Component, createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import type {NoticeProps, NoticeType} from '../../core/overlays/noticeOptions';
import {Navigation, type HostedProps} from '../../platform/navigation';
import {FootOutlet} from '../../platform/navigation/AboveFoot';
import {Insert} from '../../platform/navigation/outlet';
import {EVERY_NOTICE, eventEmitter} from '../../store/eventEmitter';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {LARGEST_LASTING, PassingNotice} from './PassingNotice';

const LOOKS: Record<NoticeType, {icon: string; color: string}> = {
  success: {icon: Icons.success, color: Colors.notificationAndDialog.success},
  error: {icon: Icons.error, color: Colors.notificationAndDialog.error},
  warning: {icon: Icons.warning, color: Colors.notificationAndDialog.warning},
  info: {icon: Icons.infoBorder, color: Colors.link},
};

/** The notice that shows in each place. */
const shown: Partial<Record<'top' | 'bottom' | 'foot', InAppNotification>> = {};

/**
 * A notice above the current screen. One that stays until it is tapped stands below the screen's content instead, where
 * it covers no buttons. A new notice replaces the last one.
 */
export class InAppNotification extends Component<NoticeProps & HostedProps> {
  private readonly edge = this.props.position ?? 'top';
  /** A new notice replaces only the one in the same place, so one that passes doesn't remove one that lasts. */
  private readonly place = this.props.autoHide ? this.edge : 'foot';
  private readonly notice = createRef<PassingNotice>();
  private listener?: {remove(): void};

  override componentDidMount() {
    shown[this.place]?.notice.current?.dismiss();
    shown[this.place] = this;
    this.listener = eventEmitter.addListener('dismiss-notice', about => {
      const isMeant = about === undefined ? this.props.autoHide : about === this.props.about;
      if (isMeant || about === EVERY_NOTICE) this.notice.current?.dismiss();
    });
  }

  override componentWillUnmount() {
    this.listener?.remove();
    if (shown[this.place] === this) shown[this.place] = undefined;
  }

  override render() {
    const {title, message, type, autoHide, timeout} = this.props;
    const {icon, color} = LOOKS[type];
    // A single text looks the same whether it was passed as the title or as the message.
    const [heading, text] = message === '' ? ['', title] : [title, message];
    const notice = (
      <PassingNotice
        ref={this.notice}
        edge={autoHide ? this.edge : 'bottom'}
        duration={autoHide ? timeout : undefined}
        heard={[heading, text]}
        urgent={type === 'error' || type === 'warning'}
        onGone={this.leave}
        style={styles.notice}
      >
        <Icon icon={icon} size={26} color={color} />
        <View style={styles.texts}>
          {heading !== '' && (
            <CustomText fontWeight="bold" style={styles.heading}>
              {heading}
            </CustomText>
          )}
          <CustomText maxFontSizeMultiplier={autoHide ? undefined : LARGEST_LASTING} style={styles.text}>
            {text}
          </CustomText>
        </View>
      </PassingNotice>
    );
    // A notice that stays goes to the foot of the screen, where it covers no buttons.
    if (!autoHide)
      return (
        <Insert outlet={FootOutlet}>
          <View style={styles.foot}>{notice}</View>
        </Insert>
      );
    return (
      <SafeAreaInsetsContext.Consumer>
        {insets => (
          <View
            pointerEvents="box-none"
            style={[styles.place, {[this.edge]: (insets?.[this.edge] ?? 0) + 10}]}
          >
            {notice}
          </View>
        )}
      </SafeAreaInsetsContext.Consumer>
    );
  }

  private readonly leave = () => {
    void Navigation.dismissOverlay(this.props.componentId);
    this.props.onHide?.();
  };
}

const styles = StyleSheet.create({
  place: {position: 'absolute', start: 12, end: 12},
  foot: {paddingHorizontal: 12, paddingVertical: 10},
  notice: {flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.white},
  texts: {flex: 1, marginStart: 12},
  heading: {...Typography.choice, color: Colors.textDark},
  text: {...Typography.text, color: Colors.textDark},
});
