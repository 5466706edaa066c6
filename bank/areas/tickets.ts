import {z} from 'zod';
import type {TicketRequestData} from '../../src/server/services/tickets';
import {route} from '../route';
import {spoken, words} from '../words';

/** The app finds the code behind the first words. */
const message = words('کد امنیتی شما:', 'Your security code:');

const request = z.object({
  serviceInfo: z.looseObject({
    type: z.string(),
    source: z.strictObject({type: z.string(), value: z.string()}),
  }),
}) as unknown as z.ZodType<TicketRequestData>;

export const ticketRoutes = [
  route(
    'session',
    'post',
    'customers/generateTicket',
    request,
    ({bank, session, fields, request}): object => {
      const {mobileNumber} = bank.customers.caller({session});
      const code = bank.tickets.issue(session, fields.serviceInfo.type);
      bank.sentMessages.push({to: mobileNumber, text: `${spoken(message, request)} ${code}`});
      return {};
    },
  ),
];
