import {z} from 'zod';
import type {Bank} from './Bank';
import {printedExpiry} from './cardExpiry';
import type {Card} from './Customer';
import {isSecret} from './secrets';
import type {Purpose} from './Tickets';

export const pan = z.string().regex(/^\d{16}$/);

/** What the holder of a card knows. The bank's configuration has the app ask for all of it. */
export const cardSecrets = {
  pan,
  pin: z.string().regex(/^\d{5,12}$/),
  cvv2: z.string(),
  expirationDate: z.string(),
};

/** A PIN that came by SMS is good for one purpose. */
export const pinFor = (purpose: Omit<Purpose, 'type'> = {}): Purpose => ({...purpose, type: 'PIN'});

/** The card that somebody shows to hold. */
export const openCard = (
  {customers, lockout, tickets}: Bank,
  secrets: {[Name in keyof typeof cardSecrets]: string},
  {wrong = 'authentication_error', purpose = pinFor()} = {},
): Card =>
  lockout.open(
    secrets.pan,
    () => {
      const card = customers.findCard(secrets.pan);
      const isHeld =
        secrets.cvv2 === card?.cvv2 &&
        secrets.expirationDate === printedExpiry(card.expires) &&
        (isSecret(secrets.pin, card.pin) || tickets.take(card.pan, purpose, secrets.pin));
      return isHeld && card;
    },
    {wrong, locked: 'card_disable_status'},
  );
