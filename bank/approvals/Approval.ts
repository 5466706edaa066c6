import type {KartablDetail, KartablItem, KartablUser} from '../../src/server/services/kartabl';
import type {KartablServices} from '../../src/server/services/kartablServices';
import type {Customer, Owner} from '../Customer';
import type {Ledger} from '../ledger';
import type {Words} from '../words';

export type Service = keyof KartablServices;

/** Describes an operation to a customer; `tell` picks their language. */
export type Telling<Name extends Service = Service> = (
  tell: (text: Words) => string,
) => KartablServices[Name];

/** Somebody whom an operation concerns. Only customers can act on it here. */
export interface Signer extends Pick<KartablUser, 'role' | 'lastAction' | 'lastActionNote'> {
  name: Words;
  customer?: Customer;
  date?: number;
}

/** A part of the money that an operation moves, in the smallest unit. */
export interface Share {
  /** A deposit, an IBAN, a bill … */
  destination: string;
  /** The bank's own account that gets the money when the destination isn't a deposit of this bank. */
  through?: keyof Ledger['own'];
  units: number;
  receiver?: Owner;
  payId?: string;
  /** The day of a payment that isn't made at once. */
  due?: number;
  /** Whether the payment was tried on its day, with or without success. */
  isSettled?: boolean;
}

/** An operation that needs the consent of several people. */
export interface Approval {
  readonly id: number;
  readonly service: Service;
  readonly detail: Telling;
  readonly description: Words;
  /** The deposit that it draws on. */
  readonly source: string;
  /** The payments that it makes; empty when it only permits something. */
  readonly shares: readonly Share[];
  /** The amount of an operation that makes no payment, such as issuing a cheque. */
  readonly amount?: number;
  readonly signers: Signer[];
  readonly created: number;
  readonly expires: number;
  changed: number;
  status: KartablItem['status'];
  /** The number under which the customer finds it once it is carried out. */
  reference?: string;
  /** Why it failed. */
  failure?: {reason: string; details?: KartablDetail['errorDetails']};
  /** The numbers (`cif`) of the customers who have opened it. */
  readonly seenBy: Set<string>;
}

export const amountOf = ({amount, shares}: Approval): number =>
  amount ?? shares.reduce((sum, {units}) => sum + units, 0);
