export default {
  bottomHelp: 'To generate the correct password, the phones clock must match the local clock',
  codeIsUsed: 'This password has been used. The next one comes in {0} s.',
  removed: 'The earlier OTP generator was removed from this phone. Its owner has to activate it again.',
  types: {
    MODERN_FIRST_PASSWORD: 'Internet bank password/Mobile bank',
    MODERN_SECOND_PASSWORD: 'Internet bank second password/Mobile bank',
    CARD_FIRST_PASSWORD: 'Card pin',
    CARD_SECOND_PASSWORD: 'Card second password',
    BRANCH: 'Dorvella password',
  },
  authenticationScreen: {
    login: {
      loginButton: 'Log in',
      description: 'To login into {0} choose a password',
      otpLoginPassword: 'Password to login into {0}',
      password: 'Password',
      enterOtpLoginPassword: 'Please enter the password',
      invalidPassword: 'Password is invalid',
      fingerPrintDisabled:
        'For your security, the OTP generator no longer opens with your fingerprint. Please enter its password.',
      faceIDDisabled:
        'For your security, the OTP generator no longer opens with Face ID. Please enter its password.',
      forgotPassword: 'Forgotten your password?',
      activateAgain: 'Activate again',
      resetOtpConfirm: 'Activate {0} application again',
      resetOtpDescription: 'If confirm, all activated passwords will be clear and repeat activation again.',
      noConnectionToGetConfig: 'Please make sure you have an internet connection to get the basic settings',
    },
    loginConfig: {
      enterRepeatPassword: 'Repeat password',
      passwordAndRepeatMismatch: 'The new password and its repetition are not equal',
      activateBiometricLoginWith: 'Activation to login with %BIOMETRIC_TYPE%',
    },
  },
  mainScreen: {
    copied: 'Copied',
    deactivateOtpConfirm: 'Are you sure you want to deactivate %OTP_TITLE%',
    deactivate: 'Deactivation',
    cardsManagement: 'Cards Management',
    activateNewOtp: 'Activate a new password',
    activationDescription: 'To start Activation press "+" button',
    help: {
      item1:
        'The QR code for the card pin is available at ATMs. For the other passwords, please use the OTP activation section of the internet bank or visit a branch.',
    },
  },
  qrScannerScreen: {
    title: 'Scan QR code',
    scannerFormatError: 'This QR code is not for activating a password',
    scannerError: 'The scanned QR code is invalid',
  },
  qrTypeScreen: {
    title: 'Select QR type',
    selectOtpType: 'Please select the type of scanned QR',
  },
  repeatPasswordScreen: {
    title: 'Repeat password',
  },
  verificationCodeEntryScreen: {
    title: 'Security code',
    enterVerificationCode: 'Enter the messaged security code',
    clickOnLinkVerificationCode:
      'A sms in which the activation link is provided will be send to you, for the continuation of the activation please click on the link in the sms',
    codeNotReceivedWithQR:
      'If you have not received the security code, get a new QR and repeat the QR scan step',
    codeNotReceivedWithSelfActivation: 'If you do not receive the security code, {0}',
    linkNotReceivedWithSelfActivation: 'If you do not receive the sms containing link, {0}',
    pressSendAgain: 'press Send again',
    pleaseWait: 'please wait',
    sendAgain: 'Send again',
    endsElsewhere:
      'If you activated the generator elsewhere before, codes of this kind will stop working there.',
    ofAnotherCustomer:
      'On this phone, this password is already active for another customer. If you continue, it is removed, and that customer has to activate it again.',
  },
  settingsScreen: {
    title: 'Settings',
    subTitle: 'Apply the settings you want',
    changeOtpLoginPassword: 'Login into {0} change password',
    activateBiometricLoginWith: 'Login with %BIOMETRIC_TYPE% activation',
    currentPassword: 'Current password',
    newPassword: 'New password',
    newPasswordRepeat: 'Repeat new password',
    fillAllInputs: 'Please fill in all the blank fields',
    newPasswordAndRepeatMismatch: 'The password and repetition are not the same',
    newPasswordLength: 'Password must be {0} digits',
    invalidPassword: 'Entered password is incorrect',
    settingChanges: 'Settings applied successfully',
  },
  migrationScreen: {
    enterYourInfo: 'Please enter your information',
    nationalCode: 'International ID',
    password: '{0} password',
    enterPassword: 'Enter {0} password',
    enterNationalCode: 'Enter International ID',
    activateTheseAgain: 'Please activate again: {0}',
    couldNotLoginActivateAgain:
      'Error logging into {0}. Please make sure your phone clock is match the local clock. If the issue persists, you should repeat the activation steps',
  },
  activationMethodScreen: {
    title: 'Activation method',
    selectMethod: 'Select the activation method',
    activateByUserAndPass: 'Activation via username and password',
    activateByQr: 'Activation through the branch',
  },
  channelAuthenticationScreen: {
    title: 'Channel Login',
    username: '{0} Username',
    password: '{0} Password',
    enterUsernameAndPassword: 'Enter username and password of your {0}',
    chosenChannel: 'chosen channel',
    signatureUnavailable:
      'You cannot log in with a digital signature in this app. To activate a password, please scan a QR code from the bank.',
  },
  otpTypeScreen: {
    title: 'OTP Type',
    selectOtpType: 'Select the type of OTP you want to enable',
  },
  otpActivationCardScreen: {
    title: 'Cards Activation',
    selectCard: 'Enable or disable {0} of your cards',
    noCard: 'No card is switched on',
    noCardHelp:
      'The codes are only accepted for cards that are switched on. You can also switch them on later, under “{0}”.',
    cardOtpType: {
      CARD_FIRST_PASSWORD: 'Card pin OTP',
      CARD_SECOND_PASSWORD: 'Card second password OTP',
    },
  },
  exceptions: {
    physical_token_already_exist_exceptions:
      'You received the hardware token. Activation is not accessible. Please visit the branch',
    invalid_user_error: 'International ID is invalid',
    general_unknown:
      'Service is not available at the moment. Please make sure you have an internet connection',
    invalid_card_error: 'Card information is not valid',
    outcomeUnknown: 'The answer of the bank did not arrive. Please try again.',
    invalid_credential_error: {
      qrActivation: 'Entered security code is invalid. Please get a new QR code and repeat the activation',
      selfActivation:
        'Entered security code is invalid. Please press "Send Again" button and get a new security code',
    },
    tooManyWrongCodes: {
      qrActivation: 'Too many wrong codes were entered. Please get a new QR code.',
      selfActivation: 'Too many wrong codes were entered. Please press "Send again" and get a new one.',
    },
    activationUnanswered: {
      qrActivation:
        'The answer of the bank did not arrive, so the activation is not complete. Please get a new QR code and repeat the activation.',
      selfActivation:
        'The answer of the bank did not arrive, so the activation is not complete. Please press "Send again" and repeat the activation.',
    },
  },
};
