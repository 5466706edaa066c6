import configuration from 'build/configuration';
import {createRef} from 'react';
import {Keyboard} from 'react-native';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import type {FooterButton} from '../../components/frame/screenView/FooterView';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {outcomeOf, type FailedOutcome} from '../../core/carryOut';
import {configureForCustomer} from '../../core/configuration/customerConfiguration';
import {SignatureSdk} from '../../domain/signing/SignatureSdk';
import {getSigningMessage} from '../../domain/signing/SigningFailure';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {DefinedCustomer, NewCustomer} from '../../server/services/customer';
import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {succeeds} from '../../util/succeeds';
import {cleanUsername} from '../../util/texts';
import {AccountForm} from './AccountForm';
import {FormPage} from './FormPage';
import {findMistake, handPhoneOver, NO_ACCOUNT, signPhoneNumber, type Account} from './newCustomer';
import {OriginForm} from './OriginForm';
import {SuccessPage} from './SuccessPage';
import {textWithBank} from './textWithBank';

interface State {
  /** Absent until it is known whether the phone has a certificate. */
  step?: 'origin' | 'account' | 'enrolled' | 'alreadyEnrolled';
  loading: boolean;
  account: Account;
}

/** How the bank says that somebody needs no sign-up. */
const KNOWN_CUSTOMER = [
  'user_already_exist_error',
  'user_channel_already_exist_error',
  'customer_ssn_already_exist_error',
];

const hasCertificate = () => succeeds(SignatureSdk.certificateIsExist());
const wasSignUpUnanswered = () => SignatureSdk.isUnanswered().catch(() => false);

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.DigitalSigningEnrollment': undefined;
  }
}

