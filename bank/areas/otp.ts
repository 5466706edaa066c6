/*
 * Sets up generators of one-time passwords and switches their use per card. Activation takes two
 * steps: `beginActivation` hands a token to the app and sends a code by message, then
 * `otp/activate` gets both back encrypted, spends the ticket and returns the generator's secret,
 * encrypted for the phone. A separate route takes over generators from the earlier app, once its
 * PIN and a current password of each have been checked. Generators, tickets and lockouts are kept
 * in the bank, not here.
 */
import {randomBytes} from 'node:crypto';
import {z} from 'zod';
import {decrypt, encrypt} from '../../src/platform/keyAgreement/scheme';
import type {ActivatedOtp, OtpPinRemovalResult, OtpToken, OtpType} from '../../src/server/services/otp';
import {pan} from '../cardSecrets';
import {cardOf, type Customer} from '../Customer';
import {codeTexts} from '../data/codeTexts';
import {earlierApp} from '../data/earlierApp';
import {SANDBOX_SECRET_KEY} from '../data/keyPair';
import {findPeriod, type Generator} from '../Generators';
import {Refusal, route, type Call} from '../route';
import {TICKET_LENGTH, type Purpose} from '../Tickets';
import {spoken} from '../words';

/**
 * The `satisfies` clause makes the compiler refuse a value that `OtpType` doesn't know, while the
 * schema keeps its exact type.
 */
export const otpType = z.enum([
  'MODERN_FIRST_PASSWORD',
  'MODERN_SECOND_PASSWORD',
  'CARD_FIRST_PASSWORD',
  'CARD_SECOND_PASSWORD',
  'BRANCH',
]) satisfies z.ZodType<OtpType>;

/**
 * Copies the bytes from Node's `Buffer` into a plain `Uint8Array`, the form handed to `encrypt` as
 * its source of randomness.
 */
const randomOf = (count: number) => new Uint8Array(randomBytes(count));

/**
 * Decrypts with the bank's secret key and the phone's public key. The direction label differs from
 * the one used for answers, so the two ways are kept apart. Whatever makes the decryption throw,
 * the app sees one and the same refusal.
 */
const read = (message: string, publicKey: string): string => {
  try {
    return decrypt(message, SANDBOX_SECRET_KEY, publicKey, 'device to server');
  } catch {
    throw new Refusal('validation_error');
  }
};

/**
 * Issuing and taking a ticket both build their purpose here, so the two agree on customer and
 * type. A code asked for one type of password is thus presented under another purpose when used
 * for a different type.
 */
const activationOf = (cif: string, type: OtpType): Purpose => ({
  type: 'OTP_ACTIVATION',
  source: cif,
  destination: type,
});

/** Sends the customer the code with which the token activates a generator. */
export const beginActivation = (
  {bank, request}: Pick<Call<unknown>, 'bank' | 'request'>,
  {cif, mobileNumber}: Customer,
  type: OtpType,
): OtpToken => {
  // 16 random bytes, written as 32 hexadecimal digits.
  const token = randomBytes(16).toString('hex');
  // The code goes out by message only. The answer to the app holds the token and the length of the
  // code, so activating takes both the app's answer and the customer's phone number.
  const code = bank.tickets.issue(token, activationOf(cif, type));
  bank.sentMessages.push({to: mobileNumber, text: `${spoken(codeTexts.activation, request)} ${code}`});
  return {cif, token, verificationCodeLength: TICKET_LENGTH, otpTokenGenerationType: type};
};

/**
 * What the encrypted message of `otp/activate` must contain once it is decrypted and parsed as
 * JSON.
 */
const proof = z.strictObject({token: z.string(), verificationCode: z.string()});

/** A generator of the earlier app. One of the secrets lacks its last digit, a zero: see `data/earlierApp.ts`. */
const earlierGenerator = (type: OtpType): Generator | undefined => {
  // Both card passwords share one secret and differ in length only. The types that the earlier app
  // had no generator for give `undefined`, which the takeover reports as an invalid password.
  const {data} = earlierApp;
  const period = data.refreshPeriod;
  const cards = data.cardOtpSecretKey;
  if (type === 'CARD_FIRST_PASSWORD') return {secret: cards, length: data.cardFirstPasswordOtpLength, period};
  if (type === 'CARD_SECOND_PASSWORD')
    return {secret: cards, length: data.cardSecondPasswordOtpLength, period};
  if (type !== 'MODERN_FIRST_PASSWORD') return undefined;
  return {secret: `${data.modernOtpSecretKey}0`, length: data.modernOtpLength, period};
};

