import {createRef} from 'react';
import {StyleSheet} from 'react-native';
import {CardInfo} from '../../components/inputs/CardInfo';
import {CustomText} from '../../components/basics/CustomText';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Images} from '../../theme/Images';
import {formatCardNumber} from '../../util/cards';
import {SignUpForm} from './SignUpForm';
import {possibleMode, stepAfter, type Applicant} from './steps';
import {getChannel} from './wizard';

const NOTHING_TYPED = {pin: '', cvv2: '', month: '', year: ''};

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ValidateCardForm': Pick<Applicant, 'channelInfo' | 'panNumber'>;
  }
}

/** Whether the card is the customer's: what only its owner knows. */
export class ValidateCardForm extends SignUpForm<
  Pick<Applicant, 'channelInfo' | 'panNumber'>,
  typeof NOTHING_TYPED
> {
  override state = NOTHING_TYPED;
  private readonly cardInfo = createRef<CardInfo>();
  /** The bank counts how often a PIN is tried: one that it has accepted is not sent again. */
  private isAccepted = false;

  override render() {
    const {panNumber} = this.props;
    const {pin, cvv2, month, year} = this.state;
    return this.renderForm({
      picture: Images.signup.step3,
      text: i18n('login.enterCardInformation'),
      confirmText: i18n('general.continue'),
      onConfirm: this.submit,
      fields: (
        <>
          <CustomText style={styles.pan}>{Constants.LTR_CHAR + formatCardNumber(panNumber, true)}</CustomText>
          <CardInfo
            ref={this.cardInfo}
            pan={panNumber}
            pin={pin}
            cvv2={cvv2}
            expireMonth={month}
            expireYear={year}
            onPinChange={this.changePin}
            onOtpUpdate={this.changePin}
            onCvv2Change={text => this.setState({cvv2: text})}
            onExpireMonthChange={text => this.setState({month: text})}
            onExpireYearChange={text => this.setState({year: text})}
            showQuillo={false}
          />
        </>
      ),
    });
  }

  private readonly changePin = (pin: string) => this.setState({pin});

  private readonly submit = async (): Promise<void> => {
    const {panNumber: pan, channelInfo} = this.props;
    const info = this.cardInfo.current?.read();
    if (!info) return;
    if ('fault' in info) return this.refuse(info.fault);
    const {pin, cvv2 = '', expireMonth = '', expireYear = ''} = info;
    const expireDate = expireYear + expireMonth;
    await this.wait(async () => {
      if (!this.isAccepted) await Services.authenticate({pan, pin, cvv2, expireDate});
      this.isAccepted = true;
      const action = possibleMode(channelInfo) === 'signUp' ? 'CREATE' : 'RESET';
      const {data: rules} = await Services.passwordStrength({channelName: getChannel().name, action});
      await this.goTo(stepAfter.card(this.props, rules));
      this.isAccepted = false;
      this.setState(NOTHING_TYPED);
    });
  };
}

const styles = StyleSheet.create({
  pan: {marginBottom: 8, fontSize: 18, lineHeight: 34, textAlign: 'center', color: Colors.textDark},
});
