import type {Permission} from '../permissions/Permissions';
import {PermissionUtils} from '../permissions/PermissionUtils';
import type {GivenSource} from './PaymentOptions';

/** Leaves only cards, or only deposits, to pay from if the customer has no permission for the others. */
export const permittedSource = (byCard: Permission, byDeposit: Permission): GivenSource => {
  const mayUseCards = PermissionUtils.userHasPermissions([byCard]);
  if (mayUseCards === PermissionUtils.userHasPermissions([byDeposit])) return {};
  return {sourceType: mayUseCards ? 'CARD' : 'DEPOSIT'};
};
