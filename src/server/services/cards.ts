import {joinExpiry} from '../../util/cards';
import {change, changeWithResult, readByGet, readByPost} from '../operation';
import type {ServerDate} from '../values';
import type {StatementEntry} from './statements';

export type CardType = 'DEBIT' | 'BONUS' | 'CREDIT' | 'LOAN';

export type CardStatus =
  | 'OK'
  | 'HOT'
  | 'WARM'
  | 'BLOCKED'
  | 'CAPTURED'
  | 'EXPIRED'
  | 'INACTIVE'
  | 'SETTLEMENT'
  | 'CLOSED'
  | 'DISABLE';

/** One of the customer's cards. */
export interface OwnCard {
  card: {
    pan: string;
    nickname?: string;
    /** The deposit that the card draws on. */
    depositNumber?: string;
    expirationDate?: ServerDate;
    type?: CardType;
    status?: CardStatus;
    EPaymentInformation?: {
      /** "ACTIVE" when the card may pay and transfer here. */
      EPaymentStatus?: string;
      /** "ACTIVE" when its second password is a one-time password. */
      secondOtpStatus?: string;
    };
    /** "ACTIVE" when its first password is a one-time password. */
    otpCardStatus?: string;
    revivalExpireDate?: ServerDate;
    revivalExpireDateCount?: number;
  };
  customer: {firstName?: string; lastName?: string; cif?: string};
}

/** What a card's owner knows; the bank's configuration says whether `cvv2` and the expiry are asked. */
export interface CardSecrets {
  pan: string;
  pin: string;
  cvv2?: string;
  /** The two digits of the year, then those of the month. */
  expirationDate?: string;
}

export const getAllCards = readByGet<void, {cards: OwnCard[]}>('card/list');

/** Somebody else's card that the customer has saved. */
export interface SavedCard {
  id: number | string;
  pan: string;
  ownerName?: string;
  nickName?: string;
  expireYear?: string;
  expireMonth?: string;
}

export const cardFavoriteList = readByPost<{pans: string[]}, SavedCard[]>('card/favorite/v2/list', ['pans'], {
  isAnswer: Array.isArray,
  ifEmpty: [],
});

/** Saves a card, or changes its name or expiry. */
export const saveCardFavorite = changeWithResult<Omit<SavedCard, 'id'>, {id: SavedCard['id']}>(
  'card/favorite/v2/save',
  ['pan', 'nickName', 'ownerName', 'expireYear', 'expireMonth'],
  {mayBeEmpty: true},
);

export const removeCardFavorite = change<Pick<SavedCard, 'id'>>('card/favorite/v2/remove', ({id}) => ({
  id: String(id),
}));

export const setCardNickname = change<{pan: string; nickname: string}>('card/nickname', ['pan', 'nickname']);

/** The statement of a card that is known by its secrets. */
export const getTransactionsListByCardInfo = readByPost<CardSecrets, {transactionList: StatementEntry[]}>(
  'card/transactionList',
  ['pan', 'pin', 'cvv2', 'expirationDate'],
);

type RevokedCard = Omit<CardSecrets, 'expirationDate'> & {expireYear?: string; expireMonth?: string};

/** Blocks a card for good. */
export const revokeCard = change<RevokedCard>(
  'card/revoke',
  ({pan, pin, cvv2, expireYear, expireMonth}) => ({
    pan,
    pin,
    cvv2,
    expirationDate: joinExpiry(expireYear, expireMonth),
  }),
  {isRepeatable: true, wrongProof: 'validation_error'},
);

/** Blocks one of the customer's own cards for good. */
export const revokeCardWithCif = change<{pan: string}>('card/easyRevoke', ['pan']);

type SecondPasswordChange = Omit<CardSecrets, 'expirationDate'> & {expireDate?: string; newPin: string};

export const changeCardSecondPassword = change<SecondPasswordChange>(
  'card/changeSecondPassword',
  ({pan, pin, cvv2, expireDate, newPin}) => ({pan, pin, cvv2, expirationDate: expireDate, newPin}),
  {isRepeatable: true},
);

export const getDepositBalanceOfCard = readByPost<{pan: string}>('card/depositBalance', ['pan']);
