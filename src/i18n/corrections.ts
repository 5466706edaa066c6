import type {Locale} from '../store/GlobalStore';
import type {TextKey} from './keys';

/**
 * What the customer reads in place of a text of the tables. The tables keep the agreed wording, letter for letter;
 * here its misspellings are mended, pieces that would not join into a sentence, a name that two fields of one form would
 * share, and one that doesn't say what is signed.
 */
export const corrections: Record<Locale, Partial<Record<TextKey, string>>> = {
  en_us: {
    'accountInfoScreen.sortDeposits': 'Deposits custom sort',
    'accountInfoScreen.sortIBans': 'IBANs custom sort',
    'accountInfoScreen.sortUnsavedChangeMessage': 'You have unsaved changes, do you want to save changes?',
    'billPaymentScreen.accessToCamera': 'Please authorize application to access camera for scanning barcode',
    'billPaymentScreen.billReceiptPrefix': 'Payment receipt ',
    'billPaymentScreen.failBillPrefix': 'Transaction failed ',
    'cardStatusTypes.HOT': 'Deactivated',
    'cheque.noTransferredCheques': 'There are no banked in cheques',
    'cheque.removeChequeSuccess': 'Cheque description removed',
    'cheque.transferredSheetStatus.SEND_TO_CLER': 'Sent to clearing',
    'contact.familyName': 'Family name',
    'creditDossier.DossierCycleLength.BETWEEN_1_79_DAYS': 'Between 1 and 79 days',
    'creditDossier.DossierCycleLength.TOW_WEEKLY': 'Two weekly',
    'creditDossier.feeType.PAY_LATEN': 'Pay late',
    'creditDossier.feeType.SUSPEND_PAY_LATEN': 'Suspend pay late',
    'creditDossier.feeType.UN_BLOCK': 'Unblock',
    'creditDossier.feeType.UN_REVOKE': 'Unrevoke',
    'creditDossier.payedAmount': 'Paid amount',
    'creditDossier.paymentSuccess': 'Payment credit dossier has been done successfully',
    'creditDossier.referenceNumber': 'Reference number',
    'creditDossier.traceNumber': 'Trace number',
    'dashboard.exceptions.deposit_number_error': 'Service is not available to this deposit!',
    'depositRate.emptyMessage': 'No item found',
    'digitalSigning.errors.general':
      'There are some errors on performing your request. Please contact support',
    'digitalSigning.errors.generateRawDataServiceError': 'Your request can not be executed at this time',
    'digitalSigning.formHelp3': 'Your enrollment in {0} bank was already done before.',
    'drawer.firstLoginMessage': 'Welcome! You are logged in for the first time',
    'exceptions.biometrics.faceID.FingerprintScannerNotSupported':
      'The FaceID sensor is not available on this device',
    'exceptions.biometrics.fingerprint.FingerprintScannerNotSupported':
      'The fingerprint sensor is not available on this device',
    'exceptions.invalid_cheque_user_shahab_code_error': 'User shahab code is invalid',
    'exceptions.login.invalid_cheque_number_error': 'Cheque serial number is invalid',
    'exceptions.login.invalid_cheque_status_error': 'Cheque is not blockable',
    'exceptions.payCheque.customer_has_returned_cheque_error': 'Customer has returned cheque',
    'exceptions.payCheque.money_laundering_suspicious_error': 'Process is suspicious to money laundering',
    'exceptions.signup.user_channel_already_exist_error':
      'User with this username and password already exists',
    'favorite.maximumOverheadError': 'Maximum four items can be added to the favorites',
    'general.advanceSearch': 'Advanced Search',
    'general.sendTicketAgainSuccess': 'Ticket has been sent again',
    'giftCard.purchasedCardStatus.ACTIVATION_IN_PROGRESS': 'Being activated',
    'giftCard.selectedAmountRangeInvalid':
      'Amount range must be less than %MAX_AMOUNT% %CURRENCY% and greater than %MIN_AMOUNT% %CURRENCY%',
    'kartabl.serviceNames.ADD_CORPORATE_GROUP_SCHEDULE_JOB': 'Scheduled group charge',
    'kartabl.status.APPROVED': 'Waiting for execution',
    'loan.loanStatus.UNPAID': 'Unpaid',
    'login.agreementInfo': 'After you read the agreement, a ticket for',
    'login.hasBeenRegisteredBeforeNote':
      'You have signed up in %BANK_NAME% %CHANNEL_NAME% before, if you forget your password please click on %ACTION%',
    'login.mustRegisterFirstNote':
      'You did not register in %CHANNEL_NAME% %BANK_NAME%, please click on %ACTION%',
    'login.resetPasswordSuccess': 'Your password has been created',
    'login.willBeSent': 'will be sent',
    'messages.areYouSure': 'Are you sure?',
    'messages.cameraAccess': 'Please authorize application to access camera for scanning barcode',
    'otp.authenticationScreen.login.resetOtpDescription':
      'If you confirm, all activated passwords will be cleared and you must repeat the activation.',
    'otp.bottomHelp': "To generate the correct password, the phone's clock must match the local clock",
    'otp.migrationScreen.couldNotLoginActivateAgain':
      'Error logging into {0}. Please make sure your phone clock matches the local clock. If the issue persists, you should repeat the activation steps',
    'otp.verificationCodeEntryScreen.clickOnLinkVerificationCode':
      'An sms in which the activation link is provided will be sent to you, for the continuation of the activation please click on the link in the sms',
    'payCheque.reason': 'Reason',
    'payCheque.request': 'Your request for %APPROVE_DENY% cheque with sayad Id',
    'payCheque.requestSuccess': 'successfully registered',
    'payCheque.screens.register.ReceiverNameResult.INVALID_RECEIVER': "We can't find the person with this Id",
    'payCheque.screens.transfer.results.CONFIRMED_BY_ALL': 'Confirmed by everyone',
    'payCheque.validations.pleaseFillRequiredFields': 'Please fill the inputs with star',
    'paymentScreen.addCard': 'Add card',
    'settingMenus.TransactionsSmsActivation.commission':
      'will be deducted from the selected deposit number for subscription commission',
    'settingMenus.TransactionsSmsActivation.subscriptionInfo':
      'After subscription expiration, it will be activated automatically if the deposit balance covers the commission',
    'settingMenus.changeSecondPassword.title': 'Change Deposit Second Password',
    'thirdPartyPayments.noData': 'There is no payment service available',
    'transfer.continueIfYouAreSure':
      'Destination name not found. If you are sure of the entered IBAN, proceed the operation',
    'transfer.exceptions.illegal_deposit_state_error.destination':
      'The destination deposit status is invalid',
    'transfer.exceptions.illegal_deposit_state_error.source': 'The source deposit status is invalid',
    'transfer.exceptions.internal_destination_iban_not_supported_error':
      'The fund transfer to the available bank IBANs on the source bank account is not possible',
    'transfer.exceptions.permission_error': 'You are not authorized to withdraw from this deposit',
    'transfer.exceptions.withdrawal_not_allowed_error':
      'You are not authorized to withdraw from this deposit',
    'transfer.help.depositToIban.pol.description': 'Maximum instant transfer amount is {0}',
    'transfer.help.depositToIban.pol.title': 'The instant transfer',
    'transfer.receiver': 'The recipient',
    'transfer.removeFavouriteContact': 'Are you sure you want to delete this contact?',
    'transferReport.rtgsStatus.ERSAL_SHODE': 'Sent',
    'update.usingLastVersion': 'You are using the last version',
    'validation.titleMustBeValue': 'The title should not be left blank',
  },
  fa_ir: {
    'exceptions.invalid_cheque_user_identification_code_error': 'کد شناسایی کاربر {0} چک نامعتبر است',
  },
};
