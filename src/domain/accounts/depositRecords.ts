import type {OwnDeposit} from '../../server/services/deposits';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {isRecord, text} from '../../util/readers';
import {isString} from '../../util/texts';
import type {DepositItem} from './DepositItem';

const toDepositItem = ({deposit, ...rest}: OwnDeposit): DepositItem => ({
  depositNumber: deposit.depositNumber,
  withdrawalOptionstatus: deposit.withdrawalOption,
  depositWithdrawalMethods: rest.depositWithdrawalMethods,
  type: deposit.type,
  status: deposit.status,
  ownerType: rest.ownerType,
  groupType: rest.groupType,
  color: GlobalStore.get(KEYS.CUSTOM_DEPOSIT_COLORS)?.[rest.groupType],
  total: deposit.balance.total,
  balance: deposit.balance.withdrawable,
  balanceCurrency: rest.currency,
  currency: rest.currency,
  ibanNumber: deposit.ibanNumber,
  nickname: text(deposit.nickname),
  blockedAmount: deposit.blockedAmount,
  branch: rest.branch,
  canBeSource: rest.canBeSource,
  canBeDestination: rest.canBeDestination,
  hasCard: rest.hasCard,
  title: text(rest.title),
});

/** One that has no number or no balance takes no other with it. */
export const toDepositItems = (records: readonly OwnDeposit[]): DepositItem[] =>
  records
    .filter(({deposit}) => isRecord(deposit) && isString(deposit.depositNumber) && isRecord(deposit.balance))
    .map(toDepositItem);
