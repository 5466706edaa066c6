/*
 * Describes how the bank's gift card answers are read into typed values, one reader for each kind
 * of answer. They are put together from small readers, with `listOf` around a record where the
 * bank sends a list. `sum` and `imageId` are used by several of them while the module loads, so
 * they must stay above the rest.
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
  filled,
  flag,
  listOf,
  moment,
  number,
  record,
  text,
  withDefault,
} from '../../util/readers';

const sum = record<MoneySum>({amount: number, currency: filled}, {});
const imageId = asSent<GiftCardImage['imageId']>(filled);

/**
 * If both flags and the list fall back to their defaults, `GiftCardPurchase` leaves only the
 * maximum amount to buy.
 */
export const readConfig = record<GiftCardConfig>(
  {
    maxChargeAmount: sum,
    minChargeAmount: sum,
    allowChargeLessThanMaxChargeAmount: withDefault(flag, false),
    allowChargeWithArbitraryAmount: withDefault(flag, false),
    allowedChargeAmounts: withDefault(listOf(number), []),
  },
  {},
);

export const readPictures = listOf(
  record<GiftCardImage>({imageId, file: filled, defaultColor: withDefault(text, '')}, {}),
);

/**
 * A category may end up with an empty list of texts; `TextList` leaves such a category out.
 */
export const readCategories = listOf(
  record<GiftCardTextCategory>(
    {
      categoryTitle: filled,
      giftCardCategoriesWithTexts: withDefault(listOf(record<{text: string}>({text: filled}, {})), []),
    },
    {},
  ),
);

/**
 * The code's expiry is called `tokenExpirationDate` here but `tokenExpireDate` in `readToken`, so
 * `buyGiftCard` renames it.
 */
export const readIssued = record<IssuedGiftCard>(
  {
    pan: filled,
    cvv2: filled,
    token: filled,
    holderName: withDefault(text, ''),
    cardExpirationDate: withDefault(moment, ''),
    tokenExpirationDate: withDefault(moment, ''),
    issueDate: withDefault(moment, ''),
  },
  {},
);

export const readPurchased = listOf(
  record<PurchasedGiftCard>(
    {
      pan: filled,
      amount: sum,
      imageId: withDefault(imageId, ''),
      receiverMobile: withDefault(text, ''),
      issueDate: withDefault(moment, ''),
      giftCardStatus: code(),
    },
    {title: text, token: filled, tokenExpirationDate: moment},
  ),
);

export const readDetails = record<GiftCardDetails>(
  {
    cvv2: filled,
    expireDate: withDefault(moment, ''),
    color: withDefault(text, ''),
    issueDate: withDefault(moment, ''),
  },
  {text},
);

export const readToken = record<GiftCardToken>({token: filled, tokenExpireDate: withDefault(moment, '')}, {});
