/*
 * Identifies the customer by national code and card number, then finds out whether the chosen
 * channel lets them sign up or reset a password. If that agrees with the mode they came with, the
 * wizard goes on to the agreement step. Otherwise the shared mode is switched, and a sheet offers
 * the possible action or the way out. The mode lives in the wizard module, so the texts here
 * change with it and the order of setting and reading matters.
 */
import {StyleSheet} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {CustomText} from '../../components/basics/CustomText';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {BaseScreen} from '../../core/BaseScreen';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import {bankName} from '../../i18n/bankName';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import {ERRORS} from '../../store/constants/app';
import type {CurrentScreen} from '../../store/CurrentScreen';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {isPanNumberFormat} from '../../util/cards';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {getAgreement, takeSession, ticketRequest} from './requests';
import {possibleMode, stepAfter, ticketTypeOf, type Applicant, type Mode} from './steps';
import {useStep} from './useStep';
import {UserSignUpInformModal} from './UserSignUpInformModal';
import {getChannel, getMode, setMode, textOf} from './wizard';
import {WizardForm} from './WizardForm';
import {flag, record, text, withDefault} from '../../util/readers';
import {requireAnswer} from '../../server/errors';
import {type ChannelInfo} from '../../server/services/login';

/** Texts for a customer who can't do what they came for, by what that was. */
const NOTICES = {
  forgetPassword: 'hasBeenRegisteredBefore',
  signUp: 'mustRegisterFirst',
} as const satisfies Record<Mode, string>;

/**
 * The channel's answer passes through this reader before the mode and the ticket type are derived
 * from it, with false as the default for isPasswordAvailable.
 */
const readChannelInfo = record<ChannelInfo>(
  {isPasswordAvailable: withDefault(flag, false)},
  {username: text},
);

/**
 * Tests the form alone: exactly ten digits from 0 to 9. "0012345678" passes, while "12345678"
 * without its leading zeros doesn't, and neither do Persian digits.
 */
const isNationalCode = (text: string) => /^\d{10}$/.test(text);

/** Says what the customer can do instead. Only the first press counts; its action runs once the sheet has closed. */
const explainMode = ({onGoOn, onCancel}: {onGoOn: () => void; onCancel: () => void}): void => {
  // Stays undefined if the sheet closes without a press on either button, and then onClose does
  // nothing.
  let decision: (() => void) | undefined;
  // A confirm followed quickly by a cancel calls close twice, but ??= keeps the first action, so
  // onGoOn still runs.
  const decide = (sheet: OpenModal, action: () => void) => () => {
    decision ??= action;
    sheet.close();
  };
  // changeMode has already switched the mode, so this looks up the mode that is now possible.
  // Someone who came to sign up but can only reset a password gets the text under forgetPassword,
  // hasBeenRegisteredBefore, and the button below names the same mode.
  const notice = i18n(`login.${NOTICES[getMode()]}`);
  showModal({
    title: notice,
    customHeader: () => (
      <CustomText role="heading" style={styles.header}>
        {notice}
      </CustomText>
    ),
    innerViewPadding: 0,
    closeOnBackdropClick: false,
    innerView: () => (
      <UserSignUpInformModal userSignUpInformActionNote={i18n(`login.${NOTICES[getMode()]}Note`)} />
    ),
    buttons: sheet => (
      <ActionButtons
        leadsOn
        title={textOf(getMode())}
        onPress={decide(sheet, onGoOn)}
        other={{title: i18n('general.cancel'), onPress: decide(sheet, onCancel)}}
      />
    ),
    onClose: () => decision?.(),
  });
};

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PersonalIdAndCardNumberForm': undefined;
  }
}

const IdentityForm = ({screen}: {screen: CurrentScreen}) => {
  const {form, ask, wait, goTo} = useStep(screen, {
    first: {nationalCode: '', panNumber: ''},
    // Reports one fault at a time: the card number isn't looked at until the national code has the
    // right form. An empty object means that there is no fault.
    check: ({nationalCode, panNumber}) => {
      if (!isNationalCode(nationalCode))
        return {nationalCode: i18n('exceptions.signup.invalid_national_code_number')};
      return isPanNumberFormat(panNumber) ? {} : {panNumber: i18n('exceptions.signup.invalid_pan_number')};
    },
    // The steps build on each other: the login's headers are handed to takeSession before the
    // channel is asked about, and the applicant needs that second answer. A missing mobile number
    // becomes an empty text.
    submit: async ({nationalCode, panNumber}) => {
      const type = 'panWithNationalCode';
      const {data, headers} = await ask(Services.login({type, nationalCode, pan: panNumber}));
      const userMobileNumber = text(data.mobileNumber) ?? '';
      await takeSession(headers);
      const answer = await ask(Services.channelInfo(getChannel().name));
      const channelInfo = requireAnswer(readChannelInfo(answer.data));
      const applicant = {channelInfo, panNumber, userMobileNumber, ticketType: ticketTypeOf(channelInfo)};
      // Going on is awaited, so the agreement and the next screen still belong to this submission.
      // The other branch returns as soon as the sheet is requested, and the submission ends while
      // the customer decides.
      if (possibleMode(channelInfo) === getMode()) await goOn(applicant);
      else changeMode(applicant);
    },
    refusals: {[ERRORS.INVALID_CREDENTIAL_ERROR]: {text: 'exceptions.invalid_id_pan_error'}},
  });

  // When there are no terms to accept, the ticket is requested here, since the terms screen that
  // would otherwise do it on confirmation isn't needed.
  const goOn = async (applicant: Applicant) => {
    const agreement = await ask(getAgreement());
    if (agreement === '') await ask(Services.generateCheckedTicket(ticketRequest(applicant)));
    await goTo(stepAfter.identity(applicant, agreement));
  };

  // The mode must be set before explainMode, which reads it for its texts. By the time a button is
  // pressed the submission is over, so going on is wrapped in a wait of its own.
  const changeMode = (applicant: Applicant) => {
    setMode(possibleMode(applicant.channelInfo));
    explainMode({
      onGoOn: () => void wait(() => goOn(applicant)),
      onCancel: () => screen.navigationPop(true),
    });
  };

  // The card field stores the digits from the second argument of onChangeText, not the text as
  // displayed. Those digits are what the check and the login receive.
  return (
    <WizardForm
      leadsOn
      screen={screen}
      form={form}
      picture={Images.signup.step1}
      text={replaceNamedPlaceholders(i18n('login.signUpForgetPassLogin'), {ACTION: textOf(getMode())})}
    >
      <CustomTextInput
        {...form.field('nationalCode')}
        placeholder={i18n('login.nationalCode')}
        icon={Icons.identity}
        required
        keyboardType="number-pad"
        number
        maxLength={10}
      />
      <CustomTextInput
        {...form.field('panNumber')}
        type="card"
        onChangeText={(_text, digits = '') => form.set('panNumber', digits)}
        placeholder={`${i18n('login.panNumber')} ${bankName()}`}
        icon={Icons.cardNumber}
        required
        keyboardType="number-pad"
      />
    </WizardForm>
  );
};

/** Asks for the national code and a card number, to find out who the customer is. */
export class PersonalIdAndCardNumberForm extends BaseScreen {
  override render() {
    return <IdentityForm screen={this} />;
  }
}

const styles = StyleSheet.create({
  header: {padding: 10, fontSize: 20, lineHeight: 36, color: Colors.textDark, backgroundColor: Colors.white},
});
