/*
 * Decides what can be done with a card from whose it is, which bank issued it, whether it is in
 * use and what the permissions allow. cardActionsFor gives the names of the actions, and
 * needsCardInfo tells separately whether a statement requires the card's details.
 */
import {ComponentNames} from '../../domain/permissions/ComponentNames';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import type {CardItem} from '../../domain/accounts/CardItem';
import {isCardInUse} from '../../domain/accounts/cardOrder';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {Navigation} from '../../platform/navigation';

export const CARD_PAYMENTS = 'kolva-mobileApp.CardTransactions';

/**
 * Both are called without PermissionUtils in front, so they must work without "this".
 */
const {componentCanBeDisplayed: mayUse, userHasPermissions} = PermissionUtils;
/**
 * A function, not a constant, so that permissions set after this module was loaded count.
 */
const mayReadByCard = () => userHasPermissions([Permissions.EPAYMENT_ACCOUNT_STATEMENT]);
const mayReadByDeposit = () => userHasPermissions([Permissions.GET_BILL_STATEMENT]);

/**
 * Whether the bank asks for the card's details (such as CVV2) first. A statement read through the customer's own
 * deposit doesn't need them.
 */
export const needsCardInfo = (card: CardItem): boolean =>
  !CardUtils.cardItemHasCif(card) || (mayReadByCard() && !mayReadByDeposit());

/**
 * An own card can be read by card or by deposit; any other needs the permission to read by card.
 */
const canShowStatement = (card: CardItem): boolean =>
  mayUse(ComponentNames.cardTransactionsButton) &&
  card.type !== 'BONUS' &&
  (CardUtils.cardItemHasCif(card) || mayReadByCard());

/** What the customer may do with a card, in the order in which it is offered. */
export const cardActionsFor = (card: CardItem) => {
  const isOwn = CardUtils.cardItemHasCif(card);
  const isLocal = CardUtils.isLocalCard(card.pan);
  const isInUse = isCardInUse(card);
  // The order of these keys is the order of the offers, and their names make up CardAction. A new
  // action needs its condition here, at its place.
  const offers = {
    transactions: isLocal && canShowStatement(card),
    copyIban: isOwn && isLocal && Boolean(CardUtils.getIbanNumber(card)),
    nickname: !isOwn || mayUse(ComponentNames.cardNickname),
    remove: !isOwn,
    revoke: isLocal && isInUse,
    secondPassword: isOwn && isLocal && isInUse && mayUse(ComponentNames.cardSecondPassword),
    payments:
      isOwn &&
      isLocal &&
      isInUse &&
      mayUse(ComponentNames.getCardPayments) &&
      Navigation.isRegistered(CARD_PAYMENTS),
    share: true,
  };
  return (Object.keys(offers) as (keyof typeof offers)[]).filter(action => offers[action]);
};

export type CardAction = ReturnType<typeof cardActionsFor>[number];
