import {z} from 'zod';
import type {Customer} from '../Customer';
import {hashNewPassword} from '../passwordRules';
import {Refusal, route, type Call} from '../route';
import {isSecret} from '../secrets';

const passwords = z.strictObject({currentPassword: z.string(), newPassword: z.string()});

/** Whoever finds an open phone can't take the customer's place without knowing what they replace. */
const customerWhoKnows = (
  {bank, session}: Call<unknown>,
  isRight: (customer: Customer) => boolean | undefined,
): Customer => {
  const customer = bank.customers.caller({session});
  const {username = ''} = customer;
  return bank.lockout.open(username, () => isRight(customer) && customer, {
    wrong: 'invalid_credential_error',
  });
};

export const credentialRoutes = [
  route('customer', 'post', 'account/changePassword', passwords, call => {
    const {currentPassword, newPassword} = call.fields;
    const customer = customerWhoKnows(call, ({password}) => password && isSecret(currentPassword, password));
    customer.password = hashNewPassword(newPassword);
    // Somebody who knew the old one is out.
    call.bank.sessions.closeAllOf(customer.username, call.session);
  }),
  route('customer', 'post', 'account/changeSecondPassword', passwords, call => {
    const {currentPassword, newPassword} = call.fields;
    const customer = customerWhoKnows(
      call,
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
      const customer = customerWhoKnows(call, ({username}) => username === currentUserName);
      if (call.bank.customers.find(newUserName)) throw new Refusal('duplicate_entity_error');
      customer.username = newUserName;
      call.bank.sessions.rename(currentUserName, newUserName);
    },
  ),
];
