/*
 * Checks and converts the amount of a gift card, and buys the card. `buyGiftCard` gives
 * `sendPayment` a function that runs `issue`, which sends the order with the payment's source and
 * reads the answer. The result combines both sides: picture, text, colour and amount come from the
 * order, the card's numbers and its code from the bank.
 */
import {toCardSecrets} from '../../domain/payment/cardPayment';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import {sendPayment} from '../../domain/payment/sendPayment';
import {i18n} from '../../i18n/i18n';
import {requireResult} from '../../server/errors';
import {Services} from '../../server/Services';
import type {GiftCardConfig} from '../../server/services/giftCards';
import type {GiftCardToken} from '../../server/services/purchasedGiftCards';
import type {Amount} from '../../server/values';
import {getCurrencyName, separateNumberWithCommas} from '../../util/amounts';
import {payableAmount} from '../../util/payableAmount';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {readIssued} from './readGiftCards';
import type {GiftCardDesign} from './GiftCardDesigner';
import type {GiftCardFace} from './GiftCardPreview';

/**
 * `amount` is sent as it stands, so it must have gone through `toChargeAmount` before.
 */
export interface GiftCardOrder {
  design: GiftCardDesign;
  amount: Amount;
  currency: string;
  receiverMobile: string;
  /** The customer's own note. */
  title: string;
}

/** What a receipt shows and shares. */
export interface BoughtGiftCard {
  face: GiftCardFace;
  /** Absent when the bank hasn't sent it: a new code is then requested when the card is shared. */
  code?: GiftCardToken;
  receiverMobile: string;
}

/**
 * Gives the message to show, or `undefined` when the amount can be charged.
 */
export const findAmountFault = (
  amount: Amount,
  {minChargeAmount, maxChargeAmount}: GiftCardConfig,
): string | undefined => {
  // Made into text first, so that a number from the bank's list and typed text such as '500,000'
  // are judged in the same way.
  const payable = payableAmount(String(amount), maxChargeAmount.currency);
  if (payable === undefined) return i18n('giftCard.selectedAmountInvalid');
  // Both limits are included. With a minimum of 500,000, '499,999' gets the range message and
  // '500,000' passes.
  if (Number(payable) >= minChargeAmount.amount && Number(payable) <= maxChargeAmount.amount)
    return undefined;
  return replaceNamedPlaceholders(i18n('giftCard.selectedAmountRangeInvalid'), {
    MIN_AMOUNT: separateNumberWithCommas(minChargeAmount.amount),
    MAX_AMOUNT: separateNumberWithCommas(maxChargeAmount.amount),
    CURRENCY: getCurrencyName(minChargeAmount.currency),
  });
};

/** The amount as the bank expects it. One from the bank's own list is sent back unchanged. */
export const toChargeAmount = (amount: Amount, currency: string): Amount =>
  typeof amount === 'number' ? amount : (payableAmount(amount, currency) ?? '');

/**
 * Any source other than 'DEPOSIT' is treated as a card. `as const` keeps each `url` a literal
 * type, by which the two shapes can be told apart.
 */
const toSource = (payment: PaymentInfo) =>
  payment.paymentSource === 'DEPOSIT'
    ? ({url: 'DEPOSIT', depositNumber: payment.depositNumber} as const)
    : ({url: 'CARD', ...toCardSecrets(payment)} as const);

const issue = async (order: GiftCardOrder, payment: PaymentInfo): Promise<BoughtGiftCard> => {
  const {design, amount, currency, receiverMobile, title} = order;
  const {imageId, picture, text, color} = design;
  // An empty title is left out of the request. The colour goes without its '#', so '#112233' is
  // sent as '112233', while the receipt below keeps the original for display.
  const {data} = await Services.issueNewVirtualGiftCard({
    ...toSource(payment),
    chargeAmount: amount,
    currency,
    imageId,
    title: title || undefined,
    text,
    color: color?.replace('#', '') || undefined,
    receiverMobile,
  });
  // The bank has already been asked to issue the card at this point, so an unreadable answer is no
  // proof that nothing was bought.
  const issued = requireResult(readIssued(data));
  // Renamed to fit `GiftCardFace` and `GiftCardToken`, which call the two dates `expires` and
  // `tokenExpireDate`.
  const {pan, cvv2, cardExpirationDate: expires, token, tokenExpirationDate: tokenExpireDate} = issued;
  return {
    face: {picture, text, color, amount, currency, pan, cvv2, expires},
    code: token ? {token, tokenExpireDate} : undefined,
    receiverMobile,
  };
};

/**
 * `issue` is passed inside a function, not called here, so that `sendPayment` decides when the
 * order goes out.
 */
export const buyGiftCard = async (order: GiftCardOrder, payment: PaymentInfo): Promise<BoughtGiftCard> =>
  (await sendPayment(payment, () => issue(order, payment))).answer;
