import type {KartablDetail, KartablItem, KartablUser} from '../../src/server/services/kartabl';
import type {KartablServices} from '../../src/server/services/kartablServices';
import type {Customer, Owner} from '../Customer';
import type {Ledger} from '../ledger';
import type {Words} from '../words';

export type Service = keyof KartablServices;

/** What the customers read of an operation, each in their own language. */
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
  /** The bank's own account that stands for it, when it is no deposit here. */
  through?: keyof Ledger['own'];
  units: number;
  receiver?: Owner;
  payId?: string;
  /** The day of a payment that isn't made at once. */
  due?: number;
  /** The bank has tried to pay what was due. */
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
  /** What it moves: nothing when it only allows something. */
  readonly shares: readonly Share[];
  /** Of something that moves no money yet. */
  readonly amount?: number;
  readonly signers: Signer[];
  readonly created: number;
  readonly expires: number;
  changed: number;
  status: KartablItem['status'];
  /** Of the payment. */
  reference?: string;
  /** Why it failed. */
  failure?: {reason: string; details?: KartablDetail['errorDetails']};
  /** Customers who have opened it, by their numbers. */
  readonly seenBy: Set<string>;
}

export const amountOf = ({amount, shares}: Approval): number =>
  amount ?? shares.reduce((sum, {units}) => sum + units, 0);
