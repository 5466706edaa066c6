/*
 * Sells gift cards to a customer and lets them look up and manage the ones they bought. Both
 * purchase routes share `issue`, which checks the order, takes the money from a card or a deposit,
 * and only then stores the new card in `customer.giftCards`. The report, the details and the two
 * routes that change a card read that same list, so a customer reaches only their own cards.
 * Renewing a code alters the stored card in place.
 */
import {randomInt} from 'node:crypto';
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {IssuedGiftCard} from '../../src/server/services/giftCards';
import type {GiftCardStatus, GiftCardToken} from '../../src/server/services/purchasedGiftCards';
import type {GiftCard} from '../Customer';
import {giftCardConfig, giftCardPictures, giftCardTexts, newCode, newGiftCard} from '../data/giftCards';
import {matches} from '../matches';
import {isBetween} from '../isBetween';
import {toAmount, toUnits} from '../money';
import {cardNumber} from '../numbers';
import {byCard, purchase} from '../purchases/purchases';
import {nothing, Refusal, route, wordOf, type Call} from '../route';
import {findOwnDeposit, namesOf} from '../transfers/parties';
import {join, spoken, words} from '../words';

const text = z.string();
/**
 * Eleven digits in all, beginning with 09. The report's search field is plain text instead, so an
 * unfinished number passes validation there.
 */
const mobile = z.string().regex(/^09\d{9}$/);
/** In milliseconds. */
const moment = z.int();

const wanted = {
  chargeAmount: z.union([text, z.number()]),
  currency: z.literal('IRR'),
  imageId: z.int(),
  title: text.optional(),
  text: text.optional(),
  color: z
    .string()
    .regex(/^[\da-f]{6}$/i)
    .optional(),
  receiverMobile: mobile,
};
/**
 * Strict, like the deposit variant below: a request that mixes the keys of both means of payment
 * is refused. That is why `issue` can tell them apart by the presence of `pan` alone.
 */
const wantedByCard = z.strictObject({...wanted, ...byCard});
const wantedFromDeposit = z.strictObject({...wanted, depositNumber: text});

const title = words('خرید کارت هدیه', 'Gift card');

/**
 * Turns the wished amount, a string or a number, into ledger units and holds it against the
 * configured limits. Both limits are inclusive: exactly the minimum or the maximum passes.
 */
const findUnits = ({chargeAmount}: {chargeAmount: string | number}): number => {
  const units = toUnits(chargeAmount, 'IRR');
  const {minChargeAmount, maxChargeAmount} = giftCardConfig;
  if (units < minChargeAmount.amount || units > maxChargeAmount.amount)
    throw new Refusal('amount_not_permitted_error');
  return units;
};

/**
 * The app sends back the text itself, not an id, so it has to equal an offered text in full. Any
 * language of that text will do, in any category.
 */
const isOffered = (wantedText: string): boolean =>
  giftCardTexts.some(({texts}) => texts.some(offered => Object.values(offered).includes(wantedText)));

const issue = async (
  call: Call<z.output<typeof wantedByCard> | z.output<typeof wantedFromDeposit>>,
): Promise<IssuedGiftCard> => {
  const {bank, fields, customer} = call;
  const {imageId, color, receiverMobile, title: note} = fields;
  const units = findUnits(fields);
  if (!giftCardPictures.some(picture => picture.imageId === imageId))
    throw new Refusal('invalid_parameter_value_error');
  if (fields.text && !isOffered(fields.text)) throw new Refusal('invalid_parameter_value_error');
  // The upper bound of `randomInt` is exclusive, so this gives 700000000 to 799999999: nine digits
  // each time, which keeps the length of the number constant.
  const pan = cardNumber(bank.codes.cardPrefix + String(randomInt(700_000_000, 800_000_000)));
  // The part of the order that both means of payment share. `purpose` is added only when a card
  // pays.
  const order = {
    service: 'GIFT_CARD',
    destination: pan,
    to: bank.ledger.own.outside.IRR,
    units,
    text: {title, description: join(receiverMobile)},
  };
  // Payment comes before the card is recorded: a refused purchase throws here and leaves the
  // customer's list untouched.
  if ('pan' in fields) await purchase(call, {...order, purpose: {type: 'GIFT_CARD', amount: units}}, fields);
  else {
    // A gift card paid from a deposit needs no further proof than the login.
    const source = fields.depositNumber;
    bank.payments.pay({...order, from: findOwnDeposit(call, source).account, source});
  }
  // `newGiftCard()` is spread first so that the values of this order win over its own.
  const card = {...newGiftCard(), pan, amount: units, imageId, color, receiverMobile};
  // Newest first, and the list may not exist before the first purchase. The report relies on this
  // order: its `length` cuts off the oldest cards.
  customer.giftCards = [{...card, text: fields.text, title: note}, ...(customer.giftCards ?? [])];
  return {
    holderName: namesOf(customer, call).fullName,
    pan,
    cvv2: card.cvv2,
    cardExpirationDate: card.expires.getTime(),
    token: card.code.token,
    tokenExpirationDate: card.code.expires,
    issueDate: card.issued,
  };
};

