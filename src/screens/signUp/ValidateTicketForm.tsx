import {OtpSmsInput} from '../../components/inputs/OtpSmsInput';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Images} from '../../theme/Images';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {shownMobileNumber} from './mobileNumber';
import {ticketRequest} from './requests';
import {ResendTicket} from './ResendTicket';
import {SignUpForm} from './SignUpForm';
import {stepAfter, type Applicant} from './steps';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ValidateTicketForm': Applicant;
  }
}

/** Whether the phone is the customer's: the code that the bank has sent to it. */
export class ValidateTicketForm extends SignUpForm<Applicant, {ticketNumber: string}> {
  override state = {ticketNumber: ''};
  /** A code is good once; who comes back to this form has no need of another. */
  private accepted?: string;

  override render() {
    return this.renderForm({
      picture: Images.signup.step2,
      text: replaceNamedPlaceholders(i18n('login.enterTheTicketNumber'), {
        USER_MOBILE: shownMobileNumber(this.props.userMobileNumber),
      }),
      confirmText: i18n('general.confirm'),
      onConfirm: this.submit,
      fields: (
        <>
          <OtpSmsInput
            placeholder={i18n('paymentScreen.constraints.ticket')}
            maxLength={GlobalStore.get(KEYS.TICKET_LENGTH) ?? undefined}
            value={this.state.ticketNumber}
            onChangeText={ticketNumber => this.setState({ticketNumber})}
          />
          <ResendTicket onResend={this.resend} />
        </>
      ),
    });
  }

  private readonly submit = async (): Promise<void> => {
    const {ticketNumber: ticket} = this.state;
    if (ticket === '') return this.refuse(i18n('exceptions.login.invalid_ticket'));
    await this.wait(async () => {
      if (ticket !== this.accepted) await Services.validateTicket({ticket, ...ticketRequest(this.props)});
      this.accepted = ticket;
      await this.goTo(stepAfter.ticket(this.props));
    }, 'exceptions.login');
  };

  private readonly resend = async (): Promise<boolean> => {
    let isSent = false;
    await this.wait(async () => {
      await Services.generateCheckedTicket(ticketRequest(this.props));
      isSent = true;
      this.showInfo(i18n('general.alert'), i18n('general.sendTicketAgainSuccess'));
    });
    return isSent;
  };
}
