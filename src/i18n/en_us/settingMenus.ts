export default {
  TransactionsSmsActivation: {
    title: 'Receive Transactions SMS',
    description: 'Activate to receive transactions sms',
    commission: ' will deducted from the selected deposit number for subscription commission',
    commissionAmount: 'Subscription fee',
    mobile: 'Mobile Number',
    changeMobile: 'To change the mobile number please contact bank',
    subscriptionInfo:
      'After subscription expiration, it will activated automatically if the deposit balance covers the commission',
    chooseDepositForCommission: 'Please choose deposit number',
    successMsg: 'Sms activation is registered successfully, you will get confirmed soon',
    alreadyActivated: 'This service is already activated for you',
  },
  changePassword: {
    title: 'Change Password',
    description: 'Choose a new password for logging in',
  },
  changeSecondPassword: {
    title: 'Change Deposit Secound Password',
    description: 'Choose a new second password for payments from your deposits',
  },
  enableFingerPrint: {
    title: 'Fingerprint Activation',
    description: 'Log in with your fingerprint instead of your password',
  },
  enableFaceID: {
    title: 'Face ID Activation',
    description: 'Log in with Face ID instead of your password',
  },
  changeUsername: {
    title: 'Change Username',
    description: 'Choose a new username for logging in',
  },
  checkUpdate: {
    title: 'Check for updates',
    description: 'See whether there is a newer version of the app',
  },
  calendar: {
    title: 'Calendar',
    description: 'Choose the Jalali or the Gregorian calendar',
  },
};
