import {colouredTop} from '../../../components/frame/screenView/colouredTop';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';
import {OBSERVER_TOPICS, publish} from '../../../store/topics';
import {CustomerColors} from '../../../theme/CustomerColors';
import type {OtpQrContent} from './qrContent';
import {Verification} from './Verification';

interface VerificationCodeEntryProps {
  qrContent: OtpQrContent;
  selfActivation: boolean;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpVerificationCodeEntryScreen': VerificationCodeEntryProps;
  }
}

/** The last step of an activation. */
export class VerificationCodeEntryScreen extends BaseScreen<VerificationCodeEntryProps> {
  /** Whoever leaves with a QR code that they can't use needs another one, so back skips the scanner. */
  override onBackPress = () => {
    if (this.props.selfActivation) this.navigationPop();
    else this.navigationPopTo('kolva-mobileApp.OtpMainScreen');
  };

  override render() {
    const {qrContent, selfActivation} = this.props;
    return (
      <ScreenView
        {...colouredTop(CustomerColors.primary)}
        safeAreaBottomColor={CustomerColors.primary}
        hasMargin={false}
        hasRadius={false}
        paddingHorizontal={0}
      >
        <Verification {...{qrContent, selfActivation}} onEnd={this.returnToCodes} />
      </ScreenView>
    );
  }

  /** Closing the screens of the activation also ends a login that was made only for it. */
  private readonly returnToCodes = () =>
    this.navigationPopTo('kolva-mobileApp.OtpMainScreen', {
      callback: () => publish([OBSERVER_TOPICS.OTP_ADD_ITEM]),
    });
}
