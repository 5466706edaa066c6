import type {OwnCard, SavedCard} from '../../server/services/cards';
import {SessionManager} from '../../server/SessionManager';
import {isRecord, text} from '../../util/readers';
import {isString} from '../../util/texts';
import {toCardExpiry} from './cardExpiry';
import type {CardItem} from './CardItem';
import {DepositUtils} from './DepositUtils';

/** An own card together with what is known of its deposit at this moment. */
const toOwnCardItem = ({card, customer}: OwnCard): CardItem => {
  const deposit = DepositUtils.getDepositObjectByDepositNumber(card.depositNumber);
  const expiry = toCardExpiry(card.expirationDate);
  const revivalExpiry = toCardExpiry(card.revivalExpireDate);
  return {
    id: card.pan,
    pan: card.pan,
    ownerName: `${text(customer.firstName) ?? ''} ${text(customer.lastName) ?? ''}`,
    nickname: text(card.nickname),
    cif: customer.cif,
    gender: SessionManager.getLoginParams()?.gender,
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
  ownerName: text(card.ownerName),
  nickname: text(card.nickName),
  expireYear: card.expireYear,
  expireMonth: card.expireMonth,
});

/** A card without a number takes no other with it. */
export const toOwnCardItems = (records: readonly OwnCard[]): CardItem[] =>
  records
    .filter(({card, customer}) => isRecord(card) && isRecord(customer) && isString(card.pan))
    .map(toOwnCardItem);

export const toSavedCardItems = (records: readonly SavedCard[]): CardItem[] =>
  records.filter(({pan}) => isString(pan)).map(toSavedCardItem);
