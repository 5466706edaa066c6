import {z} from 'zod';
import type {OtpChallengeValues, TicketRequestData} from '../../src/server/services/tickets';
import {pan, pinFor} from '../cardSecrets';
import {codeTexts} from '../data/codeTexts';
import {nothing, Refusal, route, type Call} from '../route';
import {askForAnswer} from '../secondFactors';
import type {Purpose} from '../Tickets';
import {spoken, type Words} from '../words';

const send = ({bank, request}: Call<unknown>, to: string, words: Words, code: string): void => {
  bank.sentMessages.push({to, text: `${spoken(words, request)} ${code}`});
};

const serviceInfo = z.object({
  serviceInfo: z.looseObject({
    type: z.string(),
    source: z.strictObject({type: z.string(), value: z.string()}),
  }),
}) as unknown as z.ZodType<TicketRequestData>;

/** A code for a login or sign-up isn't bound to an account or amount. */
const purposeOf = ({type, source, destination, amount}: TicketRequestData['serviceInfo']): Purpose =>
  source.type === 'CHANNEL'
    ? {type}
    : {type, source: source.value, destination: destination?.value, amount: amount || undefined};

export const ticketRoutes = [
  route('session', 'post', 'customers/generateTicket', serviceInfo, call => {
    const {mobileNumber} = call.customer;
    const code = call.bank.tickets.issue(call.session.id, purposeOf(call.fields.serviceInfo));
    send(call, mobileNumber, codeTexts.ticket, code);
  }),
  route('customer', 'get', 'customers/otpChallengeValues', nothing, ({session}): OtpChallengeValues => ({
    otpChallengeValues: {first: askForAnswer(session)},
  })),
  // The PIN goes to the phone of the card's owner, not to the caller's.
  route(
    'session',
    'post',
    'otp/requestOtp',
    z.looseObject({
      pan,
      amount: z.union([z.number(), z.string()]).optional(),
      detail: z.strictObject({type: z.string(), value: z.string()}).optional(),
    }),
    call => {
      const {pan, amount, detail} = call.fields;
      const owner = call.bank.customers.ownerOfCard(pan);
      if (!owner) throw new Refusal('invalid_card_error');
      // The PIN is bound to the destination of a transfer. Other details aren't destinations.
      const isTransfer = detail && detail.type !== 'TEXT' && detail.type !== 'MOBILE';
      const destination = isTransfer ? detail.value : undefined;
      const code = call.bank.tickets.issue(pan, pinFor({destination, amount: amount || undefined}));
      send(call, owner.mobileNumber, codeTexts.pin, code);
    },
  ),
];
