import {Component} from 'react';
import {StyleSheet, View} from 'react-native';
import {showError, showSuccess} from '../../core/overlays/show';
import {followOtp, openOtpGenerator} from '../../domain/otp/generator';
import type {OtpConfig, OtpType} from '../../domain/otp/profiles';
import {i18n} from '../../i18n/i18n';
import {clipboard} from '../../platform/clipboard';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';
import {replacePlaceholders} from '../../util/placeholders';
import {CustomText} from '../basics/CustomText';
import {OtpCard} from './OtpCard';
import {OtpTimer} from './OtpTimer';
import {OtpValue} from './OtpValue';

interface BriefView {
  /** Shows only the code and the time it has left. */
  briefMode: true;
  /** Stays in view in place of the present code. */
  heldCode?: string;
  otpFontSize?: number;
}

interface CompleteView {
  briefMode?: false;
  otpTitle: string;
  onDeactivateOtp?: (title: string, otpType: OtpType) => unknown;
  onCardsManagementPress?: (otpType: OtpType) => void;
}

type OtpItemProps = OtpConfig & {
  otpType: OtpType;
  /** Gets the present code and each later one, and an empty text while the present one is used. */
  onOtpUpdate?: (code: string) => void;
} & (BriefView | CompleteView);

interface State {
  /** Both are absent while there is no code. An empty one is used. */
  code?: string;
  secondsLeft?: number;
}

/** Shows the present code of one profile, and the next ones as time passes. */
export class OtpItem extends Component<OtpItemProps, State> {
  override state: State = {};
  private isShown = false;
  private stop?: () => void;

  override componentDidMount() {
    this.isShown = true;
    void this.start();
  }

  override componentWillUnmount() {
    this.isShown = false;
    this.stop?.();
  }

  override render() {
    const {props} = this;
    const {code, secondsLeft} = this.state;
    const usedText = code === '' ? replacePlaceholders(i18n('otp.codeIsUsed'), secondsLeft) : undefined;
    const timer = <OtpTimer secondsLeft={secondsLeft} otpGenerationPeriod={props.otpGenerationPeriod} />;
    if (props.briefMode)
      return (
        <View>
          {usedText ? (
            <CustomText style={styles.used}>{usedText}</CustomText>
          ) : (
            <OtpValue value={props.heldCode ?? code} fontSize={props.otpFontSize ?? 16} />
          )}
          {timer}
        </View>
      );
    const {otpType, otpTitle, onDeactivateOtp, onCardsManagementPress} = props;
    return (
      <OtpCard
        otpType={otpType}
        title={otpTitle}
        code={code}
        usedText={usedText}
        timer={timer}
        onPress={() => this.copy(otpTitle)}
        onCardsManagementPress={() => onCardsManagementPress?.(otpType)}
        onDeactivate={() => {
          this.stop?.();
          return onDeactivateOtp?.(otpTitle, otpType);
        }}
      />
    );
  }

  private async start() {
    const {otpType, otpGenerationPeriod, otpLength} = this.props;
    try {
      const generator = await openOtpGenerator(otpType, {otpGenerationPeriod, otpLength});
      if (this.isShown) this.stop = followOtp(generator, {onCode: this.onCode, onSecond: this.onSecond});
    } catch {
      // If the profile's secret can't be read, no codes are shown.
    }
  }

  private readonly onCode = (code: string) => {
    this.props.onOtpUpdate?.(code);
    this.setState({code});
  };

  private readonly onSecond = (secondsLeft: number) => this.setState({secondsLeft});

  private async copy(title: string) {
    const {code} = this.state;
    if (!code) return;
    try {
      await clipboard.write(code);
      showSuccess('', `${title} ${i18n('otp.mainScreen.copied')}`);
    } catch {
      showError(i18n('general.error'), i18n('exceptions.general_unknown'));
    }
  }
}

const styles = StyleSheet.create({
  used: {...Typography.row, textAlign: 'center', color: Colors.textDark},
});
