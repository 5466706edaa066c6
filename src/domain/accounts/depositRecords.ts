import type {OwnDeposit} from '../../server/services/deposits';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {number, text} from '../../util/readers';
import {toBalanceEntry, type BalanceEntry} from './balances';
import type {DepositItem} from './DepositItem';

const toDepositItem = ({deposit, ...rest}: OwnDeposit, balance: BalanceEntry): DepositItem => ({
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
  nickname: text(deposit.nickname),
  blockedAmount: number(deposit.blockedAmount),
  branch: rest.branch,
  canBeSource: rest.canBeSource,
  canBeDestination: rest.canBeDestination,
  hasCard: rest.hasCard,
  title: text(rest.title),
});

/** One that has no number or no balance takes no other with it. */
export const toDepositItems = (records: readonly OwnDeposit[]): DepositItem[] =>
  records.flatMap(own => {
    const balance = toBalanceEntry(own.deposit);
    return balance ? [toDepositItem(own, balance)] : [];
  });
