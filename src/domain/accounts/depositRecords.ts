/*
 * Turns the bank's list of deposits into `DepositItem`s. Each raw entry is read twice, once for
 * its details and once by `toBalanceEntry` for number and balance, and both results are merged
 * into one flat item. The colour comes from the store, by the deposit's group.
 */
import type {OwnDeposit} from '../../server/services/deposits';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {code, currency, flag, listOf, number, record, text, withDefault} from '../../util/readers';
import {toBalanceEntry, type BalanceEntry} from './balances';
import type {DepositItem} from './DepositItem';

/** The fields of a deposit except its number and balance, which `toBalanceEntry` reads. */
interface Details extends Omit<OwnDeposit, 'deposit'> {
  deposit: Omit<OwnDeposit['deposit'], 'depositNumber' | 'balance'>;
}

/**
 * Defaults keep a deposit whose type or group is missing. Without the two flags it can be neither
 * source nor destination.
 */
const readDetails = record<Details>(
  {
    deposit: record<Details['deposit']>(
      {type: withDefault(text, '')},
      {withdrawalOption: text, status: code(), ibanNumber: text, nickname: text, blockedAmount: number},
    ),
    groupType: withDefault(text, ''),
    currency,
    canBeSource: withDefault(flag, false),
    canBeDestination: withDefault(flag, false),
  },
  {
    depositWithdrawalMethods: listOf(text),
    ownerType: text,
    branch: record<{name: string; code: string}>({name: text, code: text}, {}),
    hasCard: flag,
    title: text,
  },
);

/**
 * The colour is looked up once, while the item is built, so a later choice doesn't reach existing
 * items by itself.
 */
const toDepositItem = ({deposit, ...rest}: Details, balance: BalanceEntry): DepositItem => ({
  ...balance,
  withdrawalOptionstatus: deposit.withdrawalOption,
  depositWithdrawalMethods: rest.depositWithdrawalMethods,
  type: deposit.type,
  status: deposit.status,
  ownerType: rest.ownerType,
  groupType: rest.groupType,
  color: GlobalStore.get(KEYS.CUSTOM_DEPOSIT_COLORS)?.[rest.groupType],
  balanceCurrency: rest.currency,
  currency: rest.currency,
  ibanNumber: deposit.ibanNumber,
  nickname: deposit.nickname,
  blockedAmount: deposit.blockedAmount,
  branch: rest.branch,
  canBeSource: rest.canBeSource,
  canBeDestination: rest.canBeDestination,
  hasCard: rest.hasCard,
  title: rest.title,
});

/** Leaves out deposits without a number. */
export const readDepositItems = listOf((own): DepositItem | undefined => {
  const details = readDetails(own);
  // The details hold no number, so its absence shows only here: without a balance entry the
  // deposit is dropped.
  const balance = toBalanceEntry((own as Partial<OwnDeposit> | undefined)?.deposit);
  return details && balance && toDepositItem(details, balance);
});
