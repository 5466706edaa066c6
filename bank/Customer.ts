import type {LoginParams} from '../src/server/LoginParams';
import type {CardStatus, CardType, SavedCard} from '../src/server/services/cards';
import type {Contact} from '../src/server/services/contacts';
import type {FavoriteLayoutItem} from '../src/server/services/favourites';
import type {FavouriteTransfer} from '../src/server/services/favouriteTransfers';
import type {ChequeSheetStatus} from '../src/server/services/cheques';
import type {DepositStatus} from '../src/server/services/deposits';
import type {GiftCardStatus} from '../src/server/services/purchasedGiftCards';
import type {TransferredSheetStatus} from '../src/server/services/transferredCheques';
import type {LoanStatus, LoanType} from '../src/server/services/loans';
import type {ProcessingCode} from '../src/server/services/creditBills';
import type {CreditDossierStatus, DossierCycleLength} from '../src/server/services/creditDossiers';
import type {Constraint} from '../src/server/services/secondFactors';
import type {Currency} from './money';
import type {OtpToken} from './OtpToken';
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
  /** Whether those who pay in give a payment id; they don't when it is absent. */
  payIdStatus?: 'REQUIRED' | 'OPTIONAL';
  nickname?: string;
}

/** The part of a card that a payment checks. Of other banks' cards, the sandbox knows nothing more. */
export interface PlasticCard {
  pan: string;
  status: CardStatus;
  /** The last day of the month that is printed on it. */
  expires: Date;
  cvv2: string;
  /** The second password: the one for paying without the card at hand. */
  pin: HashedSecret;
}

export interface Card extends PlasticCard {
  depositNumber: string;
  type: CardType;
  nickname?: string;
  renewals?: {until: Date; count: number};
  /** Which of its passwords are one-time passwords. */
  oneTime?: {first?: boolean; second?: boolean};
}

export interface ChequeSheet {
  serialNumber: string;
  /** The cheque's number in the country's register, 16 digits. */
  sayadId: string;
  status: ChequeSheetStatus;
  /** When its status has changed last. */
  changed: number;
  /** What the customer has written on it, as far as the bank knows; in rials. */
  amount?: number;
  written?: number;
  description?: string;
}

export interface ChequeBook {
  depositNumber: string;
  serialNumber: string;
  issued: number;
  sheets: ChequeSheet[];
}

/** Somebody else's cheque that the customer has paid in. */
export interface TransferredCheque {
  depositNumber: string;
  serialNumber: string;
  /** The bank that pays it. */
  drawnOn: {code: string; name: Words};
  /** In rials. */
  amount: number;
  status: TransferredSheetStatus;
  /** The cheque's own date. */
  written: number;
  due?: number;
  paidIn: number;
  /** When its money came. */
  collected?: number;
}

/** Money that the bank has lent, paid back month by month. The amounts are in rials. */
export interface Loan {
  number: string;
  type: LoanType;
  status: LoanStatus;
  amount: number;
  begins: Date;
  instalments: {count: number; amount: number};
  paid: number;
  payable: boolean;
  hasDetail: boolean;
  automaticPaymentDepositNumber?: string;
}

/** Money that a credit card may spend. The amounts are in rials. */
export interface CreditDossier {
  number: string;
  status: CreditDossierStatus;
  pan: string;
  totalFund: number;
  opened: Date;
  expires: Date;
  cycleLength: DossierCycleLength;
  automaticPaymentDepositNumber?: string;
  /** What the card has paid for and what was paid back, the newest first. */
  transactions: CreditTransaction[];
}

export interface CreditTransaction {
  processingCode: ProcessingCode;
  date: number;
  /** Below zero when the debt shrinks. */
  units: number;
  fee: number;
  reference: string;
}

/** A card that the customer has bought for somebody else. */
export interface GiftCard {
  pan: string;
  cvv2: string;
  expires: Date;
  /** In rials. */
  amount: number;
  imageId: number;
  text?: string;
  /** The colour of the text, as six hexadecimal digits. */
  color?: string;
  /** The customer's own note. */
  title?: string;
  receiverMobile: string;
  issued: number;
  status: GiftCardStatus;
  /** The receiver activates the card with it. */
  code: {token: string; expires: number};
}

export interface Login {
  username: string;
  password: HashedSecret;
}

/** Somebody with an account, here or elsewhere. */
export interface Owner {
  firstName: Words;
  lastName: Words;
}

/** Whoever has no user name has not signed up for the mobile bank yet. */
export interface Customer extends Owner, Partial<Login> {
  /** By the name of the channel. */
  otherLogins?: Record<string, Login>;
  cif: string;
  nationalCode: string;
  gender: NonNullable<LoginParams['gender']>;
  /** With the country code. */
  mobileNumber: string;
  /** For payments from a deposit. */
  secondPassword?: HashedSecret;
  /** What this customer has to prove for a payment from a deposit; absent for the usual demands. */
  paymentFactors?: Constraint[];
  /** The amount in rials from which this customer signs payments; absent for the usual one. */
  signsFrom?: number;
  /** The device that makes this customer's one-time passwords. */
  token?: OtpToken;
  /** What a login needs beside the password. */
  secondFactors?: LoginParams['constraints'];
  /** Until then an SMS message tells of each transaction. */
  transactionSmsUntil?: number;
  /** None before the first login. */
  lastLogin?: number;
  /** The most that may go to others from each of the deposits in a day. */
  dailyLimit: number;
  deposits: Deposit[];
  cards: Card[];
  /** Other people's cards. */
  savedCards: SavedCard[];
  chequeBooks?: ChequeBook[];
  transferredCheques?: TransferredCheque[];
  loans?: Loan[];
  creditDossiers?: CreditDossier[];
  giftCards?: GiftCard[];
  /** What the customer has put first in the menu. */
  favouriteMenus?: FavoriteLayoutItem[];
  favouriteTransfers?: FavouriteTransfer[];
  /** What the dashboard shows. */
  favouriteDeposit?: string;
  favouriteLoan?: string;
  contacts?: Contact[];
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
