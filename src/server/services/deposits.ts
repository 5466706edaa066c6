import {change, readByGet, readByPost} from '../operation';

export type DepositStatus =
  'CLOSE' | 'OPEN' | 'NEGATIVE_BLOCK' | 'POSITIVE_BLOCK' | 'BLOCK' | 'RESTING' | 'OLD' | 'OPENING';

export interface DepositBalance {
  withdrawable: number;
  total: number;
}

/** One of the customer's deposits. */
export interface OwnDeposit {
  deposit: {
    depositNumber: string;
    withdrawalOption?: string;
    type: string;
    status?: DepositStatus;
    balance: DepositBalance;
    ibanNumber?: string;
    nickname?: string;
    blockedAmount?: number;
  };
  /** For example "CHEQUE". */
  depositWithdrawalMethods?: string[];
  /** "MOSHTARAK" for a joint deposit. */
  ownerType?: string;
  /** The product group, for example "PASANDAZ"; a bank may have groups of its own. */
  groupType: string;
  currency: string;
  branch?: {name: string; code: string};
  canBeSource: boolean;
  canBeDestination: boolean;
  hasCard?: boolean;
  title?: string;
}

/** Loads all deposits, or only those that can be drawn on in one of the given ways. */
export const depositList = readByPost<{depositWithdrawalMethods?: string[]}, {depositList?: OwnDeposit[]}>(
  'deposit/list',
  filter => filter,
);

/** The fresh balances alone. */
export const depositListLight = readByGet<
  void,
  {
    depositList?: {deposit: Pick<OwnDeposit['deposit'], 'depositNumber' | 'balance'>}[];
  }
>('deposit/list/lite');

export const getDepositBalance = readByPost<{depositNumber: string}>('deposit/balance', ['depositNumber']);

export const saveDepositNickname = change<{depositNumber: string; value: string}>(
  'deposit/nickname',
  ({depositNumber, value}) => ({depositNumber, nickname: value}),
);

export const inaugurationDeposits = readByPost<void>('deposit/inaugurations', () => ({length: 100}));

/** What a kind of deposit yields. */
export interface DepositRate {
  depositTypeName: string;
  /** In percent. */
  rate: number;
  currency: string;
  depositType: number | string;
}

export const depositRates = readByPost<{offset: number}, {depositRates: DepositRate[]; totalRecords: number}>(
  'deposit/depositRates',
  ({offset}) => ({length: 30, offset}),
);
