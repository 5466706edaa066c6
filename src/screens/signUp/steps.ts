import type {Draft} from '../../core/Form';
import type {ChannelInfo, PasswordRules} from '../../server/services/login';
import type {ScreenId, Screens} from '../../store/screens';

/** What the customer is about to do. Also the key of its text. */
export type Mode = 'signUp' | 'forgetPassword';

/** What the first form has found out about the customer. */
export interface Applicant {
  channelInfo: ChannelInfo;
  panNumber: string;
  /** With the country code. */
  userMobileNumber: string;
  /** The purpose for which the bank sends codes by SMS. */
  ticketType: 'SIGNUP' | 'RESET_STATIC_PASSWORD';
}

/** The new login. */
export interface Credentials {
  username: string;
  password: string;
  repeatPassword: string;
}

type StepTo<Id extends ScreenId> = Screens[Id] extends undefined
  ? {screenId: Id; passProps?: undefined}
  : {screenId: Id; passProps: Screens[Id]};

/** A screen of the wizard with its properties. */
export type Step = {[Id in ScreenId]: StepTo<Id>}[ScreenId];

/**
 * A customer with a password can only get a new one; one without can only sign up. What they came for doesn't matter.
 */
export const possibleMode = ({isPasswordAvailable}: ChannelInfo): Mode =>
  isPasswordAvailable ? 'forgetPassword' : 'signUp';

export const ticketTypeOf = (channelInfo: ChannelInfo): Applicant['ticketType'] =>
  possibleMode(channelInfo) === 'signUp' ? 'SIGNUP' : 'RESET_STATIC_PASSWORD';

export const FIRST_FORM = 'kolva-mobileApp.PersonalIdAndCardNumberForm';

const ticketForm = ({channelInfo, panNumber, userMobileNumber, ticketType}: Applicant): Step => ({
  screenId: 'kolva-mobileApp.ValidateTicketForm',
  passProps: {channelInfo, panNumber, userMobileNumber, ticketType},
});

/**
 * The order of the wizard's steps: who the customer is; the terms, if the bank has any; the code by SMS; the card; the
 * login. Each step gets only the properties that it needs.
 */
export const stepAfter = {
  identity: (applicant: Applicant, agreement: string): Step =>
    agreement === ''
      ? ticketForm(applicant)
      : {screenId: 'kolva-mobileApp.AcceptTermsAndConditions', passProps: {agreement, ...applicant}},

  agreement: ticketForm,

  ticket: ({channelInfo, panNumber}: Pick<Applicant, 'channelInfo' | 'panNumber'>): Step => ({
    screenId: 'kolva-mobileApp.ValidateCardForm',
    passProps: {channelInfo, panNumber},
  }),

  card: (
    {channelInfo}: Pick<Applicant, 'channelInfo'>,
    passwordStrength: PasswordRules,
    draft: Draft<Credentials>,
  ): Step => ({
    screenId: 'kolva-mobileApp.SignUpAndPasswordForm',
    passProps: {channelInfo, passwordStrength, draft},
  }),

  /** After a new password the wizard ends at the login page, without a step of its own. */
  password: ({channelInfo}: Pick<Applicant, 'channelInfo'>): Step | undefined =>
    possibleMode(channelInfo) === 'signUp' ? {screenId: 'kolva-mobileApp.SignUpSuccess'} : undefined,
};
