/*
 * Reads the gift cards a customer has bought and asks for new activation codes for them. The list
 * yields a pan for each card, and that pan is what the details request and both code requests take
 * to name the card. The two reads go through `readByPost`, while the two requests that make a new
 * code go through `changeWithResult` and share one answer type.
 */
import {changeWithResult, readByPost} from '../operation';
import type {MoneySum, ServerDate} from '../values';
import type {GiftCardImage, IssuedGiftCard} from './giftCards';

export type GiftCardStatus = 'NOT_ACTIVATED' | 'ACTIVATION_IN_PROGRESS' | 'ACTIVATED';

/** A gift card that the customer has bought. */
export interface PurchasedGiftCard extends Partial<Pick<IssuedGiftCard, 'token' | 'tokenExpirationDate'>> {
  pan: string;
  /** The customer's own note. */
  title?: string;
  amount?: MoneySum;
  receiverMobile: string;
  issueDate: ServerDate;
  giftCardStatus?: GiftCardStatus;
  imageId: GiftCardImage['imageId'];
}

interface PurchasedGiftCardFilter {
  issueDateFrom?: ServerDate;
  issueDateTo?: ServerDate;
  pan?: string;
  mobileNumber?: string;
  status?: GiftCardStatus;
  title?: string;
  /**
   * The one field that a filter must have. There is no offset beside it, so a filter can't ask for
   * a later page.
   */
  length: number;
}

/**
 * Written as a function because two names differ in the request: a filter of {mobileNumber:
 * '0912', status: 'ACTIVATED', length: 20} goes out with `receiverMobile` '0912' and
 * `giftCardStatus` 'ACTIVATED'. A field added to the filter must be added here too, or it isn't
 * sent.
 */
export const getPurchasedGiftCardList = readByPost<
  PurchasedGiftCardFilter,
  {purchasedGiftCards: PurchasedGiftCard[]}
>('giftCard/purchasedCardsReport', filter => ({
  issueDateFrom: filter.issueDateFrom,
  issueDateTo: filter.issueDateTo,
  pan: filter.pan,
  receiverMobile: filter.mobileNumber,
  giftCardStatus: filter.status,
  title: filter.title,
  length: filter.length,
}));

export interface GiftCardDetails {
  cvv2?: string;
  expireDate: ServerDate;
  text?: string;
  color: string;
  issueDate: ServerDate;
}

export const getGiftCardDetails = readByPost<{pan: string}, GiftCardDetails>('giftCard/getGiftCardDetails', [
  'pan',
]);

/** A new code by which the receiver activates the card. */
export interface GiftCardToken {
  token: string;
  tokenExpireDate: ServerDate;
}

export const regenerateGiftCardToken = changeWithResult<{pan: string}, GiftCardToken>(
  'giftCard/regenerateToken',
  ['pan'],
);

/** Another number for the receiver, and a new code with it. */
export const generateNewToken = changeWithResult<{pan: string; mobileNumber: string}, GiftCardToken>(
  'giftCard/updateMobileAndTokenInfo',
  ['pan', 'mobileNumber'],
);
