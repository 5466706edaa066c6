import type {OwnDeposit} from '../../server/services/deposits';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import type {DepositItem} from './DepositItem';

export const toDepositItem = ({deposit, ...rest}: OwnDeposit): DepositItem => ({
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
  nickname: deposit.nickname,
  blockedAmount: deposit.blockedAmount,
  branch: rest.branch,
  canBeSource: rest.canBeSource,
  canBeDestination: rest.canBeDestination,
  hasCard: rest.hasCard,
  title: rest.title,
});
