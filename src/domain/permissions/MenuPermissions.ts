import {Permissions as P} from './Permissions';
import type {PermissionTable} from './PermissionTable';

/** What a customer must be allowed to do to see a menu entry, by the name of its screen or menu. */
export const MenuPermissions = {
  OtpLoginScreen: {},
  TopUpInputScreen: {
    publicPermissions: [P.TOPUP_MOBILE],
    privatePermissions: [P.TOPUP_MOBILE, P.TOPUP_MOBILE_BY_DEPOSIT],
  },
  BillPaymentScreen: {
    publicPermissions: [P.EPAYMENT_BATCH_BILL_PAYMENT],
    privatePermissions: [P.EPAYMENT_BATCH_BILL_PAYMENT, P.EPAYMENT_DEPOSIT_BATCH_BILL_PAYMENT],
  },
  TransferAmountScreen: {
    publicPermissions: [P.CARD_TO_CARD_TRANSFER, P.CARD_TO_IBAN_TRANSFER, P.CARD_TO_DEPOSIT_TRANSFER],
    privatePermissions: [
      P.CARD_TO_CARD_TRANSFER,
      P.CARD_TO_IBAN_TRANSFER,
      P.CARD_TO_DEPOSIT_TRANSFER,
      P.DEPOSIT_TO_DEPOSIT_TRANSFER,
      P.ACH_TRANSFER,
      P.RTGS_TRANSFER,
    ],
  },
  CardManagement: {privatePermissions: [P.GET_CARDS]},
  DepositManagement: {privatePermissions: [P.GET_DETAIL_ACCOUNT_LIST]},
  AccountInfoScreenDeposit: {privatePermissions: [P.GET_CARDS, P.GET_DETAIL_ACCOUNT_LIST]},
  AccountInfoScreenCard: {privatePermissions: [P.GET_CARDS, P.GET_DETAIL_ACCOUNT_LIST]},
  BpmsScreen: {
    checkType: 'and',
    privatePermissions: [
      P.GET_PROCESS_TASK_PARAMETERS,
      P.PERFORM_TASK,
      P.GET_USER_TASKS,
      P.START_PROCESS_INSTANCE,
      P.GET_PROCESS_START_TASK_PARAMETERS,
    ],
  },
  WidgetWebViewScreen: {checkType: 'and', privatePermissions: [P.GENERATE_SSO_TOKEN]},
  BankNoteScreen: {},
  LoanManagement: {privatePermissions: [P.GET_LOAN_LIST]},
  DepositRate: {},
  CalculateIban: {},
  KartablListScreen: {privatePermissions: [P.GET_KARTABLS]},
  ChequeManagementMenu: {
    privatePermissions: [
      P.GET_CHEQUE_BOOK_LIST,
      P.GET_LIST_OF_CHEQUE_IN_CHEQUE_BOOK,
      P.LOSE_CHEQUE,
      P.CHEQUE_BOOK_REQUEST,
      P.REGISTER_CHEQ_AMOUNT,
      P.GET_AVAILABLE_CHEQUE_BOOK_SHEETS,
      P.REMOVE_CHEQUE,
      P.GET_DEPOSIT_CHEQUE_LIST,
      P.CHEQ_REGISTER_SEARCH,
      P.ISSUE_CHEQUE,
      P.ACCEPT_OR_DENY_CHEQUE,
      P.TRANSFER_CHEQUE,
      P.INQUIRY_CHEQUE_RECEIVERS_NAME,
    ],
  },
  PaymentServicesScreen: {
    publicPermissions: [P.GET_PAYMENT_SERVICES],
    privatePermissions: [P.GET_PAYMENT_SERVICES],
  },
  BranchListScreen: {publicPermissions: [P.GET_BRANCH_LIST], privatePermissions: [P.GET_BRANCH_LIST]},
  MapScreen: {publicPermissions: [P.MAP_PERMISSION], privatePermissions: [P.MAP_PERMISSION]},
  CreditDossierManagement: {privatePermissions: [P.GET_CREDIT_DOSSIERS]},
  RequestCardlessCash: {privatePermissions: [P.CARDLESS_CASH_REPORT, P.REGISTER_CARDLESS_CASH]},
  ReceiptListScreen: {privatePermissions: [P.GET_RECEIPTS]},
  TransferReports: {},
  ContactListScreen: {privatePermissions: [P.GET_CONTACT]},
  DigitalSigningEnrollment: {},
  VirtualGiftCardScreen: {privatePermissions: [P.ISSUE_GIFT_CARD_BY_CARD, P.ISSUE_GIFT_CARD_BY_DEPOSIT]},
  PayChequeMainScreen: {privatePermissions: [P.ISSUE_CHEQUE, P.TRANSFER_CHEQUE, P.ACCEPT_OR_DENY_CHEQUE]},
  TransactionsSmsActivation: {
    privatePermissions: [P.CONTACT_PREMIUM_ACTIVATION, P.GET_CONTACT_PREMIUM_STATUS],
  },
} satisfies PermissionTable;
