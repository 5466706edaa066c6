import type {OwnCard, SavedCard} from '../../server/services/cards';
import {SessionManager} from '../../server/SessionManager';
import {asSent, code, filled, number, record, text, withDefault} from '../../util/readers';
import {toCardExpiry} from './cardExpiry';
import type {CardItem} from './CardItem';
import {DepositUtils} from './DepositUtils';

const readOwnCard = record<OwnCard>(
  {
    card: record<OwnCard['card']>(
      {pan: filled},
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
  {id: filled, pan: filled},
  {ownerName: text, nickName: text, expireYear: text, expireMonth: text},
);

/** An own card together with what is known of its deposit at this moment. */
const toOwnCardItem = ({card, customer}: OwnCard): CardItem => {
  const deposit = DepositUtils.getDepositObjectByDepositNumber(card.depositNumber);
  const expiry = toCardExpiry(card.expirationDate);
  const revivalExpiry = toCardExpiry(card.revivalExpireDate);
  const login = SessionManager.getLoginParams();
  return {
    id: card.pan,
    pan: card.pan,
    ownerName: `${customer.firstName ?? ''} ${customer.lastName ?? ''}`,
    nickname: card.nickname,
    cif: customer.cif ?? login?.cif,
    gender: login?.gender,
    type: card.type,
    status: card.status,
    expireYear: expiry.year,
    expireMonth: expiry.month,
    depositNumber: card.depositNumber,
    balance: deposit?.balance ?? '',
    balanceCurrency: deposit?.balanceCurrency ?? '',
    depositCanBeSource: deposit?.canBeSource,
    depositCanBeDestination: deposit?.canBeDestination,
    epaymentStatus: card.EPaymentInformation?.EPaymentStatus,
    secondOtpStatus: card.EPaymentInformation?.secondOtpStatus,
    otpCardStatus: card.otpCardStatus,
    revivalExpireYear: revivalExpiry.year,
    revivalExpireMonth: revivalExpiry.month,
    revivalExpireDateCount: card.revivalExpireDateCount,
  };
};

const toSavedCardItem = (card: SavedCard): CardItem => ({
  id: card.id,
  pan: card.pan,
  ownerName: card.ownerName,
  nickname: card.nickName,
  expireYear: card.expireYear,
  expireMonth: card.expireMonth,
});

/** A card without a number takes no other with it, and what is wrong with a card takes nothing else of it. */
export const toOwnCardItems = (records: readonly unknown[]): CardItem[] =>
  records.flatMap(card => readOwnCard(card) ?? []).map(toOwnCardItem);

export const toSavedCardItems = (records: readonly unknown[]): CardItem[] =>
  records.flatMap(card => readSavedCard(card) ?? []).map(toSavedCardItem);
