import {change, safeToRepeat, readByGet, readByPost} from '../operation';
import type {Amount, ServerDate} from '../values';
import type {KartablServiceName} from './kartablServices';
import type {ConstraintsValues, PreviewConstraints} from './secondFactors';

export type KartablStatus =
  | 'WAITING_OR_CREATED'
  | 'APPROVED'
  | 'DENIED'
  | 'EXECUTE_ORDERED'
  | 'IN_PROGRESS'
  | 'SUCCESSFUL'
  | 'UNSUCCESSFUL'
  | 'CANCELLED'
  | 'EXPIRED';

/** An operation that needs the consent of several people. */
export interface KartablItem {
  kartablId: number | string;
  serviceName?: KartablServiceName;
  status?: KartablStatus;
  description?: string;
  creationDate?: ServerDate;
  /** This user has opened it before. */
  userViewed: boolean;
  expirationDate?: ServerDate;
  lastStatusChangeDate?: ServerDate;
  sourceDeposit?: string;
  amount?: number;
  currency?: string;
  /** Only for an operation that was executed. */
  referenceId?: string;
  /** The error key of one that failed. */
  failureReason?: string;
  /** What this user may do. */
  approvable: boolean;
  executable: boolean;
  cancellable: boolean;
}

interface KartablFilter {
  offset?: number;
  length?: number;
  onlyActionable?: boolean;
  statuses?: KartablStatus[];
  description?: string;
  serviceNames?: KartablServiceName[];
  fromCreationDate?: string;
  toCreationDate?: Date;
  sourceDepositNumber?: string;
}

interface KartablPage {
  kartablList: KartablItem[];
  totalRecords: number;
}

export const getKartabls = readByPost<KartablFilter, KartablPage>('kartabl/list', filter => ({
  length: 10,
  ...filter,
}));

/** To learn how many there are that the user can act on. */
export const getActionableKartabl = readByPost<KartablFilter, KartablPage>('kartabl/list', filter => ({
  length: 1,
  onlyActionable: true,
  ...filter,
}));

export interface KartablUser {
  /** Other roles aren't shown. */
  role: 'CREATOR' | 'APPROVER' | 'EXECUTOR' | 'STAKE_HOLDER' | (string & {});
  name: string;
  lastAction: 'CREATE' | 'APPROVE' | 'DENY' | 'CANCEL' | 'EXECUTE' | 'NO_ACTION';
  lastActionDate?: ServerDate;
  lastActionNote?: string;
}

export interface KartablDetail {
  serviceName?: KartablServiceName;
  /** The JSON text of what `KartablServices` has under the name of the service. */
  serviceDetail: string;
  kartablUsers: KartablUser[];
  /** What the message of a failure names, for example `depositNumber`. */
  errorDetails?: Record<string, Amount>;
  amount?: Amount;
  currency?: string;
}

type KartablId = Pick<KartablItem, 'kartablId'>;

export const getKartablDetail = readByGet<KartablId, {kartablDetail: KartablDetail}>('kartabl/detail', [
  'kartablId',
]);

export const markItemAsRead = safeToRepeat<KartablId>('kartabl/markAsRead', ({kartablId}) => ({
  kartablReadRequests: [{kartablId}],
}));

interface KartablAmount {
  amount?: Amount;
  currency?: string;
}

/** Before approving and before denying. */
export const previewApproveKartabl = readByPost<KartablAmount, PreviewConstraints>(
  'kartabl/approve/preview',
  ['amount', 'currency'],
);

export const previewExecuteKartabl = readByPost<KartablAmount, PreviewConstraints>(
  'kartabl/execute/preview',
  ['amount', 'currency'],
);

interface KartablAction extends KartablId {
  note?: string;
  constraints?: ConstraintsValues;
}

const decide = (action: 'APPROVE' | 'DENY') =>
  change<KartablAction>('kartabl/approve/do', ({kartablId, note, constraints}) => ({
    kartablId,
    note,
    constraints,
    action,
  }));

export const approveKartabl = decide('APPROVE');
export const denyKartabl = decide('DENY');

export const executeKartabl = change<KartablAction>('kartabl/execute/do', [
  'kartablId',
  'note',
  'constraints',
]);

export const cancelKartabl = change<KartablAction>('kartabl/cancel', ['kartablId', 'note']);