const cardSwitch = z.strictObject({pan, cardOtpStatusType: z.enum(['ACTIVE', 'INACTIVE'])});

/**
 * Makes the handler for one of a card's two passwords. The spread keeps the other password's
 * setting: switching `second` on leaves `first` as it was, and a card without settings starts from
 * an empty object.
 */
const switchFor = (which: 'first' | 'second') => (call: Call<z.infer<typeof cardSwitch>>) => {
  const {pan: number, cardOtpStatusType} = call.fields;
  const card = cardOf(call.customer, number);
  card.oneTime = {...card.oneTime, [which]: cardOtpStatusType === 'ACTIVE'};
};

export const otpRoutes = [
  route(
    'customer',
    'post',
    'otp/generateToken',
    z.strictObject({otpTokenGenerationType: otpType}),
    (call): OtpToken => beginActivation(call, call.customer, call.fields.otpTokenGenerationType),
  ),

  route(
    'session',
    'post',
    'otp/activate',
    z.strictObject({username: z.string(), type: otpType, publicKey: z.string(), cipherMessage: z.string()}),
    ({bank, fields: {username: cif, type, publicKey, cipherMessage}}): ActivatedOtp => {
      // The username field carries the `cif` here. It isn't encrypted, but it is part of the
      // ticket's purpose, so it has to be the one the code was issued for.
      const {token, verificationCode} = proof.parse(JSON.parse(read(cipherMessage, publicKey)));
      // The lockout is named after the token, so attempts at one activation are kept apart from
      // those at another.
      bank.lockout.open(
        `activation ${token}`,
        () => bank.tickets.take(token, activationOf(cif, type), verificationCode),
        {wrong: 'invalid_credential_error'},
      );
      // Reached only after the ticket has been accepted; adding the generator earlier would create
      // one for a wrong code.
      const {secret, length, period} = bank.generators.add(cif, type);
      return {
        secretKey: encrypt(secret, SANDBOX_SECRET_KEY, publicKey, 'server to device', randomOf),
        otpLength: length,
        otpGenerationPeriod: period,
      };
    },
  ),

  // The generators of the earlier app go over to this one.
  route(
    'session',
    'post',
    'otp/removeOtpPin',
    z.strictObject({
      nationalCode: z.string(),
      cipheredPin: z.string(),
      publicKey: z.string(),
      otpDataList: z.array(z.strictObject({type: otpType, password: z.string()})),
    }),
    ({bank, fields}): OtpPinRemovalResult => {
      // Just one customer has generators in the earlier app. An unknown owner and a different
      // national code get the same refusal.
      const owner = bank.customers.find(earlierApp.owner);
      if (!owner || owner.nationalCode !== fields.nationalCode) throw new Refusal('invalid_user_error');
      const {cif} = owner;
      // The PIN is checked once for the whole request, before any of the listed generators is
      // touched.
      bank.lockout.open(
        `earlier PIN of ${cif}`,
        () => read(fields.cipheredPin, fields.publicKey) === earlierApp.pin,
        {wrong: 'invalid_credential_error'},
      );
      // The password must fit the earlier generator before that is added to this bank's. It is
      // then also used up through `use`, whose answer decides the result, so that the password
      // counts as spent here too.
      const takeOver = ({type, password}: {type: OtpType; password: string}) => {
        const generator = earlierGenerator(type);
        if (!generator || findPeriod(generator, password) === undefined) return false;
        bank.generators.add(cif, type, generator);
        return bank.generators.use(cif, type, password);
      };
      // The entries are handled one after another and judged separately: with one good and one
      // wrong password the answer holds one SUCCESS and one INVALID_OTP, and the good one stays
      // taken over.
      return {
        cif,
        removeResults: fields.otpDataList.map(each => ({
          otpType: each.type,
          removeStatus: takeOver(each) ? 'SUCCESS' : 'INVALID_OTP',
        })),
      };
    },
  ),

  route('customer', 'post', 'card/changeCardOtpStatus', cardSwitch, switchFor('first')),
  route('customer', 'post', 'card/changeCardSecondOtpStatus', cardSwitch, switchFor('second')),
];
