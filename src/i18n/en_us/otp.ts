export default {
  bottomHelp: "To generate the correct password, your phone's clock must match the local time",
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
      invalidPassword: 'The password is not correct',
      forgotPassword: 'Forgotten your password?',
      activateAgain: 'Activate again',
      resetOtpConfirm: 'Activate {0} application again',
      resetOtpDescription:
        'If you confirm, all activated passwords will be removed. You will then have to activate them again.',
      noConnectionToGetConfig:
        'The app needs the internet to get its basic settings. Please check your connection.',
    },
    loginConfig: {
      enterRepeatPassword: 'Repeat password',
      passwordAndRepeatMismatch: 'The two passwords are not the same',
      activateBiometricLoginWith: 'Activation to login with %BIOMETRIC_TYPE%',
    },
  },
  mainScreen: {
    copied: 'copied',
    deactivateOtpConfirm: 'Are you sure you want to deactivate %OTP_TITLE%',
    deactivate: 'Deactivate',
    cardsManagement: 'Manage cards',
    activateNewOtp: 'Activate a new password',
    activationDescription: 'To start the activation, press the "+" button',
    help: {
      item1:
        'The QR code for the card pin is available at ATMs. For the other passwords, please use the OTP activation section of the internet bank or visit a branch.',
    },
  },
  qrScannerScreen: {
    title: 'Scan QR code',
    scannerFormatError: 'This QR code is not for activating a password',
    scannerError: 'The scanned QR code is not valid',
  },
  qrTypeScreen: {
    title: 'Select QR code type',
    selectOtpType: 'Please select the type of the scanned QR code',
  },
  repeatPasswordScreen: {
    title: 'Repeat password',
  },
  verificationCodeEntryScreen: {
    title: 'Security code',
    enterVerificationCode: 'Enter the security code sent to you by SMS',
    clickOnLinkVerificationCode:
      'You will receive an SMS with the activation link. To continue, please open that link.',
    codeNotReceivedWithQR: 'If you have not received the security code, get a new QR code and scan it',
    codeNotReceivedWithSelfActivation: 'If you do not receive the security code, {0}',
    linkNotReceivedWithSelfActivation: 'If you do not receive the sms containing link, {0}',
    pressSendAgain: 'press "Send again"',
    pleaseWait: 'please wait',
    sendAgain: 'Send again',
  },
  settingsScreen: {
    title: 'Settings',
    subTitle: 'Choose the settings you want',
    changeOtpLoginPassword: 'Login into {0} change password',
    activateBiometricLoginWith: 'Login with %BIOMETRIC_TYPE% activation',
    currentPassword: 'Current password',
    newPassword: 'New password',
    newPasswordRepeat: 'Repeat new password',
    fillAllInputs: 'Please fill in all the fields',
    newPasswordAndRepeatMismatch: 'The new password and its repetition are not the same',
    newPasswordLength: 'Password must be {0} digits',
    invalidPassword: 'The current password is not correct',
    settingChanges: 'The settings have been saved',
  },
  migrationScreen: {
    enterYourInfo: 'Please enter your information',
    nationalCode: 'National code',
    password: '{0} password',
    enterPassword: 'Enter {0} password',
    enterNationalCode: 'Enter your national code',
    couldNotLoginActivateAgain:
      'Error logging into {0}. Please make sure your phone clock is match the local clock. If the issue persists, you should repeat the activation steps',
  },
  activationMethodScreen: {
    title: 'Activation method',
    selectMethod: 'Select the activation method',
    activateByUserAndPass: 'Activation with username and password',
    activateByQr: 'Activation with a QR code from the bank',
  },
  channelAuthenticationScreen: {
    title: 'Log in to continue',
    username: '{0} Username',
    password: '{0} Password',
    enterUsernameAndPassword: 'Enter username and password of your {0}',
    chosenChannel: 'chosen channel',
  },
  otpTypeScreen: {
    title: 'OTP type',
    selectOtpType: 'Select the type of OTP you want to activate',
  },
  otpActivationCardScreen: {
    title: 'Activate cards',
    selectCard: 'Enable or disable {0} of your cards',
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
    invalid_credential_error: {
      qrActivation: 'Entered security code is invalid. Please get a new QR code and repeat the activation',
      selfActivation:
        'Entered security code is invalid. Please press "Send Again" button and get a new security code',
    },
  },
};
