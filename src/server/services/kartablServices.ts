/*
 * Describes, for each kind of request awaiting consent, the fields inside the JSON text
 * `serviceDetail` of a `KartablDetail`. The service name of the request is the key that selects
 * the matching shape in `KartablServices`. Shapes that recur are declared once and combined with
 * the fields of each kind. There are only types here, so nothing checks the parsed text at run
 * time.
 */
import type {Amount, MoneySum, ServerDate} from '../values';
import type {ChequeReceiver} from './digitalCheques';

interface Reason {
  reason?: {title: string};
}

interface Described {
  additionalDocumentDesc?: string;
}

/**
 * Each destination has its own currency, so amounts may be added up only where the currencies
 * agree.
 */
interface BatchDestination {
  destination?: string;
  ownerName?: string;
  amount: Amount;
  currency: string;
  params?: {type: string; value: string}[];
}

/** One date of a standing transfer; its time is the parameter "TRANSACTION_DATE". */
interface TransferOccurrence {
  ownerName?: string;
  amount: Amount;
  currency: string;
  factorNumber?: string;
  factorId?: string;
  /**
   * To get the time, look for the entry whose `receiptParameterName` is "TRANSACTION_DATE" and
   * take its `value`, a string. The parameters of a batch destination are keyed by `type` instead.
   */
  params?: {receiptParameterName: string; value: string}[];
}

/**
 * Has no currency; the one of the whole request is in `KartablDetail`.
 */
interface AchTransaction {
  ibanNumber?: string;
  ownerName?: string;
  amount?: Amount;
  factorNumber?: string;
  description?: string;
}

interface ExchangeAuthorization {
  activeExchange?: {name: string};
  activeBroker?: {name: string};
  iban?: string;
  maxWithdrawalAmount?: Amount;
}

interface CorporateMember {
  memberId: number | string;
  memberTitle?: string;
  groupName?: string;
}

/**
 * `Partial` makes each part of the sum optional by itself, so an amount can't be assumed to come
 * with its currency.
 */
interface CorporateGroup {
  amountDto?: Partial<MoneySum>;
  group?: {groupName: string};
}

/** What a request of each kind carries out: the fields in its `serviceDetail`. Any of them may be missing. */
export interface KartablServices {
  NORMAL_TRANSFER: Described & {
    destinationDeposit?: string;
    destinations?: {ownerName?: string}[];
    sourceComment?: string;
    destinationComment?: string;
    payId?: string;
  };
  BATCH_TRANSFER: Described & {sourceDescription?: string; destinations?: BatchDestination[]};
  AUTO_TRANSFER: {
    balance?: Amount;
    destinationDepositNumber?: string;
    destinations?: TransferOccurrence[];
  };
  /**
   * One `transaction` here, a `transactions` array in the batch kind below: code for one finds
   * nothing under the name of the other.
   */
  ACH_NORMAL_TRANSFER: Reason & Described & {transaction?: AchTransaction; transferDescription?: string};
  ACH_BATCH_TRANSFER: Reason & Described & {transactions?: AchTransaction[]; transferDescription?: string};
  ACH_AUTO_TRANSFER: Reason &
    Described & {
      transaction?: AchTransaction;
      confirmExpireDate?: ServerDate;
      transferDescription?: string;
      /**
       * The transaction is given once and the periods hold only what differs: three periods mean
       * three issue dates and factor numbers for the same IBAN and amount.
       */
      periods?: {issueDate?: ServerDate; factorNumber?: string}[];
    };
  RTGS_TRANSFER: Reason &
    Described & {
      receiver?: {name?: string; family?: string};
      destinationIbanNumber?: string;
      description?: string;
      factorNumber?: string;
    };
  /**
   * The IBAN is spelt `destinationIBAN` here, `destinationIbanNumber` for RTGS and `ibanNumber` in
   * an ACH transaction, so each needs its own lookup.
   */
  INSTANT_INTERBANK_TRANSFER: Reason & {
    destinationIBAN?: string;
    destinationIbanOwnerName?: string;
    payId?: string;
    sourceDescription?: string;
  };
  INAUGURATE_DEPOSIT: {
    depositType?: string;
    withdrawableAmount?: Amount;
    currency?: string;
    withdrawableDeposit?: string;
    depositGroup?: string;
  };
  INSTITUTIONAL_TRANSFER: {
    institu?: {title: string};
    paymentId?: string;
    payerName?: string;
    description?: string;
  };
  PAY_LOAN: Described & {
    loanInfo?: {name: string};
    loanNumber?: string;
    applyAmount?: Amount;
    customDepositNumber?: string;
  };
  CREDIT_CARD_PAY_BILL: {
    dossierNumber?: string;
    payFullSettlement?: boolean;
    payFromAutomaticDeposit?: boolean;
  };
  EXCHANGE_AUTHORIZE: ExchangeAuthorization;
  EXCHANGE_AUTHORIZE_WITH_CONTRACT_CREATION: ExchangeAuthorization;
  DEPOSIT_BILL_PAYMENT: {billInfo?: {title: string}; billPaymentId?: {billId?: string; payId?: string}};
  DEPOSIT_BATCH_BILL_PAYMENT: {billPaymentIds?: {billId?: string}[]};
  /**
   * The id stands beside `member`, not inside it as in the member lists of a scheduled job.
   */
  RECHARGE_CORPORATE_MEMBER: Partial<Pick<CorporateMember, 'memberId'>> & {
    member?: Omit<CorporateMember, 'memberId'>;
  };
  RECHARGE_CORPORATE_GROUP: CorporateGroup & {groupId?: number | string};
  ADD_CORPORATE_GROUP_SCHEDULE_JOB: CorporateGroup & {
    scheduleId?: number | string;
    operationType?: 'RECHARGE_MEMBER' | 'DISCHARGE_MEMBER' | 'TOTAL_DISCHARGE_MEMBER';
    /**
     * Supplies titles for `memberIds`: with ids [2] and members 1 and 2, only the second is
     * concerned. Ids may be numbers or strings, so compare them in one form.
     */
    members?: CorporateMember[];
    /** The members concerned. */
    memberIds?: CorporateMember['memberId'][];
    dates?: ServerDate[];
  };
  ISSUE_SAYAD_CHEQUE: {
    description?: string;
    /**
     * `issueChequeRequest` sends the `sourceIban` of the cheque under this name.
     */
    destinationIban?: string;
    dueDate?: ServerDate;
    sayadId?: string;
    serialNumber?: string;
    seriesNumber?: string;
    receivers?: Partial<ChequeReceiver>[];
  };
}

/**
 * Derived from the keys above, so a new kind added there is at once a valid name for kartabl items
 * and filters.
 */
export type KartablServiceName = keyof KartablServices;
