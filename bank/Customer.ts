import type {LoginParams} from '../src/server/LoginParams';
import type {CardStatus, CardType, SavedCard} from '../src/server/services/cards';
import type {FavoriteLayoutItem} from '../src/server/services/favourites';
import type {KartablItem} from '../src/server/services/kartabl';
import type {DepositStatus} from '../src/server/services/deposits';
import type {Currency} from './money';
import {Refusal} from './Refusal';
import type {HashedSecret} from './secrets';
import type {Words} from './words';

/** A deposit as the customer has opened it. Its money is the ledger's business. */
export interface Deposit {
  number: string;
  iban: string;
  currency: Currency;
  type: string;
  groupType: string;
  title: Words;
  /** In the smallest unit of its currency. */
  openedWith: number;
  status: DepositStatus;
  branch: {code: string; name: Words};
  withdrawalMethods: string[];
  ownerType: string;
  canBeSource: boolean;
  canBeDestination: boolean;
  nickname?: string;
}

export interface Card {
  pan: string;
  depositNumber: string;
  type: CardType;
  status: CardStatus;
  /** The last day of the month that is printed on it. */
  expires: Date;
  cvv2: string;
  /** The second password: the one for paying without the card at hand. */
  pin: HashedSecret;
  nickname?: string;
  renewals?: {until: Date; count: number};
  /** Which of its passwords are one-time passwords. */
  oneTime?: {first?: boolean; second?: boolean};
}

/** A form that waits for the customer. */
export interface Task {
  id: string;
  title: Words;
  process: {title: Words; referenceNumber: string};
  creationDate: number;
}

/** An operation that needs the consent of several people. */
export interface Approval extends Omit<KartablItem, 'description'> {
  description: Words;
}

export interface Login {
  username: string;
  password: HashedSecret;
}

/** Whoever has no user name has not signed up for the mobile bank yet. */
export interface Customer extends Partial<Login> {
  /** By the name of the channel. */
  otherLogins?: Record<string, Login>;
  cif: string;
  nationalCode: string;
  gender: NonNullable<LoginParams['gender']>;
  /** With the country code. */
  mobileNumber: string;
  firstName: Words;
  lastName: Words;
  /** For payments from a deposit. */
  secondPassword?: HashedSecret;
  /** What a login needs beside the password. */
  secondFactors?: LoginParams['constraints'];
  /** None before the first login. */
  lastLogin?: number;
  /** The most that may leave one of the deposits in a day. */
  dailyLimit: number;
  deposits: Deposit[];
  cards: Card[];
  /** Other people's cards. */
  savedCards: SavedCard[];
  tasks?: Task[];
  approvals?: Approval[];
  /** What the customer has put first in the menu. */
  favouriteMenus?: FavoriteLayoutItem[];
}

export const depositOf = ({deposits}: Customer, number: string): Deposit => {
  const deposit = deposits.find(other => other.number === number);
  if (!deposit) throw new Refusal('InvalidAccountId');
  return deposit;
};

export const cardOf = ({cards}: Customer, pan: string): Card => {
  const card = cards.find(other => other.pan === pan);
  if (!card) throw new Refusal('InvalidCardNumber');
  return card;
};
