import {StyleSheet} from 'react-native';
import {CardInfo} from '../../components/inputs/CardInfo';
import {CustomText} from '../../components/basics/CustomText';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {readTypedExpiry} from '../../domain/accounts/typedCardExpiry';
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
    const {pin, cvv2, month, year} = this.state;
    const expiry = readTypedExpiry(month, year);
    if (!expiry && CardUtils.cvv2AndExpDateIsEnable()) {
      this.refuse(i18n('paymentScreen.invalidExpireDate'));
      return;
    }
    const expireDate = expiry ? expiry.year + expiry.month : '';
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
