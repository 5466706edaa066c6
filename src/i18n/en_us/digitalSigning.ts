export default {
  passwordStrength: 'Password strength',
  congratulations: 'Congratulations',
  congratulationMessage1:
    'Your account has been created. You can log in with your new username and password.',
  congratulationMessage2: 'Your account has been created. You can now open a deposit.',
  congratulationMessage3: 'Your digital signature is now active',
  formHelp1: 'To create an account at {0} bank, please fill in all the fields, then press “Next step”.',
  formHelp2:
    'To create your {0} mobile bank account, choose a username and a password. Please remember both.',
  formHelp3: 'Your enrollment in {0} bank already done before.',
  backwardIncompleteEnrollmentAlert:
    'Your sign-up is not complete. If you leave now, it expires and signing up again will cost a fee.',
  acceptBackwardFromIncompleteEnrollment: 'Leave',
  denyBackwardFromIncompleteEnrollment: 'Stay',
  loginWithNewUsernameAlert:
    'The digital signature of another customer is active on this phone. If you log in, it will be removed from this phone.',
  acceptLoginWithNewUsername: 'Log in',
  denyLoginWithNewUsername: 'Cancel',
  refusedTitle: 'You need a new digital signature',
  refusedMessage:
    'The bank no longer accepts the digital signature on this phone. It may have expired, or belong to somebody else. A new one takes its place, and may cost a fee.',
  inaugurateDeposit: 'Inaugurate Deposit',
  errors: {
    general: 'There is some errors on performing your request. Please contact support',
    emptyForm: 'Please fill all the blank fields first',
    passwordsNotMatch: 'Passwords Not Match',
    deviceSecurity:
      'Please activate one of the lock types (Such as pin, password, fingerprint, ...) on your phone.',
    signError: 'Error while signing data',
    noCertificate: 'You have no digital signature certificate',
    certificateRefused:
      'The bank no longer accepts the digital signature on this phone. To get a new one, open “Digital signature” on the login page or the home page.',
    deviceCredentialFailed:
      'Please activate one of the lock types (Such as pin, password, fingerprint, ...) on your phone.',
    authenticationFailed: 'Device authentication failed',
    unavailable: 'Digital signatures are not available in this version of the app.',
    generateRawDataServiceError: 'Your request can not execute at this time',
  },
  exceptions: {
    duplicate_entity_error: 'Username is duplicated',
    outcomeUnknown:
      'The answer of the bank did not arrive, so the result is not known. Please log in with your new username and password. If they are not accepted, sign up again: your digital signature has been kept.',
  },
  buttons: {
    nextStep: 'Next step',
    prevStep: 'Previous step',
    doEnroll: 'Sign up',
    renew: 'Get a new one',
  },
  formPlaceholders: {
    birthLocation: 'Place of birth',
    issueLocation: 'Place of issue of your ID',
    religion: 'Religion',
    username: 'Username',
    password: 'Password',
    repeatPassword: 'Repeat password',
  },
  proveOwner: 'To sign digitally, confirm that it is you',
};
