import {StyleSheet, View} from 'react-native';
import {CustomButton} from '../../components/basics/CustomButton';
import {CustomButtonStyles} from '../../components/basics/CustomButtonStyles';
import {CustomText} from '../../components/basics/CustomText';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {bankName} from '../../i18n/bankName';
import {i18n} from '../../i18n/i18n';
import {errorRecordOf} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {ERRORS} from '../../store/constants/app';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {isPanNumberFormat} from '../../util/cards';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {getAgreement, takeSession, ticketRequest} from './requests';
import {SignUpForm} from './SignUpForm';
import {possibleMode, stepAfter, ticketTypeOf, type Applicant, type Mode} from './steps';
import {UserSignUpInformModal} from './UserSignUpInformModal';
import {getChannel, getMode, setMode, textOf} from './wizard';

/** The texts for a customer who came for something else than the bank can do. */
const NOTICES = {
  forgetPassword: 'hasBeenRegisteredBefore',
  signUp: 'mustRegisterFirst',
} as const satisfies Record<Mode, string>;

const isNationalCode = (text: string) => /^\d{10}$/.test(text);

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PersonalIdAndCardNumberForm': undefined;
  }
}

/** Who it is, by national code and card. */
export class PersonalIdAndCardNumberForm extends SignUpForm<
  object,
  {nationalCode: string; panNumber: string}
> {
  override state = {nationalCode: '', panNumber: ''};

  override render() {
    const {nationalCode, panNumber} = this.state;
    return this.renderForm({
      picture: Images.signup.step1,
      text: replaceNamedPlaceholders(i18n('login.signUpForgetPassLogin'), {ACTION: textOf(getMode())}),
      confirmText: i18n('general.continue'),
      onConfirm: this.submit,
      fields: (
        <>
          <CustomTextInput
            placeholder={i18n('login.nationalCode')}
            icon={Icons.identity}
            required
            keyboardType="number-pad"
            number
            maxLength={10}
            value={nationalCode}
            onChangeText={text => this.setState({nationalCode: text})}
          />
          <CustomTextInput
            placeholder={`${i18n('login.panNumber')} ${bankName()}`}
            icon={Icons.cardNumber}
            required
            keyboardType="number-pad"
            number
            maxLength={16}
            value={panNumber}
            onChangeText={text => this.setState({panNumber: text})}
          />
        </>
      ),
    });
  }

  private readonly submit = async (): Promise<void> => {
    const {nationalCode, panNumber} = this.state;
    if (!isNationalCode(nationalCode))
      return this.refuse(i18n('exceptions.signup.invalid_national_code_number'));
    if (!isPanNumberFormat(panNumber)) return this.refuse(i18n('exceptions.signup.invalid_pan_number'));
    await this.wait(async () => {
      const userMobileNumber = await this.identify(nationalCode, panNumber);
      if (userMobileNumber === undefined) return;
      const {data: channelInfo} = await Services.channelInfo(getChannel().name);
      const applicant = {channelInfo, panNumber, userMobileNumber, ticketType: ticketTypeOf(channelInfo)};
      if (possibleMode(channelInfo) === getMode()) await this.goOn(applicant);
      else this.changeMode(applicant);
    });
  };

  /** Gives the customer's mobile number; nothing when the bank doesn't know the two together. */
  private async identify(nationalCode: string, panNumber: string): Promise<string | undefined> {
    try {
      const {data, headers} = await Services.login({
        type: 'panWithNationalCode',
        nationalCode,
        pan: panNumber,
      });
      await takeSession(headers);
      return data.mobileNumber ?? '';
    } catch (error) {
      if (errorRecordOf(error).key !== ERRORS.INVALID_CREDENTIAL_ERROR) throw error;
      this.refuse(i18n('exceptions.invalid_id_pan_error'));
      return undefined;
    }
  }

  private async goOn(applicant: Applicant): Promise<void> {
    const agreement = await getAgreement();
    if (agreement === '') await Services.generateCheckedTicket(ticketRequest(applicant));
    await this.goTo(stepAfter.identity(applicant, agreement));
  }

  private changeMode(applicant: Applicant): void {
    const mode = possibleMode(applicant.channelInfo);
    setMode(mode);
    this.forceUpdate();
    // The first press decides. What it leads to begins when the sheet has gone.
    let decision: (() => void) | undefined;
    const decide = (sheet: OpenModal, action: () => void) => () => {
      decision ??= action;
      sheet.close();
    };
    const notice = i18n(`login.${NOTICES[mode]}`);
    this.showModal({
      title: notice,
      customHeader: () => (
        <CustomText role="heading" style={styles.header}>
          {notice}
        </CustomText>
      ),
      innerViewPadding: 0,
      closeOnBackdropClick: false,
      innerView: () => (
        <UserSignUpInformModal userSignUpInformActionNote={i18n(`login.${NOTICES[mode]}Note`)} />
      ),
      buttons: sheet => (
        <View style={styles.buttons}>
          <CustomButton
            title={textOf(mode)}
            backgroundStyles={[CustomButtonStyles.primary, styles.button]}
            onPress={decide(sheet, () => void this.wait(() => this.goOn(applicant)))}
          />
          <CustomButton
            title={i18n('general.cancel')}
            secondary
            backgroundStyles={styles.button}
            onPress={decide(sheet, this.backToLoginScreen)}
          />
        </View>
      ),
      onClose: () => decision?.(),
    });
  }
}

const styles = StyleSheet.create({
  header: {padding: 10, fontSize: 20, lineHeight: 36, color: Colors.textDark, backgroundColor: Colors.white},
  buttons: {flexDirection: 'row', justifyContent: 'space-between'},
  button: {width: '46%'},
});
