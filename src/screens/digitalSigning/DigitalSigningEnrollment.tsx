import {ScreenLoader} from '../../components/frame/ScreenLoader';
import type {FooterButton} from '../../components/frame/screenView/FooterView';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import type {ActionPlace, FailedOutcome} from '../../core/tellOutcome';
import {configureForCustomer} from '../../core/configuration/customerConfiguration';
import {NEW_CERTIFICATE} from '../../core/signIn/session';
import {isCertificateRefused} from '../../domain/signing/refusals';
import {SignatureSdk} from '../../domain/signing/SignatureSdk';
import {isOfSigner} from '../../domain/signing/signer';
import {getSigningMessage} from '../../domain/signing/SigningFailure';
import {i18n} from '../../i18n/i18n';
import type {DefinedCustomer} from '../../server/services/customer';
import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {eventEmitter} from '../../store/eventEmitter';
import {GlobalStore} from '../../store/GlobalStore';
import {succeeds} from '../../util/succeeds';
import {textWithBank} from '../../util/textWithBank';
import {handPhoneOver} from './newCustomer';
import {RefusedPage} from './RefusedPage';
import {SignUpForm} from './SignUpForm';
import {SuccessPage} from './SuccessPage';
import {configOfThisApp} from '../../core/configuration/serverConfigurationFields';

interface State {
  /** Absent until it is known whether the phone has a certificate. */
  step?: 'signUp' | 'enrolled' | 'alreadyEnrolled' | 'refused';
  loading: boolean;
}

/** The errors that mean: this person is already a customer. */
const KNOWN_CUSTOMER = [
  'user_already_exist_error',
  'user_channel_already_exist_error',
  'customer_ssn_already_exist_error',
];

/**
 * True for somebody who is a customer, or may have become one (unknown outcome). They log in and need the certificate
 * there.
 */
const isCustomer = ({key = '', isUnknown}: FailedOutcome) => isUnknown || KNOWN_CUSTOMER.includes(key);

const hasCertificate = () => succeeds(SignatureSdk.certificateIsExist());
const wasSignUpUnanswered = () => SignatureSdk.isUnanswered().catch(() => false);

/** The customer has paid a fee for the certificate: keep it if they can use it after a login. */
const keepCertificateOf = (outcome: FailedOutcome) => {
  if (!isCustomer(outcome)) return;
  void SignatureSdk.keepCertificate(outcome.isUnknown ? 'unanswered' : 'unused').catch(() => undefined);
};

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.DigitalSigningEnrollment': undefined;
  }
}

/**
 * Gets a certificate for the customer who is logged in. Anybody else gets one and then signs up to the bank with it.
 */
