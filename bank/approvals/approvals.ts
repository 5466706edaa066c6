import type {KartablUser} from '../../src/server/services/kartabl';
import type {Bank} from '../Bank';
import type {Customer} from '../Customer';
import {Refusal} from '../Refusal';
import type {Approval, Signer} from './Approval';
import {carryOut} from './carryOut';

type Role = KartablUser['role'];
type Act = 'approve' | 'execute' | 'cancel';

/** Which role may act, and in which states of the operation. */
const RULES: Record<Act, {role: Role; status: readonly Approval['status'][]}> = {
  approve: {role: 'APPROVER', status: ['WAITING_OR_CREATED']},
  execute: {role: 'EXECUTOR', status: ['APPROVED']},
  cancel: {role: 'CREATOR', status: ['WAITING_OR_CREATED', 'APPROVED']},
};

const hasActed = ({role, lastAction}: Signer): boolean =>
  lastAction !== 'NO_ACTION' && !(role === 'CREATOR' && lastAction === 'CREATE');

const signerFor = ({signers, status}: Approval, act: Act, customer: Customer): Signer | undefined =>
  RULES[act].status.includes(status)
    ? signers.find(
        signer => signer.role === RULES[act].role && signer.customer === customer && !hasActed(signer),
      )
    : undefined;

export const may = (approval: Approval, act: Act, customer: Customer): boolean =>
  signerFor(approval, act, customer) !== undefined;

export const isConcerned = ({signers}: Approval, customer: Customer): boolean =>
  signers.some(signer => signer.customer === customer);

const turnTo = (approval: Approval, status: Approval['status']): void => {
  approval.status = status;
  approval.changed = Date.now();
};

const carryOutNow = (approval: Approval, bank: Bank): void => {
  const {source} = approval;
  try {
    approval.reference = carryOut(approval, bank);
    turnTo(approval, 'SUCCESSFUL');
  } catch (refusal) {
    if (!(refusal instanceof Refusal)) throw refusal;
    approval.failure = {reason: refusal.key, details: {sourceDeposit: source, depositNumber: source}};
    turnTo(approval, 'UNSUCCESSFUL');
  }
};

const sign = (approval: Approval, act: Act, customer: Customer, signed: Partial<Signer>): void => {
  const signer = signerFor(approval, act, customer);
  if (!signer) throw new Refusal('kartabl_not_approvable_for_user_error');
  Object.assign(signer, {date: Date.now(), ...signed});
};

interface Decision {
  bank: Bank;
  approval: Approval;
  customer: Customer;
  note?: string;
}

/** The last approval carries the operation out, unless it has an executor, who does that. */
export const approve = ({bank, approval, customer, note}: Decision): void => {
  sign(approval, 'approve', customer, {lastAction: 'APPROVE', lastActionNote: note});
  const isOpen = ({role}: Signer) => role === 'APPROVER';
  if (approval.signers.filter(isOpen).some(signer => !hasActed(signer))) return;
  if (approval.signers.some(({role}) => role === 'EXECUTOR')) turnTo(approval, 'APPROVED');
  else carryOutNow(approval, bank);
};

export const deny = ({approval, customer, note}: Decision): void => {
  sign(approval, 'approve', customer, {lastAction: 'DENY', lastActionNote: note});
  turnTo(approval, 'DENIED');
};

export const execute = ({bank, approval, customer, note}: Decision): void => {
  sign(approval, 'execute', customer, {lastAction: 'EXECUTE', lastActionNote: note});
  carryOutNow(approval, bank);
};

export const cancel = ({approval, customer, note}: Decision): void => {
  sign(approval, 'cancel', customer, {lastAction: 'CANCEL', lastActionNote: note});
  turnTo(approval, 'CANCELLED');
};
