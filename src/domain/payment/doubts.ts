import {getCurrentLogin} from '../../server/currentLogin';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {digitsToDial} from '../contacts/phoneNumbers';
import type {PaymentOptions} from './PaymentOptions';

interface Doubt {
  /** What the customer has read about the unknown outcome. */
  message: string;
  login: object | undefined;
}

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** Payments that may have been made, by what they were to pay. */
    doubts: ReadonlyMap<string, Doubt>;
  }
}

/**
 * The same for every payment of the same amount to the same receiver, whatever pays it and however a phone number is
 * written. The type of a transfer names its source too, so it is left out.
 */
const nameOf = (payment: PaymentOptions): string => {
  const {transactionType, destination, loanPayId, dossierNumber, mobileNumber, amount} = payment;
  const {paymentServiceId, inputParameters} = payment.paymentServiceDetail ?? {};
  const topUp = mobileNumber && digitsToDial(mobileNumber);
  const receiver = destination ?? loanPayId ?? dossierNumber ?? topUp ?? paymentServiceId;
  const kind = destination === undefined ? transactionType : undefined;
  return JSON.stringify([kind, receiver, inputParameters, String(amount)]);
};

const allDoubts = (): ReadonlyMap<string, Doubt> => GlobalStore.get(KEYS.DOUBTS) ?? new Map<string, Doubt>();

/** The warning about an equal payment that this customer may have made before. It may be meant to be made twice. */
export const doubtAbout = (payment: PaymentOptions): string | undefined => {
  const doubt = allDoubts().get(nameOf(payment));
  // Who pays from a card before login, and logs in to see whether it was paid, must be warned too.
  return [undefined, getCurrentLogin()].includes(doubt?.login) ? doubt?.message : undefined;
};

/** Call when the outcome of a payment is unknown. The warning lasts until an equal payment succeeds, or the logout. */
export const rememberDoubt = (payment: PaymentOptions, message: string): void => {
  const value = new Map([...allDoubts(), [nameOf(payment), {message, login: getCurrentLogin()}]]);
  GlobalStore.set({key: KEYS.DOUBTS, value});
};

/** Call when a payment has been made. */
export const forgetDoubt = (payment: PaymentOptions): void => {
  const name = nameOf(payment);
  GlobalStore.set({key: KEYS.DOUBTS, value: new Map([...allDoubts()].filter(([other]) => other !== name))});
};