export class DigitalSigningEnrollment extends BaseScreen<object, State> {
  override state: State = {loading: true};
  private start?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    // Remove the notice that has sent the customer here.
    eventEmitter.emit('dismiss-notice', NEW_CERTIFICATE);
    // Wait until this screen has slid in: the signing component then opens its own screens.
    this.start = setTimeout(() => void this.checkEnrollment(), 250);
  }

  override componentWillUnmount() {
    clearTimeout(this.start);
  }

  override onBackPress = () => {
    const {loading, step} = this.state;
    if (loading) return;
    if (step === undefined || step === 'signUp') void this.checkIncompleteEnrollmentOnBackPress();
    else this.navigationPop();
  };

  override render() {
    const {loading, step} = this.state;
    return (
      <>
        {step === 'signUp' ? (
          <SignUpForm place={this.place} onSignedUp={this.welcome} onRefused={keepCertificateOf} />
        ) : (
          <ScreenView hasMargin={false} footerButtonsStyle="flat" footerButtons={this.getButtons()}>
            {step === 'alreadyEnrolled' && <SuccessPage message={textWithBank('digitalSigning.formHelp3')} />}
            {step === 'refused' && <RefusedPage />}
            {step === 'enrolled' && (
              <SuccessPage
                title={i18n('digitalSigning.congratulations')}
                message={i18n('digitalSigning.congratulationMessage3')}
              />
            )}
          </ScreenView>
        )}
        <ScreenLoader loading={loading} transparent={false} waitsForPhone />
      </>
    );
  }

  private getButtons(): FooterButton[] {
    const {step} = this.state;
    if (step === undefined) return [];
    const back = {text: i18n('general.back'), onPress: this.onBackPress};
    if (step !== 'refused') return [{...back, style: 'primary', leadsOn: true}];
    const renew = {text: i18n('digitalSigning.buttons.renew'), onPress: this.replaceCertificate};
    return [
      {...renew, style: 'primary'},
      {...back, style: 'secondary'},
    ];
  }

  private readonly place: ActionPlace = {
    showLoading: () => this.setState({loading: true}),
    hideLoading: () => this.setState({loading: false}),
    tell: outcome =>
      this.showFailure(outcome.message, isCustomer(outcome) ? () => this.navigationPop() : undefined),
  };

  private async checkEnrollment(): Promise<void> {
    if (await hasCertificate()) {
      if (await isCertificateRefused()) return this.setState({loading: false, step: 'refused'});
      const signsUpAgain = !SessionManager.isLogin() && (await wasSignUpUnanswered());
      this.setState({loading: false, step: signsUpAgain ? 'signUp' : 'alreadyEnrolled'});
      return;
    }
    await this.getCertificate();
  }

  private readonly replaceCertificate = async (): Promise<void> => {
    if (this.state.loading) return;
    this.setState({loading: true, step: undefined});
    await this.getCertificate(SignatureSdk.logOut);
  };

  private async getCertificate(prepare?: () => Promise<void>): Promise<void> {
    try {
      await prepare?.();
      await this.enroll();
    } catch (error) {
      this.setState({loading: false});
      this.showFailure(getSigningMessage(error), () => void this.removeCertificateAndLeave());
    }
  }

  /** The signing component shows its own screens meanwhile. */
  private async enroll(): Promise<void> {
    const isLogin = SessionManager.isLogin();
    const outcome = await SignatureSdk.enroll(isLogin);
    if (outcome === 'left') this.navigationPop();
    else if (outcome === 'refused') await this.removeCertificateAndLeave();
    else if (isLogin) this.setState({loading: false, step: 'enrolled'});
    else if (await isOfSigner().catch(() => false)) {
      // Only the certificate was missing for the login: a sign-up would be refused.
      await SignatureSdk.keepCertificate('unused').catch(() => undefined);
      this.setState({loading: false, step: 'enrolled'});
    } else this.setState({loading: false, step: 'signUp'});
  }

  private readonly welcome = async (customer: DefinedCustomer): Promise<void> => {
    await handPhoneOver(customer);
    // Remove the form, so that nothing that was typed stays behind the next screen.
    this.setState({step: undefined});
    if (!customer.isLoggedIn) return this.showSuccessMessage(() => this.navigationPop());
    GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: customer});
    try {
      const {data} = await configureForCustomer();
      const {defineCustomerStarterFlowId} = configOfThisApp(data) ?? {};
      this.navigateTo('kolva-mobileApp.SuccessfulEnrollment', {
        isModal: true,
        popGesture: false,
        passProps: {defineCustomerStarterFlowId},
      });
    } catch {
      // The app can't go on without permissions and configuration: the customer has to log in.
      this.showSuccessMessage(() => this.logoutAndResetToLoginScreen());
    }
  };

  private showSuccessMessage(leave: () => void): void {
    this.showAlert({
      title: i18n('digitalSigning.congratulations'),
      message: i18n('digitalSigning.congratulationMessage1'),
      buttons: [{text: i18n('general.closeAndBack'), style: 'success', onPress: leave}],
    });
  }

  private showFailure(message: string, onPress?: () => void): void {
    this.showAlert({
      title: i18n('general.error'),
      message,
      buttons: [{text: i18n('general.close'), style: 'danger', onPress}],
    });
  }

  private async removeCertificateAndLeave(): Promise<void> {
    await SignatureSdk.logOut().catch(() => undefined);
    this.navigationPop();
  }

  /** Warns before leaving: that removes the certificate, and a new one costs the customer a fee. */
  private async checkIncompleteEnrollmentOnBackPress(): Promise<void> {
    if (!(await hasCertificate()) || (await wasSignUpUnanswered())) return this.navigationPop();
    this.showAlert({
      title: i18n('general.alert'),
      message: i18n('digitalSigning.backwardIncompleteEnrollmentAlert'),
      buttons: [
        {text: i18n('digitalSigning.denyBackwardFromIncompleteEnrollment')},
        {
          text: i18n('digitalSigning.acceptBackwardFromIncompleteEnrollment'),
          style: 'danger',
          onPress: () => void this.removeCertificateAndLeave(),
        },
      ],
    });
  }
}
