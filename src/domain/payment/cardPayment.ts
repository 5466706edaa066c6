import type {CardSecrets} from '../../server/services/cards';
import {joinExpiry} from '../../util/cards';
import {knownProof, toSentProof, type CardProof} from '../accounts/cardProof';
import type {CardPaymentInfo} from './PaymentInfo';
import type {PayingCard, PaymentOptions} from './PaymentOptions';

/** What the customer types to pay from a card. */
interface CardAnswers extends CardProof {
  ticket: string;
  payId: string;
}

export const firstCardAnswers = (card: PayingCard): CardAnswers => ({
  ticket: '',
  ...knownProof(card),
  payId: '',
});

export const toCardPayment = (
  {pan, cif}: PayingCard,
  {ticket, payId, ...proof}: CardAnswers,
  {amount, twoPhaseReferenceCode}: PaymentOptions,
): CardPaymentInfo => ({
  paymentSource: 'CARD',
  pan,
  cif,
  ...toSentProof(proof),
  amount,
  twoPhaseReferenceCode,
  payId,
  ...(ticket && {constraints: {ticket}}),
});

/** The secrets as the bank takes them. */
export const toCardSecrets = ({pan, pin, cvv2, expireYear, expireMonth}: CardPaymentInfo): CardSecrets => ({
  pan,
  pin,
  cvv2,
  expirationDate: joinExpiry(expireYear, expireMonth),
});
