/*
 * Lets a logged-in customer replace the password, the second password or the user name. Each route
 * first goes through customerWhoKnows, which checks the present value under the bank's lockout,
 * and writes to the customer only after that. Changes to the login also reach the open sessions,
 * since these are tied to the user name.
 */
import {z} from 'zod';
import type {Customer} from '../Customer';
import {hashNewPassword} from '../passwordRules';
import {Refusal, route, type Call} from '../route';
import {secondPasswordOf} from '../secondFactors';
import {isSecret} from '../secrets';

const passwords = z.strictObject({currentPassword: z.string(), newPassword: z.string()});

/** Requires what is to be replaced, so that whoever finds an unlocked phone can't take the login over. */
const customerWhoKnows = (
  {bank, customer}: Call<unknown>,
  secretOf: (customer: Customer) => string,
  isRight: (customer: Customer) => boolean | undefined,
): Customer =>
  bank.lockout.open(secretOf(customer), () => isRight(customer) && customer, {
    wrong: 'invalid_credential_error',
  });

export const credentialRoutes = [
  route('customer', 'post', 'account/changePassword', passwords, call => {
    const {currentPassword, newPassword} = call.fields;
    // A customer without a password fails the check just as one who sends a wrong password does.
    const customer = customerWhoKnows(
      call,
      ({username = ''}) => call.bank.customers.passwordOf(username),
      ({password}) => password && isSecret(currentPassword, password),
    );
    customer.password = hashNewPassword(newPassword);
    // Ends the customer's other sessions: somebody who knew the old password may have opened them.
    call.bank.sessions.closeAllOf(customer.username, call.session);
  }),
  route('customer', 'post', 'account/changeSecondPassword', passwords, call => {
    const {currentPassword, newPassword} = call.fields;
    // The lockout key comes from secondPasswordOf, so it is the second password that is being
    // tried here and not the login's.
    const customer = customerWhoKnows(
      call,
      secondPasswordOf,
      ({secondPassword}) => secondPassword && isSecret(currentPassword, secondPassword),
    );
    customer.secondPassword = hashNewPassword(newPassword);
  }),
  route(
    'customer',
    'post',
    'account/changeUserName',
    z.strictObject({currentUserName: z.string(), newUserName: z.string().min(1)}),
    call => {
      const {currentUserName, newUserName} = call.fields;
      // The key is built from the cif, which stays the same when the user name changes.
      const customer = customerWhoKnows(
        call,
        ({cif}) => `user name of ${cif}`,
        ({username}) => username === currentUserName,
      );
      // Checked before the name is written. The customer's present name is taken too, so asking
      // for it again is refused.
      if (call.bank.customers.find(newUserName)) throw new Refusal('duplicate_entity_error');
      customer.username = newUserName;
      // Without this, open sessions would still carry the former name, under which the customer
      // can no longer be found.
      call.bank.sessions.rename(currentUserName, newUserName);
    },
  ),
];
