/*
 * Logs customers in and out. Sign-in checks a password, a generated code or a card, and opens a
 * session; if the customer has second factors, that session is temporary until
 * `login/signin/twoFactor` accepts one of them. `session.temporary` carries this state between the
 * two calls.
 */
import {z} from 'zod';
import type {LoginParams} from '../../src/server/LoginParams';
import type {Bank} from '../Bank';
import type {Customer} from '../Customer';
import {Refusal} from '../Refusal';
import {nothing, route} from '../route';
import {takeTicket} from '../secondFactors';
import {spoken} from '../words';
import {byCard, identifyByCard} from './signUp';

const signIn = z.strictObject({
  type: z.enum(['usernamePassword', 'otp']),
  username: z.string(),
  password: z.string(),
  /** The other channel that the customer logs in to. */
  channelKey: z.enum(['mobile', 'internetBank']).optional(),
});

const secondFactor = z.strictObject({
  constraints: z.strictObject({ticket: z.string().optional(), digitalSignature: z.string().optional()}),
});

/** Refuses an unknown user name exactly like a wrong password, so that nobody learns who is a customer. */
const identify = (
  {customers, lockout, generators}: Bank,
  {type, username, password}: z.infer<typeof signIn>,
): Customer => {
  // An unknown name and a wrong code both give a falsy result.
  const byCode = () => {
    const customer = customers.find(username);
    return customer && generators.use(customer.cif, 'MODERN_FIRST_PASSWORD', password) && customer;
  };
  // Passwords and generated codes are tried under the same lockout key, so changing the type
  // brings no separate set of tries.
  return lockout.open(
    customers.passwordOf(username),
    () => (type === 'otp' ? byCode() : customers.checkPassword(username, password)),
    {wrong: 'invalid_credential_error'},
  );
};

export const loginRoutes = [
  route('open', 'post', 'login/signin', z.union([signIn, byCard]), (call): LoginParams => {
    const {bank, fields, request, openSession} = call;
    if (fields.type === 'panWithNationalCode') return identifyByCard(call, fields);
    const customer = identify(bank, fields);
    // `lastLogin` is read before it is overwritten below, so the app shows the previous login and
    // not this one.
    const {username, gender, cif, nationalCode, mobileNumber, secondFactors = [], lastLogin} = customer;
    openSession({username, temporary: secondFactors.length > 0});
    if (secondFactors.length === 0) customer.lastLogin = Date.now();
    return {
      username,
      fullName: `${spoken(customer.firstName, request)} ${spoken(customer.lastName, request)}`,
      gender,
      cif,
      nationalCode,
      mobileNumber,
      lastLoginTime: lastLogin,
      constraints: secondFactors,
      loginType: fields.type,
    };
  }),
  route('session', 'post', 'login/signin/twoFactor', secondFactor, async call => {
    const {bank, session, customer, fields} = call;
    // A session that is already complete cannot be confirmed again.
    if (!session.temporary) throw new Refusal('illegal_request_error');
    const {ticket, digitalSignature} = fields.constraints;
    // The ticket takes precedence if it is among the factors. Either check throws on failure, so
    // the session then stays temporary.
    if (customer.secondFactors?.includes('ticket')) takeTicket(call, {type: 'TWO_PHASE_LOGIN'}, ticket);
    else await bank.signing.use(session, customer, 'LOGIN', digitalSignature);
    session.temporary = false;
    customer.lastLogin = Date.now();
  }),
  route('session', 'get', 'logout', nothing, ({bank, session}): object => {
    bank.sessions.close(session);
    return {};
  }),
];