/**
 * Another customer's card number gets the same refusal as one that does not exist.
 */
const findGiftCard = (call: Call<{pan: string}>): GiftCard => {
  const {giftCards = []} = call.customer;
  const card = giftCards.find(({pan}) => pan === call.fields.pan);
  if (!card) throw new Refusal('invalid_card_error');
  return card;
};

/** The old activation code stops working. */
const renewCode = (card: GiftCard): GiftCardToken => {
  // Checked before the code is replaced, so a refusal leaves the old code in place.
  if (card.status === 'ACTIVATED') throw new Refusal('invalid_card_status_error');
  card.code = newCode();
  return {token: card.code.token, tokenExpireDate: card.code.expires};
};

const onlyPan = z.strictObject({pan: text});

/**
 * `giftCard/syncImages` answers with the difference only: if the bank has pictures 1, 2 and 3 and
 * the app reports 1 and 3, picture 2 is sent.
 */
export const giftCardRoutes = [
  route(
    'customer',
    'post',
    'giftCard/getConfig',
    nothing,
    (): AnswerOf<'getGiftCardConfig'> => giftCardConfig,
  ),
  route(
    'customer',
    'post',
    'giftCard/syncImages',
    z.strictObject({availableImageIds: z.array(z.int())}),
    ({fields}): AnswerOf<'syncGiftCardImages'> => ({
      newImageFiles: giftCardPictures.filter(
        ({imageId}) => !fields.availableImageIds.includes(Number(imageId)),
      ),
    }),
  ),
  route(
    'customer',
    'post',
    'giftCard/getCategoriesAndTexts',
    nothing,
    ({request}): AnswerOf<'getGiftCardCategoriesAndTexts'> => ({
      giftCardCategoryDetail: giftCardTexts.map(category => ({
        categoryTitle: spoken(category.title, request),
        giftCardCategoriesWithTexts: category.texts.map(offered => ({text: spoken(offered, request)})),
      })),
    }),
  ),
  route('customer', 'post', 'giftCard/issueNewCard/payByCard', wantedByCard, issue),
  route('customer', 'post', 'giftCard/issueNewCard/payByDeposit', wantedFromDeposit, issue),
  route(
    'customer',
    'post',
    'giftCard/purchasedCardsReport',
    z.strictObject({
      issueDateFrom: moment,
      issueDateTo: moment,
      pan: text.optional(),
      receiverMobile: text.optional(),
      giftCardStatus: wordOf<GiftCardStatus>().optional(),
      title: text.optional(),
      length: z.int().positive(),
    }),
    (call): AnswerOf<'getPurchasedGiftCardList'> => {
      const {issueDateFrom, issueDateTo, length, ...wishes} = call.fields;
      const {giftCards = []} = call.customer;
      // A card without a title counts as having an empty one. No wished title also becomes an
      // empty string, which every title contains, so untitled cards are found then but drop out as
      // soon as a title is searched for.
      const found = giftCards.filter(
        ({issued, pan, receiverMobile, status, title: note = ''}) =>
          isBetween(issued, issueDateFrom, issueDateTo) &&
          matches(pan, wishes.pan) &&
          matches(receiverMobile, wishes.receiverMobile) &&
          matches(status, wishes.giftCardStatus) &&
          note.includes(wishes.title ?? ''),
      );
      return {
        purchasedGiftCards: found.slice(0, length).map(card => ({
          pan: card.pan,
          title: card.title,
          amount: {amount: toAmount(card.amount, 'IRR'), currency: 'IRR'},
          receiverMobile: card.receiverMobile,
          issueDate: card.issued,
          giftCardStatus: card.status,
          imageId: card.imageId,
          token: card.code.token,
          tokenExpirationDate: card.code.expires,
        })),
      };
    },
  ),
  route(
    'customer',
    'post',
    'giftCard/getGiftCardDetails',
    onlyPan,
    (call): AnswerOf<'getGiftCardDetails'> => {
      // `color` is optional when buying, so a card issued without one answers with an empty
      // string.
      const {cvv2, expires, text: printed, color = '', issued} = findGiftCard(call);
      return {cvv2, expireDate: expires.getTime(), text: printed, color, issueDate: issued};
    },
  ),
  route('customer', 'post', 'giftCard/regenerateToken', onlyPan, call => renewCode(findGiftCard(call))),
  route(
    'customer',
    'post',
    'giftCard/updateMobileAndTokenInfo',
    z.strictObject({pan: text, mobileNumber: mobile}),
    (call): GiftCardToken => {
      const card = findGiftCard(call);
      // Must stay ahead of the new mobile number: for an activated card this throws, and the old
      // receiver is kept.
      const renewed = renewCode(card);
      card.receiverMobile = call.fields.mobileNumber;
      return renewed;
    },
  ),
];
