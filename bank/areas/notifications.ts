import {z} from 'zod';
import {Refusal, route} from '../route';

const token = z.string().min(1);
const topics = z.array(z.string());

export const notificationRoutes = [
  route(
    'customer',
    'post',
    'notification/mobileBank/registerToken',
    z.strictObject({token, topics}),
    ({bank, session, fields}): void => {
      const {cif} = bank.customers.caller({session});
      bank.pushTokens.set(fields.token, {cif, topics: fields.topics});
    },
  ),
  // Whoever knows the old token has the phone of its customer, logged in or not.
  route(
    'session',
    'post',
    'notification/mobileBank/refreshToken',
    z.strictObject({newToken: token, oldToken: token, topics}),
    ({bank, fields}): void => {
      const known = bank.pushTokens.get(fields.oldToken);
      if (!known) throw new Refusal('invalid_push_token_error');
      bank.pushTokens.delete(fields.oldToken);
      bank.pushTokens.set(fields.newToken, {...known, topics: fields.topics});
    },
  ),
  route(
    'session',
    'post',
    'notification/mobileBank/unregisterToken',
    z.strictObject({token}),
    ({bank, fields}): void => void bank.pushTokens.delete(fields.token),
  ),
];
