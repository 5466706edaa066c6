import {randomInt} from 'node:crypto';
import {isDeepStrictEqual} from 'node:util';
import {z} from 'zod';
import type {Constraint, ConstraintsValues, PreviewConstraints} from '../src/server/services/secondFactors';
import type {Customer} from './Customer';
import {Refusal} from './Refusal';
import type {Call} from './route';
import {isSecret} from './secrets';
import type {Session} from './sessions';
import type {Purpose} from './Tickets';

/** A payment from a deposit that its owner has to confirm. */
export interface Confirmation {
  units: number;
  isToOwn: boolean;
  /** The SMS code and the signature must have been made for this purpose. */
  purpose: Purpose;
  /** The transfer that the customer has signed, without the proofs. Other payments aren't signed and have none. */
  request?: object;
}

/** From this amount on a code by SMS is needed too. */
const TICKET_FROM = 100_000_000;
const SIGNATURE_FROM = 5_000_000_000;

export const signsFrom = (customer: Customer): number => customer.signsFrom ?? SIGNATURE_FROM;

const demandsOn = (customer: Customer, units: number): Constraint[] => {
  const usual: Constraint[] =
    units < TICKET_FROM ? ['secondPasswordToOthers'] : ['secondPasswordToOthers', 'ticketToOthers'];
  const demands = customer.paymentFactors ?? usual;
  return units < signsFrom(customer) ? demands : [...demands, 'digitalSignature'];
};

/** Returns a new challenge. The customer types it into their device, and its answer into the app. */
export const askForAnswer = (session: Session): string =>
  (session.otpChallenge = String(randomInt(10_000_000, 100_000_000)));

/** What the customer has to prove for a payment of this amount. */
export const describeDemands = (
  {session}: Call<unknown>,
  customer: Customer,
  units: number,
): PreviewConstraints => {
  const constraints = demandsOn(customer, units);
  return constraints.includes('otpChallenge')
    ? {constraints, otpChallengeValues: {first: askForAnswer(session)}}
    : {constraints};
};

export const answers = z.strictObject({
  secondPassword: z.string().optional(),
  ticket: z.string().optional(),
  otpChallenge: z.string().optional(),
  otpCounter: z.string().optional(),
  digitalSignature: z.string().optional(),
}) satisfies z.ZodType<ConstraintsValues>;

/** Refuses a code that is neither the SMS code for this purpose nor one from the customer's generator. */
export const takeTicket = (
  {bank: {generators, lockout, tickets}, customer: {cif}, session}: Call<unknown>,
  purpose: Purpose,
  code: string | undefined,
): void => {
  const isRight = () =>
    tickets.take(session.id, purpose, code) || generators.use(cif, 'MODERN_FIRST_PASSWORD', code);
  lockout.open(`codes for ${cif}`, isRight, {wrong: 'ticket_error'});
};

const isTokenAnswer = (
  {bank: {generators}, session}: Call<unknown>,
  {cif, token}: Customer,
  {otpCounter, otpChallenge}: ConstraintsValues,
): boolean | undefined => {
  if (otpCounter)
    return token?.useCode(otpCounter) || generators.use(cif, 'MODERN_FIRST_PASSWORD', otpCounter);
  const asked = session.otpChallenge;
  session.otpChallenge = undefined;
  return asked !== undefined && token?.answer(asked) === otpChallenge;
};

/** Makes two requests comparable: an amount may be signed as a number and sent as a text. */
const asTexts = (record: object | undefined): unknown =>
  JSON.parse(
    JSON.stringify(record ?? {}, (_key, value: unknown) =>
      typeof value === 'number' ? String(value) : value,
    ),
  );

/** The name under which `Lockout` counts wrong second passwords, whatever they are used for. */
export const secondPasswordOf = ({cif}: Customer): string => `second password of ${cif}`;

/**
 * Refuses unless everything is proved. The SMS code is checked last, as that uses it up: after a mistyped password, the
 * customer can send it again.
 */
export const confirm = async (
  call: Call<unknown>,
  {units, isToOwn, purpose, request}: Confirmation,
  given: ConstraintsValues = {},
): Promise<void> => {
  const {bank, session, customer} = call;
  const demands = demandsOn(customer, units);
  const isDemanded = (...names: Constraint[]) =>
    names.some(name => demands.includes(name) && !(isToOwn && name.endsWith('ToOthers')));

  if (request && isDemanded('digitalSignature')) {
    const signed = await bank.signing.use(session, customer, purpose.type, given.digitalSignature);
    if (!isDeepStrictEqual(asTexts(signed), asTexts(request))) throw new Refusal('digital_signature_error');
  }
  if (isDemanded('secondPassword', 'secondPasswordToOthers')) {
    const {secondPassword} = customer;
    const isRight = () => secondPassword && isSecret(given.secondPassword ?? '', secondPassword);
    bank.lockout.open(secondPasswordOf(customer), isRight, {wrong: 'second_password_error'});
  }
  if (isDemanded('otpCounter', 'otpChallenge'))
    bank.lockout.open(`token of ${customer.cif}`, () => isTokenAnswer(call, customer, given), {
      wrong: 'otp_authentication_error',
    });
  if (isDemanded('ticket', 'ticketToOthers')) takeTicket(call, purpose, given.ticket);
};
