import {useRef, useState} from 'react';
import {missingFault} from '../../components/forms/fieldFaults';
import {OtpSmsInput} from '../../components/inputs/OtpSmsInput';
import {BaseScreen} from '../../core/BaseScreen';
import {showInfo} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {errorRecordOf, ServiceError} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import type {CurrentScreen} from '../../store/CurrentScreen';
import {GlobalStore} from '../../store/GlobalStore';
import {Images} from '../../theme/Images';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {shownMobileNumber} from './mobileNumber';
import {ticketRequest} from './requests';
import {ResendTicket} from './ResendTicket';
import {stepAfter, type Applicant} from './steps';
import {useStep} from './useStep';
import {WizardForm} from './WizardForm';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ValidateTicketForm': Applicant;
  }
}

const TicketForm = ({screen, ...applicant}: Applicant & {screen: CurrentScreen}) => {
  /**
   * The code that the bank has accepted. It works only once, so don't send it again if the customer comes back here.
   */
  const accepted = useRef<string>(undefined);
  /** A code to which no answer came: the bank may have accepted it, and then refuses it the second time. */
  const unheard = useRef<string>(undefined);
  /** The step before has requested the first one. */
  const [requests, setRequests] = useState(1);
  const validate = async (ticket: string) => {
    try {
      await Services.validateTicket({ticket, ...ticketRequest(applicant)});
    } catch (error) {
      if (!(error instanceof ServiceError)) throw error;
      const isRefused = !error.isUnanswered && errorRecordOf(error).key !== KEYS.SESSION_EXPIRE_ERROR;
      if (isRefused && unheard.current === ticket)
        throw new ServiceError({data: {error: {key: 'used_ticket_error'}}});
      if (error.isUnanswered) unheard.current = ticket;
      throw error;
    }
  };
  const {form, ask, wait, goTo} = useStep(screen, {
    first: {ticket: ''},
    check: ({ticket}) => ({ticket: missingFault(ticket, 'exceptions.login.invalid_ticket')}),
    submit: async ({ticket}) => {
      if (ticket !== accepted.current) await ask(validate(ticket));
      accepted.current = ticket;
      await goTo(stepAfter.ticket(applicant));
    },
    texts: 'exceptions.login',
  });

  const resend = async (): Promise<boolean> => {
    let isSent = false;
    setRequests(count => count + 1);
    await wait(async () => {
      await ask(Services.generateCheckedTicket(ticketRequest(applicant)));
      isSent = true;
      showInfo(i18n('general.alert'), i18n('general.sendTicketAgainSuccess'));
    });
    return isSent;
  };

  const text = replaceNamedPlaceholders(i18n('login.enterTheTicketNumber'), {
    USER_MOBILE: shownMobileNumber(applicant.userMobileNumber),
  });
  return (
    <WizardForm
      leadsOn
      screen={screen}
      form={form}
      picture={Images.signup.step2}
      text={text}
      button={i18n('general.confirm')}
    >
      <OtpSmsInput
        {...form.field('ticket')}
        requests={requests}
        placeholder={i18n('paymentScreen.constraints.ticket')}
        maxLength={GlobalStore.get(KEYS.TICKET_LENGTH) ?? undefined}
      />
      <ResendTicket onResend={resend} />
    </WizardForm>
  );
};

/** Asks for the code that the bank has sent to the customer's phone. */
export class ValidateTicketForm extends BaseScreen<Applicant> {
  override render() {
    const {channelInfo, panNumber, userMobileNumber, ticketType} = this.props;
    return <TicketForm screen={this} {...{channelInfo, panNumber, userMobileNumber, ticketType}} />;
  }
}
