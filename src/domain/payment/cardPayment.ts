import {CardUtils} from '../accounts/CardUtils';
import {readTypedExpiry, type CardProof} from '../accounts/cardProof';
import type {CardPaymentInfo} from './PaymentInfo';
import type {PayingCard, PaymentOptions} from './PaymentOptions';

/** What the customer types to pay from a card. */
export interface CardAnswers extends CardProof {
  ticket: string;
  payId: string;
}

const twoDigits = (text = ''): string => {
  const digits = text.padStart(2, '0');
  return text && digits.length === 2 ? digits : '';
};

/** Only the expiry is known before. */
export const firstCardAnswers = ({expireMonth, expireYear}: PayingCard): CardAnswers => ({
  ticket: '',
  pin: '',
  cvv2: '',
  expireMonth: twoDigits(expireMonth),
  expireYear: twoDigits(expireYear),
  payId: '',
});

export const toCardPayment = (
  {pan, cif}: PayingCard,
  {pin, cvv2, expireMonth, expireYear, ticket, payId}: CardAnswers,
  {amount, twoPhaseReferenceCode}: PaymentOptions,
): CardPaymentInfo => {
  const expiry = readTypedExpiry(expireMonth, expireYear);
  return {
    paymentSource: 'CARD',
    pan,
    cif,
    pin,
    ...(CardUtils.cvv2AndExpDateIsEnable() && {
      cvv2,
      expireMonth: expiry?.month,
      expireYear: expiry?.year,
    }),
    amount,
    twoPhaseReferenceCode,
    payId,
    ...(ticket && {constraints: {ticket}}),
  };
};
