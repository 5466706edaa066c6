import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {SeenIn} from '../../i18n/keys';
import {within} from '../../platform/within';
import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {KEY_STORE_ITEMS} from '../../store/constants/keyStoreItems';
import {GlobalStore} from '../../store/GlobalStore';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {dayAndTimeOf} from '../../util/dateFormats';
import {inTurn} from '../../util/inTurn';
import {replacePlaceholders} from '../../util/placeholders';
import {code, mapOf, number, record} from '../../util/readers';
import {succeeds} from '../../util/succeeds';
import {digitsToDial} from '../contacts/phoneNumbers';
import type {PaymentOptions} from './PaymentOptions';

interface Doubt {
  /** The list that tells whether it was made. */
  seenIn: SeenIn;
  /** When it was sent, in milliseconds since 1970. */
  date: number;
}

/** Payments that may have been made, by their marks. */
type Doubts = Readonly<Record<string, Doubt>>;

declare module '../../store/GlobalStore' {
  interface GlobalState {
    doubts: Doubts;
  }
}

/** A week: by then each list shows what was paid, and the next payment of the same amount is meant. */
const LIFETIME = 7 * 24 * 60 * 60 * 1000;
/** A phone's secure store takes short texts only. */
const MOST = 15;
/** In milliseconds. Nobody waits longer for a store that is slow or broken: the payment matters more. */
const PATIENCE = 1000;

/** What names who gets the money, or what is paid. */
export const receiverOf = (payment: PaymentOptions): number | string | undefined => {
  const {destination, loanPayId, dossierNumber, mobileNumber, paymentServiceDetail} = payment;
  const topUp = mobileNumber && digitsToDial(mobileNumber);
  return destination ?? loanPayId ?? dossierNumber ?? topUp ?? paymentServiceDetail?.paymentServiceId;
};

/**
 * The same for every payment of the same amount to the same receiver, whatever pays it and however a phone number is
 * written. The type of a transfer names its source too, so it is left out.
 */
const nameOf = (payment: PaymentOptions): string => {
  const {transactionType, seenIn, destination, paymentServiceDetail, amount} = payment;
  const kind = destination === undefined ? (transactionType ?? seenIn) : undefined;
  return JSON.stringify([kind, receiverOf(payment), paymentServiceDetail?.inputParameters, String(amount)]);
};

/**
 * A fingerprint of payment and customer: it recognises an equal payment of the same customer, and tells nobody who has
 * paid whom, since it outlives the logout. `customer` is absent for a payment from a card before login.
 */
const markOf = (payment: PaymentOptions, customer?: string): string =>
  bytesToHex(sha256(utf8ToBytes(`${customer ?? ''} ${nameOf(payment)}`))).slice(0, 32);

/** Who pays from a card before login, and logs in to see whether it was paid, must be warned too. */
const marksOf = (payment: PaymentOptions): string[] => {
  const {cif, username} = SessionManager.getLoginParams() ?? {};
  const customer = SessionManager.isLogin() ? (cif ?? username) : undefined;
  return [markOf(payment, customer), ...(customer === undefined ? [] : [markOf(payment)])];
};

const allDoubts = (): Doubts => GlobalStore.get(KEYS.DOUBTS) ?? {};

const readDoubts = mapOf(record<Doubt>({seenIn: code<SeenIn>(), date: number}, {}));

const readStored = async (): Promise<Doubts> => {
  const stored: unknown = JSON.parse(await KeyStoreUtils.get(KEY_STORE_ITEMS.DOUBTS));
  return readDoubts(stored) ?? {};
};

/** Reads what an earlier run of the app has left. Call it when a payment begins; it never fails. */
export const loadDoubts = async (): Promise<void> => {
  if (GlobalStore.get(KEYS.DOUBTS)) return;
  // A store that holds none, or can't be read, has nothing to warn of. What comes late still counts.
  const reading = readStored()
    .catch(() => ({}))
    .then(stored => GlobalStore.set({key: KEYS.DOUBTS, value: {...stored, ...allDoubts()}}));
  await succeeds(within(PATIENCE, reading));
};

/** A date in the future is from a clock that was wrong: it would never grow old. */
const isRecent = (doubt: Doubt | undefined): boolean =>
  doubt !== undefined && Math.abs(Date.now() - doubt.date) < LIFETIME;

const oneByOne = inTurn();

const change = (changed: Record<string, Doubt | undefined>): Promise<void> => {
  const doubts = Object.entries({...allDoubts(), ...changed})
    .filter((entry): entry is [string, Doubt] => isRecent(entry[1]))
    .sort(([, one], [, other]) => other.date - one.date)
    .slice(0, MOST);
  GlobalStore.set({key: KEYS.DOUBTS, value: Object.fromEntries(doubts)});
  // The limit stands in the queue: behind a write that never ends, no later doubt would be stored.
  return oneByOne(() =>
    within(PATIENCE, KeyStoreUtils.set(KEY_STORE_ITEMS.DOUBTS, JSON.stringify(allDoubts()))),
  );
};

/** An equal payment of this customer that may have been made. It may be meant to be made twice. */
export const doubtAbout = (payment: PaymentOptions): Doubt | undefined => {
  const doubts = allDoubts();
  return marksOf(payment)
    .map(mark => doubts[mark])
    .find(isRecent);
};

/** What the customer has to read before an equal payment. */
export const warningAbout = (payment: PaymentOptions): string | undefined => {
  const doubt = doubtAbout(payment);
  if (!doubt) return undefined;
  const confirmed = replacePlaceholders(i18n('paymentScreen.confirmedBefore'), dayAndTimeOf(doubt.date));
  return `${confirmed} ${textOfCode('exceptions.seenIn', doubt.seenIn)}`;
};

/**
 * Call before a payment is sent: if the system ends the app before the answer, the next run knows of it. Call what it
 * returns when the answer is there. Without an answer the doubt stays until an equal payment succeeds, or for a week.
 */
export const rememberDoubt = async (
  payment: PaymentOptions,
  seenIn: SeenIn,
): Promise<(isPaid: boolean) => void> => {
  await loadDoubts();
  const marks = marksOf(payment);
  const [mark = ''] = marks;
  const earlier = allDoubts()[mark];
  await succeeds(change({[mark]: {seenIn, date: Date.now()}}));
  return isPaid =>
    // A refusal says nothing of an attempt before.
    void succeeds(
      change(isPaid ? Object.fromEntries(marks.map(made => [made, undefined])) : {[mark]: earlier}),
    );
};
