/*
 * Ties each button, field or report entry to the permissions it depends on. It is plain data
 * without logic: the names come from ComponentNames, the permissions from Permissions, and
 * PermissionTable gives the shape of an entry. Public and private permissions are listed apart,
 * and only the card transactions button has both.
 */
import {ComponentNames as C, type ComponentName} from './ComponentNames';
import {Permissions as P} from './Permissions';
import type {PermissionTable} from './PermissionTable';

/**
 * Keys are written through C because the table is indexed by the value of a name, which can differ
 * from its key. For an RTGS transfer, listOfPayment turns "rtgsReport" into "getTransferList", and
 * it is under the latter that GET_RTGS_REPORT stands here. Two names with the same value would
 * share one entry, so a new name needs a value of its own.
 */
export const ComponentPermissions: PermissionTable<ComponentName> = {
  [C.cardTransactionsButton]: {
    publicPermissions: [P.EPAYMENT_ACCOUNT_STATEMENT],
    privatePermissions: [P.EPAYMENT_ACCOUNT_STATEMENT, P.GET_BILL_STATEMENT],
  },
  [C.depositTransactionsButton]: {privatePermissions: [P.GET_BILL_STATEMENT]},
  [C.changePasswordButton]: {privatePermissions: [P.CHANGE_PASSWORD]},
  [C.changeSecondPasswordButton]: {privatePermissions: [P.CHANGE_SECOND_PASSWORD]},
  [C.loanListItemAutoPaymentButton]: {privatePermissions: [P.CHANGE_LOAN_AUTO_PAYMENT_DEPOSIT]},
  [C.loanDetailsButton]: {privatePermissions: [P.GET_LOAN_DETAILS]},
  [C.changeUsernameButton]: {privatePermissions: [P.CHANGE_USERNAME]},
  [C.cardNickname]: {privatePermissions: [P.SET_CARD_NICKNAME]},
  [C.depositNickname]: {privatePermissions: [P.SET_DEPOSIT_NICKNAME]},
  [C.cardSecondPassword]: {privatePermissions: [P.CHANGE_CARD_SECOND_PASSWORD]},
  [C.creditDossierPayButton]: {privatePermissions: [P.PAY_BILL]},
  [C.creditDossierBillButton]: {privatePermissions: [P.GET_CREDIT_BILLS]},
  [C.creditDossierBillTransactionButton]: {privatePermissions: [P.GET_CREDIT_BILL_TRANSACTIONS]},
  [C.rtgsReport]: {privatePermissions: [P.GET_RTGS_REPORT]},
  [C.achReport]: {privatePermissions: [P.GET_ACH_REPORT]},
  [C.continuousReport]: {privatePermissions: [P.GET_CONTINUOUS_REPORT]},
  [C.continuousDestinationReport]: {privatePermissions: [P.GET_CONTINUOUS_DESTINATION_REPORT]},
  [C.institutionStatement]: {privatePermissions: [P.GET_INSTITUTION_STATEMENT]},
  [C.getCardPayments]: {privatePermissions: [P.GET_CARD_PAYMENTS]},
  [C.getPayments]: {privatePermissions: [P.GET_CARD_PAYMENTS]},
  [C.digitalReceipt]: {privatePermissions: [P.GET_RECEIPTS]},
  [C.newChequeRequest]: {privatePermissions: [P.CHEQUE_BOOK_REQUEST]},
  [C.saveAndDeleteContact]: {privatePermissions: [P.SAVE_AND_DELETE_CANTACT]},
  [C.issueCheque]: {privatePermissions: [P.ISSUE_CHEQUE]},
  [C.acceptOrRejectCheque]: {privatePermissions: [P.ACCEPT_OR_DENY_CHEQUE]},
  [C.transferCheque]: {privatePermissions: [P.TRANSFER_CHEQUE]},
  [C.smsActivation]: {privatePermissions: [P.CONTACT_PREMIUM_ACTIVATION, P.GET_CONTACT_PREMIUM_STATUS]},
};
