import type {DepositStatus, OwnDeposit} from '../../server/services/deposits';

/** One of the customer's deposits. The records belong to the cache: changing one changes it everywhere. */
export interface DepositItem {
  depositNumber: string;
  withdrawalOptionstatus?: string;
  /** For example "CHEQUE". */
  depositWithdrawalMethods?: string[];
  type: string;
  status?: DepositStatus;
  /** "MOSHTARAK" for a joint deposit. */
  ownerType?: string;
  /** The product group; its name is the text "depositGroupTypes.<groupType>", unless the bank has groups of its own. */
  groupType: string;
  /** "#" and six hexadecimal digits, when the bank gives the group a colour. */
  color?: string;
  total?: number;
  /** What can be withdrawn: the balance that screens show. */
  balance?: number;
  balanceCurrency: string;
  currency: string;
  ibanNumber?: string;
  nickname?: string;
  blockedAmount?: number;
  branch?: OwnDeposit['branch'];
  canBeSource: boolean;
  canBeDestination: boolean;
  hasCard?: boolean;
  title?: string;
}

declare module '../../store/topics' {
  interface TopicData {
    /** All of the customer's deposits after each load; empty after a failed one. */
    userDepositItems: DepositItem[];
  }
}
