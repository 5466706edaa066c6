import type {OwnCard, SavedCard} from '../../server/services/cards';
import {SessionManager} from '../../server/SessionManager';
import {toCardExpiry} from './cardExpiry';
import type {CardItem} from './CardItem';
import {DepositUtils} from './DepositUtils';

/** An own card together with what is known of its deposit at this moment. */
export const toOwnCardItem = ({card, customer}: OwnCard): CardItem => {
  const deposit = DepositUtils.getDepositObjectByDepositNumber(card.depositNumber);
  const expiry = toCardExpiry(card.expirationDate);
  const revivalExpiry = toCardExpiry(card.revivalExpireDate);
  return {
    id: card.pan,
    pan: card.pan,
    ownerName: `${customer.firstName ?? ''} ${customer.lastName ?? ''}`,
    nickname: card.nickname,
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

export const toSavedCardItem = (card: SavedCard): CardItem => ({
  id: card.id,
  pan: card.pan,
  ownerName: card.ownerName,
  nickname: card.nickName,
  expireYear: card.expireYear,
  expireMonth: card.expireMonth,
});
