import {z} from 'zod';
import type {Bank} from './Bank';
import {printedExpiry} from './cardExpiry';
import type {Card, PlasticCard} from './Customer';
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

/** A PIN that came by SMS is valid for one purpose only. */
export const pinFor = (purpose: Omit<Purpose, 'type'> = {}): Purpose => ({...purpose, type: 'PIN'});

/** Whether the PIN is a one-time password from its owner's generator, if the card uses one. */
const isGenerated = ({customers, generators}: Bank, pan: string, pin: string): boolean => {
  const owner = customers.ownerOfCard(pan);
  const card = owner?.cards.find(each => each.pan === pan);
  return Boolean(owner && card?.oneTime?.second && generators.use(owner.cif, 'CARD_SECOND_PASSWORD', pin));
};

interface Secrets {
  pan: string;
  pin?: string;
  cvv2?: string;
  expirationDate?: string | null;
}

/** Returns the card if all of its secrets are right, and refuses otherwise. */
export const proveCard = <Known extends PlasticCard>(
  bank: Bank,
  card: Known | undefined,
  {pan, pin = '', cvv2, expirationDate}: Secrets,
  {wrong = 'authentication_error', purpose = pinFor()} = {},
): Known =>
  bank.lockout.open(
    `secrets of card ${pan}`,
    () => {
      const isHeld =
        card !== undefined &&
        cvv2 === card.cvv2 &&
        expirationDate === printedExpiry(card.expires) &&
        (isSecret(pin, card.pin) || bank.tickets.take(pan, purpose, pin) || isGenerated(bank, pan, pin));
      return isHeld && card;
    },
    {wrong, locked: 'card_disable_status'},
  );

/** One of this bank's cards, if the secrets are right. */
export const openCard = (bank: Bank, secrets: Secrets, options?: {wrong: string}): Card =>
  proveCard(bank, bank.customers.findCard(secrets.pan), secrets, options);
