import type {Component, ReactNode} from 'react';
import type {ScreenProps} from '../core/BaseScreen';
import type {ScreenLoader} from '../platform/navigation';
import {Splash} from '../screens/splash/Splash';
import type {ScreenId, Screens} from '../store/screens';
import type * as LaterScreens from './laterScreens';

type Own<Id extends ScreenId> = Screens[Id] extends undefined ? object : Screens[Id];
type Takes<Props> = ((props: Props) => ReactNode) | (new (props: Props) => Component);

/** Each screen declared in `Screens` must be listed here, with a component that takes the declared properties. */
type Registry = {[Id in ScreenId]: () => Promise<Takes<Own<Id> & ScreenProps>>} & {
  [overlay in 'InAppNotification' | 'Modal' | 'Alert' as `kolva-mobileApp.${overlay}`]: ScreenLoader;
};

/** These screens are loaded as one bundle when the first of them is opened. */
const later =
  <Screen>(pick: (screens: typeof LaterScreens) => Screen) =>
  async (): Promise<Screen> =>
    pick(await import('./laterScreens'));

/**
 * Every screen and overlay of the app. The login page is loaded apart from the later screens, so that it opens sooner.
 */
export const registry: Registry = {
  'kolva-mobileApp.InAppNotification': async () =>
    (await import('../components/overlays/InAppNotification')).InAppNotification,
  'kolva-mobileApp.Modal': async () => (await import('../components/overlays/Modal')).Modal,
  'kolva-mobileApp.Alert': async () => (await import('../components/overlays/Alert')).Alert,
  'kolva-mobileApp.Splash': () => Promise.resolve(Splash),
  'kolva-mobileApp.LoginScreen': async () => (await import('../screens/login')).LoginScreen,
  'kolva-mobileApp.LoginModal': async () => (await import('../screens/login')).LoginModal,
  'kolva-mobileApp.Home': later(({HomeScreen}) => HomeScreen),
  'kolva-mobileApp.Dashboard': later(({DashboardScreen}) => DashboardScreen),
  'kolva-mobileApp.WidgetStoreScreen': later(({WidgetStoreScreen}) => WidgetStoreScreen),
  'kolva-mobileApp.WidgetWebViewScreen': later(({WidgetWebViewScreen}) => WidgetWebViewScreen),
  'kolva-mobileApp.DrawerScreen': later(({DrawerScreen}) => DrawerScreen),
  'kolva-mobileApp.SettingsAndConfigurations': later(
    ({SettingsAndConfigurations}) => SettingsAndConfigurations,
  ),
  'kolva-mobileApp.UpdateInfoScreen': later(({UpdateInfoScreen}) => UpdateInfoScreen),
  'kolva-mobileApp.TransactionsSmsActivation': later(
    ({TransactionsSmsActivation}) => TransactionsSmsActivation,
  ),
  'kolva-mobileApp.ChangeCalenderScreen': later(({ChangeCalenderScreen}) => ChangeCalenderScreen),
  'kolva-mobileApp.BankNoteScreen': later(({BankNoteScreen}) => BankNoteScreen),
  'kolva-mobileApp.AccountInfoScreen': later(({AccountInfoScreen}) => AccountInfoScreen),
  'kolva-mobileApp.SortDepositOrCards': later(({SortAccountsScreen}) => SortAccountsScreen),
  'kolva-mobileApp.SortDepositOrCardOrIban': later(({SortDestinationsScreen}) => SortDestinationsScreen),
  'kolva-mobileApp.DepositTransactionsScreen': later(
    ({DepositTransactionsScreen}) => DepositTransactionsScreen,
  ),
  'kolva-mobileApp.CardTransactionsScreen': later(({CardTransactionsScreen}) => CardTransactionsScreen),
  'kolva-mobileApp.FilterTransactionScreen': later(({FilterTransactionScreen}) => FilterTransactionScreen),
  'kolva-mobileApp.TransferAmountScreen': later(({TransferAmountScreen}) => TransferAmountScreen),
  'kolva-mobileApp.TransferDestinationScreen': later(
    ({TransferDestinationScreen}) => TransferDestinationScreen,
  ),
  'kolva-mobileApp.TransferSourceScreen': later(({TransferSourceScreen}) => TransferSourceScreen),
  'kolva-mobileApp.TransferReceiptScreen': later(({TransferReceiptScreen}) => TransferReceiptScreen),
  'kolva-mobileApp.BpmsScreen': later(({BpmsScreen}) => BpmsScreen),
  'kolva-mobileApp.InboxScreen': later(({InboxScreen}) => InboxScreen),
  'kolva-mobileApp.KartablListScreen': later(({KartablListScreen}) => KartablListScreen),
  'kolva-mobileApp.KartablListFilterScreen': later(({KartablListFilterScreen}) => KartablListFilterScreen),
  'kolva-mobileApp.KartablDetailScreen': later(({KartablDetailScreen}) => KartablDetailScreen),
  'kolva-mobileApp.BillPaymentScreen': later(({BillPaymentScreen}) => BillPaymentScreen),
  'kolva-mobileApp.FavoriteBillsScreen': later(({FavoriteBillsScreen}) => FavoriteBillsScreen),
  'kolva-mobileApp.ReceiptScreen': later(({BillReceiptScreen}) => BillReceiptScreen),
  'kolva-mobileApp.PaymentServicesScreen': later(({PaymentServicesScreen}) => PaymentServicesScreen),
  'kolva-mobileApp.ServiceGroup': later(({ServiceGroup}) => ServiceGroup),
  'kolva-mobileApp.PaymentPreview': later(({PaymentPreview}) => PaymentPreview),
  'kolva-mobileApp.PaymentServicesReceiptScreen': later(
    ({PaymentServicesReceiptScreen}) => PaymentServicesReceiptScreen,
  ),
  'kolva-mobileApp.TopUpInputScreen': later(({TopUpScreen}) => TopUpScreen),
  'kolva-mobileApp.ContactsListModal': later(({ContactsListModal}) => ContactsListModal),
  'kolva-mobileApp.TopUpReceiptScreen': later(({TopUpReceiptScreen}) => TopUpReceiptScreen),
  'kolva-mobileApp.LoanManagement': later(({LoanManagement}) => LoanManagement),
  'kolva-mobileApp.LoanDetailScreen': later(({LoanDetailScreen}) => LoanDetailScreen),
  'kolva-mobileApp.LoanListFilter': later(({LoanListFilter}) => LoanListFilter),
  'kolva-mobileApp.LoanPayScreen': later(({PayScreen}) => PayScreen),
  'kolva-mobileApp.LoanAutomaticPaymentDepositNumberScreen': later(
    ({AutomaticPaymentDepositNumberScreen}) => AutomaticPaymentDepositNumberScreen,
  ),
  'kolva-mobileApp.LoanReceiptScreen': later(({LoanReceiptScreen}) => LoanReceiptScreen),
  'kolva-mobileApp.CreditDossierManagement': later(({CreditDossierManagement}) => CreditDossierManagement),
  'kolva-mobileApp.CreditDossierListFilter': later(({CreditDossierListFilter}) => CreditDossierListFilter),
  'kolva-mobileApp.CreditDossierReceiptScreen': later(
    ({CreditDossierReceiptScreen}) => CreditDossierReceiptScreen,
  ),
  'kolva-mobileApp.BillListScreen': later(({BillListScreen}) => BillListScreen),
  'kolva-mobileApp.BillListFilter': later(({BillListFilter}) => BillListFilter),
  'kolva-mobileApp.BillTransactionScreen': later(({BillTransactionScreen}) => BillTransactionScreen),
  'kolva-mobileApp.TransactionListFilter': later(({TransactionListFilter}) => TransactionListFilter),
  'kolva-mobileApp.VirtualGiftCardScreen': later(({GiftCardsScreen}) => GiftCardsScreen),
  'kolva-mobileApp.GetImageAndTextScreen': later(({GetImageAndTextScreen}) => GetImageAndTextScreen),
  'kolva-mobileApp.GetAmountAndDetailsScreen': later(
    ({GetAmountAndDetailsScreen}) => GetAmountAndDetailsScreen,
  ),
  'kolva-mobileApp.GiftCardReceiptScreen': later(({GiftCardReceiptScreen}) => GiftCardReceiptScreen),
  'kolva-mobileApp.PurchasedGiftCardReceiptScreen': later(
    ({PurchasedGiftCardReceiptScreen}) => PurchasedGiftCardReceiptScreen,
  ),
  'kolva-mobileApp.IssuedGiftCardsScreen': later(({IssuedGiftCardsScreen}) => IssuedGiftCardsScreen),
  'kolva-mobileApp.CardListFilterScreen': later(({CardListFilterScreen}) => CardListFilterScreen),
  'kolva-mobileApp.CardDetailScreen': later(({CardDetailScreen}) => CardDetailScreen),
  'kolva-mobileApp.UpdateCardTokenAndMobileScreen': later(
    ({UpdateCardTokenAndMobileScreen}) => UpdateCardTokenAndMobileScreen,
  ),
  'kolva-mobileApp.DepositRate': later(({DepositRate}) => DepositRate),
  'kolva-mobileApp.ChequeManagementMenu': later(({ChequeManagementMenu}) => ChequeManagementMenu),
  'kolva-mobileApp.ChequeManagementScreen': later(({ChequeManagementScreen}) => ChequeManagementScreen),
  'kolva-mobileApp.ChequeBooks': later(({ChequeBooks}) => ChequeBooks),
  'kolva-mobileApp.BookSheets': later(({BookSheets}) => BookSheets),
  'kolva-mobileApp.FilterChequeSheetsScreen': later(({FilterChequeSheetsScreen}) => FilterChequeSheetsScreen),
  'kolva-mobileApp.RegisterNewBook': later(({RegisterNewBook}) => RegisterNewBook),
  'kolva-mobileApp.RegisterChequeSheetAmount': later(
    ({RegisterChequeSheetAmount}) => RegisterChequeSheetAmount,
  ),
  'kolva-mobileApp.TransferredSheetsToDeposit': later(
    ({TransferredSheetsToDeposit}) => TransferredSheetsToDeposit,
  ),
  'kolva-mobileApp.FilterTransferredSheetsScreen': later(
    ({FilterTransferredSheetsScreen}) => FilterTransferredSheetsScreen,
  ),
  'kolva-mobileApp.PayChequeMainScreen': later(({PayChequeMainScreen}) => PayChequeMainScreen),
  'kolva-mobileApp.PayChequeSayadIdCheckScreen': later(
    ({PayChequeSayadIdCheckScreen}) => PayChequeSayadIdCheckScreen,
  ),
  'kolva-mobileApp.PayChequeRegisterScreen': later(({PayChequeRegisterScreen}) => PayChequeRegisterScreen),
  'kolva-mobileApp.PayChequeTransferScreen': later(({PayChequeTransferScreen}) => PayChequeTransferScreen),
  'kolva-mobileApp.PayChequeCancelTransferScreen': later(
    ({PayChequeCancelTransferScreen}) => PayChequeCancelTransferScreen,
  ),
  'kolva-mobileApp.PayChequeApproveOrDenyScreen': later(
    ({PayChequeApproveOrDenyScreen}) => PayChequeApproveOrDenyScreen,
  ),
  'kolva-mobileApp.PayChequeViewStatusScreen': later(
    ({PayChequeViewStatusScreen}) => PayChequeViewStatusScreen,
  ),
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
  'kolva-mobileApp.TransferReports': later(({TransferReports}) => TransferReports),
  'kolva-mobileApp.ReportDetails': later(({ReportDetails}) => ReportDetails),
  'kolva-mobileApp.FilterReport': later(({FilterReport}) => FilterReport),
  'kolva-mobileApp.RtgsReportItemDetail': later(({RtgsItemDetail}) => RtgsItemDetail),
  'kolva-mobileApp.BIllAndThirdPartyPayments': later(
    ({BillAndThirdPartyPayments}) => BillAndThirdPartyPayments,
  ),
  'kolva-mobileApp.CardTransactions': later(({CardTransactions}) => CardTransactions),
  'kolva-mobileApp.CardTransactionItemDetail': later(
    ({CardTransactionItemDetail}) => CardTransactionItemDetail,
  ),
  'kolva-mobileApp.PaymentByInstitutionId': later(({PaymentByInstitutionId}) => PaymentByInstitutionId),
  'kolva-mobileApp.ReceiptListScreen': later(({ReceiptListScreen}) => ReceiptListScreen),
  'kolva-mobileApp.FilterScreen': later(({ReceiptFilterScreen}) => ReceiptFilterScreen),
  'kolva-mobileApp.DetailScreen': later(({ReceiptDetailScreen}) => ReceiptDetailScreen),
  'kolva-mobileApp.RequestCardlessCash': later(({RequestCardlessCash}) => RequestCardlessCash),
  'kolva-mobileApp.RequestFinalReceipt': later(({RequestFinalReceipt}) => RequestFinalReceipt),
  'kolva-mobileApp.ContactsList': later(({ContactsList}) => ContactsList),
  'kolva-mobileApp.CardlessCashReport': later(({CardlessCashReport}) => CardlessCashReport),
  'kolva-mobileApp.CardlessCashReportFilter': later(({CardlessCashReportFilter}) => CardlessCashReportFilter),
  'kolva-mobileApp.AchReportItemDetail': later(({AchItemDetail}) => AchItemDetail),
  'kolva-mobileApp.ContinuousDetail': later(({ContinuousDetail}) => ContinuousDetail),
  'kolva-mobileApp.ContinuousTransferDetailsFilterForm': later(
    ({ContinuousTransferDetailsFilterForm}) => ContinuousTransferDetailsFilterForm,
  ),
  'kolva-mobileApp.ContactListScreen': later(({ContactListScreen}) => ContactListScreen),
  'kolva-mobileApp.InfoScreen': later(({ContactInfoScreen}) => ContactInfoScreen),
  'kolva-mobileApp.AddContactScreen': later(({AddContactScreen}) => AddContactScreen),
  'kolva-mobileApp.BranchListScreen': later(({BranchListScreen}) => BranchListScreen),
  'kolva-mobileApp.BranchDetailsScreen': later(({BranchDetailsScreen}) => BranchDetailsScreen),
  'kolva-mobileApp.MapScreen': later(({MapScreen}) => MapScreen),
  'kolva-mobileApp.FilterBranchScreen': later(({FilterBranchScreen}) => FilterBranchScreen),
  'kolva-mobileApp.CalculateIban': later(({CalculateIban}) => CalculateIban),
  'kolva-mobileApp.ChangePassword': later(({ChangePassword}) => ChangePassword),
  'kolva-mobileApp.ChangeSecondPassword': later(({ChangeSecondPassword}) => ChangeSecondPassword),
  'kolva-mobileApp.ChangeUsername': later(({ChangeUsername}) => ChangeUsername),
  'kolva-mobileApp.FingerPrintEnable': later(({FingerPrintEnable}) => FingerPrintEnable),
  'kolva-mobileApp.DigitalSigningEnrollment': later(({DigitalSigningEnrollment}) => DigitalSigningEnrollment),
  'kolva-mobileApp.SuccessfulEnrollment': later(({SuccessfulEnrollment}) => SuccessfulEnrollment),
  'kolva-mobileApp.ChooseChannel': later(({ChooseChannel}) => ChooseChannel),
  'kolva-mobileApp.PersonalIdAndCardNumberForm': later(
    ({PersonalIdAndCardNumberForm}) => PersonalIdAndCardNumberForm,
  ),
  'kolva-mobileApp.AcceptTermsAndConditions': later(({AcceptTermsAndConditions}) => AcceptTermsAndConditions),
  'kolva-mobileApp.ValidateTicketForm': later(({ValidateTicketForm}) => ValidateTicketForm),
  'kolva-mobileApp.ValidateCardForm': later(({ValidateCardForm}) => ValidateCardForm),
  'kolva-mobileApp.SignUpAndPasswordForm': later(({SignUpAndPasswordForm}) => SignUpAndPasswordForm),
  'kolva-mobileApp.SignUpSuccess': later(({SignUpSuccess}) => SignUpSuccess),
};
