import type {ChannelInfo, PasswordRules} from '../../server/services/login';
import type {ScreenId, Screens} from '../../store/screens';

/** What the customer is about to do; also the name of its text. */
export type Mode = 'signUp' | 'forgetPassword';

/** What the first form has learnt of the customer. */
export interface Applicant {
  channelInfo: ChannelInfo;
  panNumber: string;
  /** With the country code. */
  userMobileNumber: string;
  /** What the codes by SMS are good for. */
  ticketType: 'SIGNUP' | 'RESET_STATIC_PASSWORD';
}

type StepTo<Id extends ScreenId> = Screens[Id] extends undefined
  ? {screenId: Id; passProps?: undefined}
  : {screenId: Id; passProps: Screens[Id]};

/** A screen of the wizard, and what it is given. */
export type Step = {[Id in ScreenId]: StepTo<Id>}[ScreenId];

/** Whoever has a password can only get a new one, whatever they came for; whoever has none signs up. */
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
 * The way through the wizard: who it is; the terms, where the bank has any; the code by SMS; the card; the login. Each
 * step is given what it needs and no more.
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

  card: ({channelInfo}: Pick<Applicant, 'channelInfo'>, passwordStrength: PasswordRules): Step => ({
    screenId: 'kolva-mobileApp.SignUpAndPasswordForm',
    passProps: {channelInfo, passwordStrength},
  }),

  /** Whoever got a new password is back at the login page. */
  password: ({channelInfo}: Pick<Applicant, 'channelInfo'>): Step | undefined =>
    possibleMode(channelInfo) === 'signUp' ? {screenId: 'kolva-mobileApp.SignUpSuccess'} : undefined,
};
