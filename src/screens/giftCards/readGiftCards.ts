/*
 * Builds the readers that turn the bank's raw gift card answers into typed values. Small readers
 * for sums, days and picture ids are combined into records and lists. Fields with a fallback stand
 * in the first map of a record, while the second map holds fields without one. Callers still have
 * to handle an unreadable answer, as loadPictures and renewCode do.
 */
import type {
  GiftCardConfig,
  GiftCardImage,
  GiftCardTextCategory,
  IssuedGiftCard,
} from '../../server/services/giftCards';
import type {
  GiftCardDetails,
  GiftCardToken,
  PurchasedGiftCard,
} from '../../server/services/purchasedGiftCards';
import type {MoneySum} from '../../server/values';
import {
  asSent,
  code,
  currency,
  listOf,
  moment,
  notZero,
  number,
  record,
  setting,
  text,
  withDefault,
} from '../../util/readers';

const sum = record<MoneySum>({amount: number, currency}, {});
/**
 * The order of wrapping matters: what notZero turns down gets the fallback from withDefault. The
 * dates in readPurchased and readDetails use moment without notZero.
 */
const day = withDefault(notZero(moment), '');
/**
 * Pictures and purchased cards share this reader because usePictures matches their ids with ===,
 * which needs equal types.
 */
const imageId = asSent<GiftCardImage['imageId']>(text);

/**
 * Permissions that the bank doesn't state count as false. The largest amount has no fallback,
 * unlike the smallest, which becomes 0.
 */
export const readConfig = record<GiftCardConfig>(
  {
    maxChargeAmount: sum,
    minChargeAmount: withDefault(sum, {amount: 0, currency: ''}),
    allowChargeLessThanMaxChargeAmount: withDefault(setting, false),
    allowChargeWithArbitraryAmount: withDefault(setting, false),
    allowedChargeAmounts: withDefault(listOf(number), []),
  },
  {},
);

/**
 * The list has no fallback of its own: loadPictures treats an unreadable list like an empty one
 * and throws.
 */
export const readPictures = listOf(
  record<GiftCardImage>({imageId, file: text, defaultColor: withDefault(text, '')}, {}),
);

export const readCategories = listOf(
  record<GiftCardTextCategory>(
    {
      categoryTitle: text,
      giftCardCategoriesWithTexts: withDefault(listOf(record<{text: string}>({text}, {})), []),
    },
    {},
  ),
);

export const readIssued = record<IssuedGiftCard>(
  {
    pan: text,
    holderName: withDefault(text, ''),
    cardExpirationDate: day,
    tokenExpirationDate: day,
    issueDate: day,
  },
  {cvv2: text, token: text},
);

export const readPurchased = listOf(
  record<PurchasedGiftCard>(
    {
      pan: text,
      imageId: withDefault(imageId, ''),
      receiverMobile: withDefault(text, ''),
      issueDate: withDefault(moment, ''),
    },
    {amount: sum, giftCardStatus: code(), title: text, token: text, tokenExpirationDate: moment},
  ),
);

export const readDetails = record<GiftCardDetails>(
  {
    expireDate: withDefault(moment, ''),
    color: withDefault(text, ''),
    issueDate: withDefault(moment, ''),
  },
  {cvv2: text, text},
);

/**
 * The code itself has no fallback, but its expiry has, since useCodeSharing accepts a code without
 * an expiry date.
 */
export const readToken = record<GiftCardToken>({token: text, tokenExpireDate: day}, {});
