import type {Component, ReactNode} from 'react';
import type {ScreenProps} from '../core/BaseScreen';
import type {ScreenLoader} from '../platform/navigation';
import {Splash} from '../screens/splash/Splash';
import type {ScreenId, Screens} from '../store/screens';

type Own<Id extends ScreenId> = Screens[Id] extends undefined ? object : Screens[Id];
type Takes<Props> = ((props: Props) => ReactNode) | (new (props: Props) => Component);

/** Each screen that has declared itself stands here, with a component that takes the properties it declared. */
type Registry = {[Id in ScreenId]: () => Promise<Takes<Own<Id> & ScreenProps>>} & {
  [overlay in 'InAppNotification' | 'Modal' | 'Alert' as `kolva-mobileApp.${overlay}`]: ScreenLoader;
};

/** Every screen and overlay of the app. But for the first, the code of each is loaded when it is opened. */
export const registry: Registry = {
  'kolva-mobileApp.InAppNotification': async () =>
    (await import('../components/overlays/InAppNotification')).InAppNotification,
  'kolva-mobileApp.Modal': async () => (await import('../components/overlays/Modal')).Modal,
  'kolva-mobileApp.Alert': async () => (await import('../components/overlays/Alert')).Alert,
  'kolva-mobileApp.Splash': () => Promise.resolve(Splash),
  'kolva-mobileApp.LoginScreen': async () => (await import('../screens/login')).LoginScreen,
  'kolva-mobileApp.LoginModal': async () => (await import('../screens/login')).LoginModal,
  'kolva-mobileApp.Home': async () => (await import('../screens/home/HomeScreen')).HomeScreen,
  'kolva-mobileApp.Dashboard': async () =>
    (await import('../screens/dashboard/DashboardScreen')).DashboardScreen,
  'kolva-mobileApp.WidgetStoreScreen': async () =>
    (await import('../screens/widgets/WidgetStoreScreen')).WidgetStoreScreen,
  'kolva-mobileApp.WidgetWebViewScreen': async () =>
    (await import('../screens/widgets/WidgetWebViewScreen')).WidgetWebViewScreen,
  'kolva-mobileApp.DrawerScreen': async () => (await import('../screens/drawer/DrawerScreen')).DrawerScreen,
  'kolva-mobileApp.SettingsAndConfigurations': async () =>
    (await import('../screens/settings/SettingsAndConfigurations')).SettingsAndConfigurations,
  'kolva-mobileApp.UpdateInfoScreen': async () =>
    (await import('../screens/settings/UpdateInfoScreen')).UpdateInfoScreen,
  'kolva-mobileApp.TransactionsSmsActivation': async () =>
    (await import('../screens/settings/transactionsSms/TransactionsSmsActivation')).TransactionsSmsActivation,
  'kolva-mobileApp.ChangeCalenderScreen': async () =>
    (await import('../screens/settings/calendar/ChangeCalenderScreen')).ChangeCalenderScreen,
  'kolva-mobileApp.BankNoteScreen': async () =>
    (await import('../screens/settings/BankNoteScreen')).BankNoteScreen,
  'kolva-mobileApp.AccountInfoScreen': async () =>
    (await import('../screens/accounts/AccountInfoScreen')).AccountInfoScreen,
  'kolva-mobileApp.SortDepositOrCards': async () =>
    (await import('../screens/accounts/sort/SortAccountsScreen')).SortAccountsScreen,
  'kolva-mobileApp.SortDepositOrCardOrIban': async () =>
    (await import('../screens/accounts/sort/SortDestinationsScreen')).SortDestinationsScreen,
  'kolva-mobileApp.DepositTransactionsScreen': async () =>
    (await import('../screens/statements/DepositTransactionsScreen')).DepositTransactionsScreen,
  'kolva-mobileApp.CardTransactionsScreen': async () =>
    (await import('../screens/statements/CardTransactionsScreen')).CardTransactionsScreen,
  'kolva-mobileApp.FilterTransactionScreen': async () =>
    (await import('../screens/statements/FilterTransactionScreen')).FilterTransactionScreen,
  'kolva-mobileApp.TransferAmountScreen': async () =>
    (await import('../screens/transfer/amount/TransferAmountScreen')).TransferAmountScreen,
  'kolva-mobileApp.TransferDestinationScreen': async () =>
    (await import('../screens/transfer/destination/TransferDestinationScreen')).TransferDestinationScreen,
  'kolva-mobileApp.TransferSourceScreen': async () =>
    (await import('../screens/transfer/source/TransferSourceScreen')).TransferSourceScreen,
  'kolva-mobileApp.TransferReceiptScreen': async () =>
    (await import('../screens/transfer/receipt/TransferReceiptScreen')).TransferReceiptScreen,
  'kolva-mobileApp.BpmsScreen': async () => (await import('../screens/bpms/BpmsScreen')).BpmsScreen,
  'kolva-mobileApp.InboxScreen': async () => (await import('../screens/bpms/InboxScreen')).InboxScreen,
  'kolva-mobileApp.KartablListScreen': async () =>
    (await import('../screens/kartable/KartablListScreen')).KartablListScreen,
  'kolva-mobileApp.KartablListFilterScreen': async () =>
    (await import('../screens/kartable/KartablListFilterScreen')).KartablListFilterScreen,
  'kolva-mobileApp.KartablDetailScreen': async () =>
    (await import('../screens/kartable/KartablDetailScreen')).KartablDetailScreen,
  'kolva-mobileApp.BillPaymentScreen': async () =>
    (await import('../screens/bills/bill/BillPaymentScreen')).BillPaymentScreen,
  'kolva-mobileApp.FavoriteBillsScreen': async () =>
    (await import('../screens/bills/bill/favorites/FavoriteBillsScreen')).FavoriteBillsScreen,
  'kolva-mobileApp.ReceiptScreen': async () =>
    (await import('../screens/bills/bill/receipt/ReceiptScreen')).ReceiptScreen,
  'kolva-mobileApp.PaymentServicesScreen': async () =>
    (await import('../screens/bills/paymentServices/PaymentServicesScreen')).PaymentServicesScreen,
  'kolva-mobileApp.ServiceGroup': async () =>
    (await import('../screens/bills/paymentServices/ServiceGroup')).ServiceGroup,
  'kolva-mobileApp.PaymentPreview': async () =>
    (await import('../screens/bills/paymentServices/PaymentPreview')).PaymentPreview,
  'kolva-mobileApp.PaymentServicesReceiptScreen': async () =>
    (await import('../screens/bills/paymentServices/ReceiptScreen')).ReceiptScreen,
  'kolva-mobileApp.TopUpInputScreen': async () =>
    (await import('../screens/bills/topUp/InputScreen')).InputScreen,
  'kolva-mobileApp.ContactsListModal': async () =>
    (await import('../screens/bills/topUp/ContactsListModal')).ContactsListModal,
  'kolva-mobileApp.TopUpReceiptScreen': async () =>
    (await import('../screens/bills/topUp/ReceiptScreen')).ReceiptScreen,
  'kolva-mobileApp.LoanManagement': async () =>
    (await import('../screens/loans/loan/LoanManagement')).LoanManagement,
  'kolva-mobileApp.LoanDetailScreen': async () =>
    (await import('../screens/loans/loan/LoanDetailScreen')).LoanDetailScreen,
  'kolva-mobileApp.LoanListFilter': async () =>
    (await import('../screens/loans/loan/LoanListFilter')).LoanListFilter,
  'kolva-mobileApp.LoanPayScreen': async () => (await import('../screens/loans/loan/PayScreen')).PayScreen,
  'kolva-mobileApp.LoanAutomaticPaymentDepositNumberScreen': async () =>
    (await import('../screens/loans/loan/AutomaticPaymentDepositNumberScreen'))
      .AutomaticPaymentDepositNumberScreen,
  'kolva-mobileApp.LoanReceiptScreen': async () =>
    (await import('../screens/loans/loan/ReceiptScreen')).ReceiptScreen,
  'kolva-mobileApp.CreditDossierManagement': async () =>
    (await import('../screens/loans/creditDossier/CreditDossierManagement')).CreditDossierManagement,
  'kolva-mobileApp.CreditDossierListFilter': async () =>
    (await import('../screens/loans/creditDossier/CreditDossierListFilter')).CreditDossierListFilter,
  'kolva-mobileApp.CreditDossierReceiptScreen': async () =>
    (await import('../screens/loans/creditDossier/CreditDossierReceiptScreen')).CreditDossierReceiptScreen,
  'kolva-mobileApp.BillListScreen': async () =>
    (await import('../screens/loans/creditDossier/BillListScreen')).BillListScreen,
  'kolva-mobileApp.BillListFilter': async () =>
    (await import('../screens/loans/creditDossier/BillListFilter')).BillListFilter,
  'kolva-mobileApp.BillTransactionScreen': async () =>
    (await import('../screens/loans/creditDossier/BillTransactionScreen')).BillTransactionScreen,
  'kolva-mobileApp.TransactionListFilter': async () =>
    (await import('../screens/loans/creditDossier/TransactionListFilter')).TransactionListFilter,
  'kolva-mobileApp.VirtualGiftCardScreen': async () =>
    (await import('../screens/giftCards/MainScreen')).MainScreen,
  'kolva-mobileApp.GetImageAndTextScreen': async () =>
    (await import('../screens/giftCards/GetImageAndTextScreen')).GetImageAndTextScreen,
  'kolva-mobileApp.GetAmountAndDetailsScreen': async () =>
    (await import('../screens/giftCards/GetAmountAndDetailsScreen')).GetAmountAndDetailsScreen,
  'kolva-mobileApp.GiftCardReceiptScreen': async () =>
    (await import('../screens/giftCards/ReceiptScreen')).ReceiptScreen,
  'kolva-mobileApp.PurchasedGiftCardReceiptScreen': async () =>
    (await import('../screens/giftCards/PurchasedGiftCardReceiptScreen')).PurchasedGiftCardReceiptScreen,
  'kolva-mobileApp.IssuedGiftCardsScreen': async () =>
    (await import('../screens/giftCards/IssuedGiftCardsScreen')).IssuedGiftCardsScreen,
  'kolva-mobileApp.CardListFilterScreen': async () =>
    (await import('../screens/giftCards/CardListFilterScreen')).CardListFilterScreen,
  'kolva-mobileApp.CardDetailScreen': async () =>
    (await import('../screens/giftCards/CardDetailScreen')).CardDetailScreen,
  'kolva-mobileApp.UpdateCardTokenAndMobileScreen': async () =>
    (await import('../screens/giftCards/UpdateCardTokenAndMobileScreen')).UpdateCardTokenAndMobileScreen,
  'kolva-mobileApp.DepositRate': async () => (await import('../screens/rates/DepositRate')).DepositRate,
  'kolva-mobileApp.ChequeManagementMenu': async () =>
    (await import('../screens/cheque/ChequeManagementMenu')).ChequeManagementMenu,
  'kolva-mobileApp.ChequeManagementScreen': async () =>
    (await import('../screens/cheque/ChequeManagementScreen')).ChequeManagementScreen,
  'kolva-mobileApp.ChequeBooks': async () => (await import('../screens/cheque/ChequeBooks')).ChequeBooks,
  'kolva-mobileApp.BookSheets': async () => (await import('../screens/cheque/BookSheets')).BookSheets,
  'kolva-mobileApp.FilterChequeSheetsScreen': async () =>
    (await import('../screens/cheque/FilterChequeSheetsScreen')).FilterChequeSheetsScreen,
  'kolva-mobileApp.RegisterNewBook': async () =>
    (await import('../screens/cheque/RegisterNewBook')).RegisterNewBook,
  'kolva-mobileApp.RegisterChequeSheetAmount': async () =>
    (await import('../screens/cheque/RegisterChequeSheetAmount')).RegisterChequeSheetAmount,
  'kolva-mobileApp.TransferredSheetsToDeposit': async () =>
    (await import('../screens/cheque/transferred/TransferredSheetsToDeposit')).TransferredSheetsToDeposit,
  'kolva-mobileApp.FilterTransferredSheetsScreen': async () =>
    (await import('../screens/cheque/transferred/FilterTransferredSheetsScreen'))
      .FilterTransferredSheetsScreen,
  'kolva-mobileApp.PayChequeMainScreen': async () =>
    (await import('../screens/cheque/digital/PayChequeMainScreen')).PayChequeMainScreen,
  'kolva-mobileApp.PayChequeSayadIdCheckScreen': async () =>
    (await import('../screens/cheque/digital/PayChequeSayadIdCheckScreen')).PayChequeSayadIdCheckScreen,
  'kolva-mobileApp.PayChequeRegisterScreen': async () =>
    (await import('../screens/cheque/digital/PayChequeRegisterScreen')).PayChequeRegisterScreen,
  'kolva-mobileApp.PayChequeTransferScreen': async () =>
    (await import('../screens/cheque/digital/PayChequeTransferScreen')).PayChequeTransferScreen,
  'kolva-mobileApp.PayChequeCancelTransferScreen': async () =>
    (await import('../screens/cheque/digital/PayChequeCancelTransferScreen')).PayChequeCancelTransferScreen,
  'kolva-mobileApp.PayChequeApproveOrDenyScreen': async () =>
    (await import('../screens/cheque/digital/PayChequeApproveOrDenyScreen')).PayChequeApproveOrDenyScreen,
  'kolva-mobileApp.PayChequeViewStatusScreen': async () =>
    (await import('../screens/cheque/digital/PayChequeViewStatusScreen')).PayChequeViewStatusScreen,
  'kolva-mobileApp.OtpLoginScreen': async () =>
    (await import('../screens/otp/OtpLoginScreen')).OtpLoginScreen,
  'kolva-mobileApp.OtpRepeatPasswordScreen': async () =>
    (await import('../screens/otp/OtpRepeatPasswordScreen')).OtpRepeatPasswordScreen,
  'kolva-mobileApp.ActivateBiometricScreen': async () =>
    (await import('../screens/otp/ActivateBiometricScreen')).ActivateBiometricScreen,
  'kolva-mobileApp.OtpMainScreen': async () => (await import('../screens/otp/OtpMainScreen')).OtpMainScreen,
  'kolva-mobileApp.OtpSettingsScreen': async () =>
    (await import('../screens/otp/OtpSettingsScreen')).OtpSettingsScreen,
  'kolva-mobileApp.OtpMigrationScreen': async () =>
    (await import('../screens/otp/OtpMigrationScreen')).OtpMigrationScreen,
  'kolva-mobileApp.OtpActivationMethodScreen': async () =>
    (await import('../screens/otp/activation/ActivationMethodScreen')).ActivationMethodScreen,
  'kolva-mobileApp.OtpQrScannerScreen': async () =>
    (await import('../screens/otp/activation/QrScannerScreen')).QrScannerScreen,
  'kolva-mobileApp.OtpQrTypeScreen': async () =>
    (await import('../screens/otp/activation/QrTypeScreen')).QrTypeScreen,
  'kolva-mobileApp.OtpChannelAuthenticationScreen': async () =>
    (await import('../screens/otp/activation/ChannelAuthenticationScreen')).ChannelAuthenticationScreen,
  'kolva-mobileApp.OtpTypeScreen': async () =>
    (await import('../screens/otp/activation/OtpTypeScreen')).OtpTypeScreen,
  'kolva-mobileApp.OtpActivationCardScreen': async () =>
    (await import('../screens/otp/activation/ActivationCardScreen')).ActivationCardScreen,
  'kolva-mobileApp.OtpVerificationCodeEntryScreen': async () =>
    (await import('../screens/otp/activation/VerificationCodeEntryScreen')).VerificationCodeEntryScreen,
  'kolva-mobileApp.TransferReports': async () =>
    (await import('../screens/reports/TransferReports')).TransferReports,
  'kolva-mobileApp.ReportDetails': async () =>
    (await import('../screens/reports/ReportDetails')).ReportDetails,
  'kolva-mobileApp.FilterReport': async () => (await import('../screens/reports/FilterReport')).FilterReport,
  'kolva-mobileApp.RtgsReportItemDetail': async () =>
    (await import('../screens/reports/rtgs/RtgsItemDetail')).RtgsItemDetail,
  'kolva-mobileApp.BIllAndThirdPartyPayments': async () =>
    (await import('../screens/reports/payments/BillAndThirdPartyPayments')).BillAndThirdPartyPayments,
  'kolva-mobileApp.CardTransactions': async () =>
    (await import('../screens/reports/cardTransactions/CardTransactionsScreen')).CardTransactions,
  'kolva-mobileApp.CardTransactionItemDetail': async () =>
    (await import('../screens/reports/cardTransactions/CardTransactionItemDetail')).CardTransactionItemDetail,
  'kolva-mobileApp.PaymentByInstitutionId': async () =>
    (await import('../screens/reports/institutions/PaymentByInstitutionId')).PaymentByInstitutionId,
  'kolva-mobileApp.ReceiptListScreen': async () =>
    (await import('../screens/receipts/ReceiptListScreen')).ReceiptListScreen,
  'kolva-mobileApp.FilterScreen': async () => (await import('../screens/receipts/FilterScreen')).FilterScreen,
  'kolva-mobileApp.DetailScreen': async () => (await import('../screens/receipts/DetailScreen')).DetailScreen,
  'kolva-mobileApp.RequestCardlessCash': async () =>
    (await import('../screens/cardlessCash/RequestCardlessCash')).RequestCardlessCash,
  'kolva-mobileApp.RequestFinalReceipt': async () =>
    (await import('../screens/cardlessCash/RequestFinalReceipt')).RequestFinalReceipt,
  'kolva-mobileApp.ContactsList': async () =>
    (await import('../screens/cardlessCash/ContactsList')).ContactsList,
  'kolva-mobileApp.CardlessCashReport': async () =>
    (await import('../screens/cardlessCash/CardlessCashReport')).CardlessCashReport,
  'kolva-mobileApp.CardlessCashReportFilter': async () =>
    (await import('../screens/cardlessCash/CardlessCashReportFilter')).CardlessCashReportFilter,
  'kolva-mobileApp.AchReportItemDetail': async () =>
    (await import('../screens/reports/ach/AchItemDetail')).AchItemDetail,
  'kolva-mobileApp.ContinuousDetail': async () =>
    (await import('../screens/reports/continuous/ContinuousDetail')).ContinuousDetail,
  'kolva-mobileApp.ContinuousTransferDetailsFilterForm': async () =>
    (await import('../screens/reports/continuous/ContinuousTransferDetailsFilterForm'))
      .ContinuousTransferDetailsFilterForm,
  'kolva-mobileApp.ContactListScreen': async () =>
    (await import('../screens/contacts/ContactListScreen')).ContactListScreen,
  'kolva-mobileApp.InfoScreen': async () => (await import('../screens/contacts/InfoScreen')).InfoScreen,
  'kolva-mobileApp.AddContactScreen': async () =>
    (await import('../screens/contacts/AddContactScreen')).AddContactScreen,
  'kolva-mobileApp.BranchListScreen': async () =>
    (await import('../screens/branches/BranchListScreen')).BranchListScreen,
  'kolva-mobileApp.BranchDetailsScreen': async () =>
    (await import('../screens/branches/BranchDetailsScreen')).BranchDetailsScreen,
  'kolva-mobileApp.MapScreen': async () => (await import('../screens/branches/MapScreen')).MapScreen,
  'kolva-mobileApp.FilterBranchScreen': async () =>
    (await import('../screens/branches/FilterBranchScreen')).FilterBranchScreen,
  'kolva-mobileApp.CalculateIban': async () => (await import('../screens/iban/CalculateIban')).CalculateIban,
  'kolva-mobileApp.ChangePassword': async () =>
    (await import('../screens/settings/credentials/ChangePassword')).ChangePassword,
  'kolva-mobileApp.ChangeSecondPassword': async () =>
    (await import('../screens/settings/credentials/ChangeSecondPassword')).ChangeSecondPassword,
  'kolva-mobileApp.ChangeUsername': async () =>
    (await import('../screens/settings/credentials/ChangeUsername')).ChangeUsername,
  'kolva-mobileApp.FingerPrintEnable': async () =>
    (await import('../screens/login/biometricSetting/FingerPrintEnable')).FingerPrintEnable,
  'kolva-mobileApp.DigitalSigningEnrollment': async () =>
    (await import('../screens/digitalSigning/DigitalSigningEnrollment')).DigitalSigningEnrollment,
  'kolva-mobileApp.SuccessfulEnrollment': async () =>
    (await import('../screens/digitalSigning/SuccessfulEnrollment')).SuccessfulEnrollment,
  'kolva-mobileApp.ChooseChannel': async () =>
    (await import('../screens/signUp/ChooseChannel')).ChooseChannel,
  'kolva-mobileApp.PersonalIdAndCardNumberForm': async () =>
    (await import('../screens/signUp/PersonalIdAndCardNumberForm')).PersonalIdAndCardNumberForm,
  'kolva-mobileApp.AcceptTermsAndConditions': async () =>
    (await import('../screens/signUp/AcceptTermsAndConditions')).AcceptTermsAndConditions,
  'kolva-mobileApp.ValidateTicketForm': async () =>
    (await import('../screens/signUp/ValidateTicketForm')).ValidateTicketForm,
  'kolva-mobileApp.ValidateCardForm': async () =>
    (await import('../screens/signUp/ValidateCardForm')).ValidateCardForm,
  'kolva-mobileApp.SignUpAndPasswordForm': async () =>
    (await import('../screens/signUp/SignUpAndPasswordForm')).SignUpAndPasswordForm,
  'kolva-mobileApp.SignUpSuccess': async () =>
    (await import('../screens/signUp/SignUpSuccess')).SignUpSuccess,
};