/** A certificate for the customer who is logged in; for anybody else, with it a sign-up to the bank. */
export class DigitalSigningEnrollment extends BaseScreen<object, State> {
  override state: State = {loading: true, account: NO_ACCOUNT};
  private readonly originForm = createRef<OriginForm>();
  private start?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    // The signing component's own screens come once this one has slid in.
    this.start = setTimeout(() => void this.checkEnrollment(), 250);
  }

  override componentWillUnmount() {
    clearTimeout(this.start);
  }

  override onBackPress = () => {
    const {loading, step} = this.state;
    if (loading) return;
    if (step === 'enrolled' || step === 'alreadyEnrolled') this.navigationPop();
    else void this.checkIncompleteEnrollmentOnBackPress();
  };

  override render() {
    const {loading, step, account} = this.state;
    return (
      <>
        <ScreenView hasMargin={false} footerButtonsStyle="flat" footerButtons={this.getFooterButtons()}>
          {(step === 'origin' || step === 'account') && (
            <>
              <FormPage visible={step === 'origin'} help={textWithBank('digitalSigning.formHelp1')}>
                <OriginForm ref={this.originForm} />
              </FormPage>
              <FormPage visible={step === 'account'} help={textWithBank('digitalSigning.formHelp2')}>
                <AccountForm account={account} onChange={this.changeAccount} />
              </FormPage>
            </>
          )}
          {step === 'alreadyEnrolled' && <SuccessPage message={textWithBank('digitalSigning.formHelp3')} />}
          {step === 'enrolled' && (
            <SuccessPage
              title={i18n('digitalSigning.congratulations')}
              message={i18n('digitalSigning.congratulationMessage3')}
            />
          )}
        </ScreenView>
        <ScreenLoader loading={loading} transparent={false} />
      </>
    );
  }

  private getFooterButtons(): FooterButton[] {
    const {loading, step} = this.state;
    if (loading) return [];
    if (step === 'origin')
      return [
        {text: i18n('digitalSigning.buttons.nextStep'), style: 'primary', onPress: this.goToAccountForm},
      ];
    if (step === 'account')
      return [
        {text: i18n('digitalSigning.buttons.doEnroll'), style: 'primary', onPress: this.submit},
        {
          text: i18n('digitalSigning.buttons.prevStep'),
          style: 'secondary',
          onPress: () => this.setState({step: 'origin'}),
        },
      ];
    return [{text: i18n('general.back'), style: 'primary', onPress: this.onBackPress}];
  }

  private async checkEnrollment(): Promise<void> {
    if (await hasCertificate()) {
      const signsUpAgain = !SessionManager.isLogin() && (await wasSignUpUnanswered());
      this.setState({loading: false, step: signsUpAgain ? 'origin' : 'alreadyEnrolled'});
      return;
    }
    try {
      await this.enroll();
    } catch (error) {
      this.setState({loading: false});
      this.showFailure(getSigningMessage(error), () => void this.removeCertificateAndLeave());
    }
  }

  /** The signing component shows its own screens meanwhile. */
  private async enroll(): Promise<void> {
    const outcome = await SignatureSdk.enroll();
    if (outcome === 'left') this.navigationPop();
    else if (outcome === 'refused') await this.removeCertificateAndLeave();
    else if (SessionManager.isLogin()) {
      await SignatureSdk.keepCertificate('after_login');
      this.setState({loading: false, step: 'enrolled'});
    } else this.setState({loading: false, step: 'origin'});
  }

  private readonly changeAccount = (change: Partial<Account>) =>
    this.setState(({account}) => ({account: {...account, ...change}}));

  private readonly goToAccountForm = () => {
    if (this.originForm.current?.getOrigin()) this.setState({step: 'account'});
    else this.showFailure(i18n('digitalSigning.errors.emptyForm'));
  };

  private readonly submit = async () => {
    Keyboard.dismiss();
    const account = {...this.state.account, username: cleanUsername(this.state.account.username)};
    const origin = this.originForm.current?.getOrigin();
    if (!origin) return this.showFailure(i18n('digitalSigning.errors.emptyForm'));
    const mistake = findMistake(account);
    if (mistake) return this.showFailure(i18n(`digitalSigning.errors.${mistake}`));
    const {username, password} = account;
    this.setState({loading: true});
    try {
      const signed = await signPhoneNumber();
      await this.signUp({username, password, ...origin, ...signed});
    } catch (error) {
      this.setState({loading: false});
      this.showFailure(getSigningMessage(error));
    }
  };

  private async signUp(newCustomer: NewCustomer): Promise<void> {
    let customer: DefinedCustomer;
    try {
      customer = (await Services.defineCustomer(newCustomer)).data;
    } catch (error) {
      await this.explain(outcomeOf(error, 'digitalSigning.exceptions'));
      return;
    }
    this.setState({account: NO_ACCOUNT});
    await handPhoneOver(customer);
    await this.welcome(customer);
  }

  /** Whoever is a customer already, or may be one now, goes on to the login, and needs the certificate there. */
  private async explain({key = '', isUnknown, message}: FailedOutcome): Promise<void> {
    const isCustomer = isUnknown || KNOWN_CUSTOMER.includes(key);
    if (isCustomer)
      await SignatureSdk.keepCertificate(isUnknown ? 'unanswered' : 'before_login').catch(() => undefined);
    this.setState({loading: false, account: NO_ACCOUNT, step: 'origin'});
    this.showFailure(message, isCustomer ? () => this.navigationPop() : undefined);
  }

  private async welcome(customer: DefinedCustomer): Promise<void> {
    if (!customer.isLoggedIn) return this.showSuccessMessage(() => this.navigationPop());
    GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: customer});
    try {
      const {data} = await configureForCustomer();
      const {defineCustomerStarterFlowId} = data[configuration.APP_TYPE as keyof typeof data] ?? {};
      this.navigateTo('kolva-mobileApp.SuccessfulEnrollment', {
        isModal: true,
        popGesture: false,
        passProps: {defineCustomerStarterFlowId},
      });
    } catch {
      // Without permissions and configuration there is nothing to go on to: the customer logs in anew.
      this.showSuccessMessage(() => this.logoutAndResetToLoginScreen());
    }
  }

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

  /** Without a bank account the certificate is good for nothing, and a new one costs the customer a fee. */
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
