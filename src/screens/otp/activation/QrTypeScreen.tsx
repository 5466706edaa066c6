/*
 * Offers the two card passwords as radio options and joins the chosen one to the scanned content,
 * which arrives without a type. A press on an option only stores it in the state; the confirm
 * button runs goOn, which opens the verification or, with nothing chosen, shows a notice and stays
 * here.
 */
import {BaseScreen} from '../../../core/BaseScreen';
import {showError} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {eventEmitter, MISTAKE} from '../../../store/eventEmitter';
import {Icons} from '../../../theme/Icons';
import {openVerification} from './openVerification';
import {OptionButton} from './OptionButton';
import {OptionScreen} from './OptionScreen';
import type {OtpQrContent} from './qrContent';

interface QrTypeProps {
  qrContent: Omit<OtpQrContent, 'serviceChannelOtpType'>;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpQrTypeScreen': QrTypeProps;
  }
}

/**
 * Also the source of the state's type, so a password added here can be selected without another
 * change to State.
 */
const TYPES = ['CARD_FIRST_PASSWORD', 'CARD_SECOND_PASSWORD'] as const;

interface State {
  selectedOption?: (typeof TYPES)[number];
}

/** Asks which password of a card a QR code is for, if the code doesn't say it. */
export class QrTypeScreen extends BaseScreen<QrTypeProps, State> {
  override state: State = {};

  /** Skips the scanner: a customer who can't answer needs another QR code. */
  override onBackPress = () => this.navigationPopTo('kolva-mobileApp.OtpMainScreen');

  /**
   * isSelected is a boolean even before a choice. Left undefined, it would make OptionButton
   * present itself as a plain button instead of a radio.
   */
  override render() {
    return (
      <OptionScreen
        help={i18n('otp.qrTypeScreen.selectOtpType')}
        footerButtons={[{text: i18n('general.confirm'), style: 'primary', leadsOn: true, onPress: this.goOn}]}
      >
        {TYPES.map(type => (
          <OptionButton
            key={type}
            icon={Icons.otpType[type]}
            title={i18n(`otp.types.${type}`)}
            isSelected={type === this.state.selectedOption}
            onPress={() => {
              this.setState({selectedOption: type});
              // The notice from goOn carries the same MISTAKE mark, so choosing an option takes it
              // away.
              eventEmitter.emit('dismiss-notice', MISTAKE);
            }}
          />
        ))}
      </OptionScreen>
    );
  }

  private readonly goOn = () => {
    const {selectedOption: serviceChannelOtpType} = this.state;
    if (!serviceChannelOtpType)
      showError(i18n('general.error'), i18n('otp.qrTypeScreen.selectOtpType'), {about: MISTAKE});
    else
      void openVerification(this, {...this.props.qrContent, serviceChannelOtpType}, {selfActivation: false});
  };
}
