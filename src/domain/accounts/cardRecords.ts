/*
 * Turns the bank's lists of own and saved cards into one common shape, `CardItem`. Each entry
 * first passes a reader that checks its fields, then a mapper that builds the item. Own cards take
 * some details from the login and look up their deposit when asked; saved cards carry only what
 * the bank stored with them.
 */
import type {OwnCard, SavedCard} from '../../server/services/cards';
import {SessionManager} from '../../server/SessionManager';
import {asSent, code, listOf, number, record, text, withDefault} from '../../util/readers';
import {toCardExpiry} from './cardExpiry';
import type {CardItem} from './CardItem';
import {DepositUtils} from './DepositUtils';

/**
 * The number is required, the rest of the card optional. Missing customer data becomes an empty
 * object, so the card isn't lost for it.
 */
const readOwnCard = record<OwnCard>(
  {
    card: record<OwnCard['card']>(
      {pan: text},
      {
        nickname: text,
        depositNumber: text,
        expirationDate: asSent(text),
        type: code(),
        status: code(),
        EPaymentInformation: record({}, {EPaymentStatus: text, secondOtpStatus: text}),
        otpCardStatus: text,
        revivalExpireDate: asSent(text),
        revivalExpireDateCount: number,
      },
    ),
    customer: withDefault(record<OwnCard['customer']>({}, {firstName: text, lastName: text, cif: text}), {}),
  },
  {},
);

const readSavedCard = record<SavedCard>(
  {id: text, pan: text},
  {ownerName: text, nickName: text, expireYear: text, expireMonth: text},
);

/** Balance, currency and so on are getters, because the card's deposit may be loaded later or change. */
const toOwnCardItem = ({card, customer}: OwnCard): CardItem => {
  // Searches at each call, so the result is undefined until the deposit is known.
  const findDeposit = () => DepositUtils.getDepositObjectByDepositNumber(card.depositNumber);
  const expiry = toCardExpiry(card.expirationDate);
  const revivalExpiry = toCardExpiry(card.revivalExpireDate);
  // The login supplies a `cif` that the bank left out; without one, `cardItemHasCif` would take
  // the card for a saved one.
  const login = SessionManager.getLoginParams();
  return {
    id: card.pan,
    pan: card.pan,
    ownerName: [customer.firstName, customer.lastName].filter(Boolean).join(' '),
    nickname: card.nickname,
    cif: customer.cif ?? login?.cif,
    gender: login?.gender,
    type: card.type,
    status: card.status,
    expireYear: expiry.year,
    expireMonth: expiry.month,
    depositNumber: card.depositNumber,
    // Copying the item with a spread would run the getters once and freeze their values.
    get balance() {
      return findDeposit()?.balance;
    },
    get balanceCurrency() {
      return findDeposit()?.balanceCurrency;
    },
    get depositCanBeSource() {
      return findDeposit()?.canBeSource;
    },
    get depositCanBeDestination() {
      return findDeposit()?.canBeDestination;
    },
    epaymentStatus: card.EPaymentInformation?.EPaymentStatus,
    secondOtpStatus: card.EPaymentInformation?.secondOtpStatus,
    otpCardStatus: card.otpCardStatus,
    revivalExpireYear: revivalExpiry.year,
    revivalExpireMonth: revivalExpiry.month,
    revivalExpireDateCount: card.revivalExpireDateCount,
  };
};

/**
 * Leaves `cif` unset, by which `cardItemHasCif` tells saved cards from own ones.
 */
const toSavedCardItem = (card: SavedCard): CardItem => ({
  id: card.id,
  pan: card.pan,
  ownerName: card.ownerName,
  nickname: card.nickName,
  expireYear: card.expireYear,
  expireMonth: card.expireMonth,
});

/** A card without a number is left out. */
export const readOwnCardItems = listOf(card => {
  const own = readOwnCard(card);
  return own && toOwnCardItem(own);
});

export const readSavedCardItems = listOf(card => {
  const saved = readSavedCard(card);
  return saved && toSavedCardItem(saved);
});
