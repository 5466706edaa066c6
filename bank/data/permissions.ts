import {Permissions} from '../../src/domain/permissions/Permissions';

type Permission = (typeof Permissions)[keyof typeof Permissions];

/** What everybody may do before login. */
export const publicPermissions: Permission[] = [
  'topupMobile',
  'ePayment.BatchBillPayment',
  'ePayment.ThirdPartyGetPaymentServices',
  'ePayment.FundTransfer',
  'ePayment.CardToDepositTransfer',
  'ePayment.CardToIbanTransfer',
  'ePayment.AccountStatement',
  'ePayment.CustomerInformation',
  'ePayment.payLoanByCard',
  'getBranchList',
  'requestOtp',
];

/** What a customer with every service may do: all that the app knows. The map is a matter of the configuration. */
export const customerPermissions = Object.values(Permissions).filter(
  permission => permission !== Permissions.MAP_PERMISSION,
);
