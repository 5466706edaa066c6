import {changeWithResult, readByPost, type Operation} from '../operation';
import type {Amount, MoneySum, ServerDate} from '../values';
import type {CardSecrets} from './cards';

export interface GiftCardConfig {
  /** Its currency is that of every gift card. */
  maxChargeAmount: MoneySum;
  minChargeAmount: MoneySum;
  /** Otherwise every gift card has the highest amount. */
  allowChargeLessThanMaxChargeAmount: boolean;
  /** Any amount may be typed, if less than the highest is allowed. */
  allowChargeWithArbitraryAmount: boolean;
  allowedChargeAmounts: number[];
}

export const getGiftCardConfig = readByPost<void, GiftCardConfig>('giftCard/getConfig');

export interface GiftCardTextCategory {
  categoryTitle: string;
  giftCardCategoriesWithTexts: {text: string}[];
}

export const getGiftCardCategoriesAndTexts = readByPost<
  void,
  {giftCardCategoryDetail: GiftCardTextCategory[]}
>('giftCard/getCategoriesAndTexts');

export interface GiftCardImage {
  imageId: number | string;
  /** A PNG picture in Base64. */
  file: string;
  /** The colour of the text on it. */
  defaultColor: string;
}

/** All pictures, for the app keeps none. */
export const syncGiftCardImages = readByPost<void, {newImageFiles: GiftCardImage[]}>(
  'giftCard/syncImages',
  () => ({
    availableImageIds: [],
  }),
);

/** Paid by a card or from a deposit: the fields of the other one stay empty. */
export interface GiftCardIssueRequest extends Partial<CardSecrets> {
  url: 'CARD' | 'DEPOSIT';
  depositNumber?: string;
  chargeAmount: Amount;
  currency: string;
  imageId: GiftCardImage['imageId'];
  title?: string;
  text?: string;
  /** The colour of the text on the card: six hexadecimal digits. */
  color?: string;
  receiverMobile: string;
}

export interface IssuedGiftCard {
  holderName: string;
  pan: string;
  cardExpirationDate: ServerDate;
  cvv2?: string;
  /** The receiver activates the card with it. */
  token?: string;
  tokenExpirationDate: ServerDate;
  issueDate: ServerDate;
}

const issueGiftCard = (path: string) =>
  changeWithResult<GiftCardIssueRequest, IssuedGiftCard>(path, [
    'depositNumber',
    'pan',
    'pin',
    'cvv2',
    'expirationDate',
    'chargeAmount',
    'currency',
    'imageId',
    'title',
    'text',
    'color',
    'receiverMobile',
  ]);

const issueByDeposit = issueGiftCard('giftCard/issueNewCard/payByDeposit');
const issueByCard = issueGiftCard('giftCard/issueNewCard/payByCard');

export const issueNewVirtualGiftCard: Operation<GiftCardIssueRequest, IssuedGiftCard> = request =>
  (request.url === 'DEPOSIT' ? issueByDeposit : issueByCard)(request);
