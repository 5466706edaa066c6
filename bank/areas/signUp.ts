import {z} from 'zod';
import type {LoginParams} from '../../src/server/LoginParams';
import type {ChannelInfo, PasswordRules} from '../../src/server/services/login';
import type {AnswerOf} from '../../src/server/Services';
import {Applicant} from '../Applicant';
import {cardSecrets, openCard} from '../cardSecrets';
import type {Customer} from '../Customer';
import {agreement} from '../data/agreement';
import {MOBILE_BANK} from '../data/channels';
import {hashNewPassword, PASSWORD_RULES} from '../passwordRules';
import {nothing, Refusal, route, type Call} from '../route';
import {takeTicket} from '../secondFactors';
import {spoken} from '../words';

export const byCard = z.strictObject({
  type: z.literal('panWithNationalCode'),
  nationalCode: z.string().regex(/^\d{10}$/),
  pan: z.string().regex(/^\d{16}$/),
});

/** Opens a session for a sign-up or a new password. It isn't a login. */
export const identifyByCard = (
  {bank: {customers, lockout}, openSession}: Call<unknown>,
  {nationalCode, pan}: z.infer<typeof byCard>,
): LoginParams => {
  const isOwner = (customer?: Customer) => customer?.nationalCode === nationalCode && customer;
  const customer = lockout.open(`cards of ${nationalCode}`, () => isOwner(customers.ownerOfCard(pan)), {
    wrong: 'invalid_credential_error',
  });
  openSession({applicant: new Applicant(customer)});
  return {mobileNumber: customer.mobileNumber};
};

const applicantOf = ({session}: Call<unknown>): Applicant => {
  if (!session.applicant) throw new Refusal('session_expire_error', {status: 401});
  return session.applicant;
};

const serviceInfo = z.strictObject({
  type: z.enum(['SIGNUP', 'RESET_STATIC_PASSWORD']),
  source: z.strictObject({type: z.literal('CHANNEL'), value: z.literal(MOBILE_BANK)}),
});

export const signUpRoutes = [
  route(
    'session',
    'get',
    'customers/channelInfo',
    z.strictObject({name: z.string()}),
    (call): ChannelInfo => {
      const login = applicantOf(call).loginTo(call.fields.name);
      return {isPasswordAvailable: login !== undefined, username: login?.username};
    },
  ),
  route('session', 'get', 'account/agreement', nothing, ({bank, request}): AnswerOf<'agreement'> => {
    if (bank.agreement === '') throw new Refusal('wiki_not_found_error', {status: 404});
    return bank.agreement ?? agreement.map(text => spoken(text, request));
  }),
  route(
    'session',
    'post',
    'customers/validateTicket',
    z.strictObject({ticket: z.string(), serviceInfo}),
    call => {
      const applicant = applicantOf(call);
      takeTicket(call, {type: call.fields.serviceInfo.type}, call.fields.ticket);
      applicant.prove('ticket');
    },
  ),
  route('session', 'post', 'card/authenticate', z.strictObject(cardSecrets), call => {
    const {bank, fields} = call;
    const applicant = applicantOf(call);
    applicant.demand('ticket');
    const card = openCard(bank, fields);
    if (!applicant.customer.cards.includes(card)) throw new Refusal('authentication_error');
    if (card.status !== 'OK') throw new Refusal('invalid_card_status');
    applicant.prove('card');
  }),
  route(
    'session',
    'get',
    'account/passwordStrength',
    z.strictObject({
      channelName: z.string(),
      action: z.enum(['CREATE', 'RESET', 'CHANGE', 'CHANGE_SECOND']),
    }),
    (): PasswordRules => PASSWORD_RULES,
  ),
  route(
    'session',
    'post',
    'account/create',
    z.strictObject({username: z.string().min(1), password: z.string(), channelName: z.string()}),
    call => {
      const {username, password, channelName} = call.fields;
      const applicant = applicantOf(call);
      applicant.demand('ticket', 'card');
      if (applicant.loginTo(channelName)) throw new Refusal('user_channel_already_exist_error');
      if (call.bank.customers.find(username)) throw new Refusal('duplicate_entity_error');
      applicant.takeLogin(channelName, {username, password: hashNewPassword(password)});
      if (channelName === MOBILE_BANK) call.openSession({});
    },
  ),
  route(
    'session',
    'post',
    'account/resetPassword',
    z.strictObject({newPassword: z.string(), channelName: z.string()}),
    call => {
      const {newPassword, channelName} = call.fields;
      const applicant = applicantOf(call);
      applicant.demand('ticket', 'card');
      const login = applicant.loginTo(channelName);
      if (!login) throw new Refusal('invalid_user_error');
      applicant.takeLogin(channelName, {...login, password: hashNewPassword(newPassword)});
      if (channelName !== MOBILE_BANK) return;
      call.bank.lockout.unlock(call.bank.customers.passwordOf(login.username));
      call.bank.sessions.closeAllOf(login.username);
      call.openSession({});
    },
  ),
];
