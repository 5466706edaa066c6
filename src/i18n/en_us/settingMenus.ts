export default {
  TransactionsSmsActivation: {
    title: 'Transaction SMS',
    description: 'Receive an SMS for every transaction of your deposits',
    commission: 'will be deducted from the selected deposit as the subscription fee',
    commissionAmount: 'Subscription fee',
    mobile: 'Mobile number',
    changeMobile: 'To change the mobile number, please contact the bank',
    subscriptionInfo:
      'When the subscription ends, it is renewed automatically if the deposit balance covers the fee',
    chooseDepositForCommission: 'Please choose the deposit that pays the fee',
    successMsg: 'Your request for transaction SMS has been registered. You will receive a confirmation soon.',
    alreadyActivated: 'This service is already active for you',
  },
  changePassword: {
    title: 'Change password',
    description: 'Choose a new password for logging in',
  },
  changeSecondPassword: {
    title: 'Change second password',
    description: 'Choose a new second password for payments from your deposits',
  },
  enableFingerPrint: {
    title: 'Fingerprint login',
    description: 'Log in with your fingerprint instead of your password',
  },
  enableFaceID: {
    title: 'Face recognition login',
    description: 'Log in with face recognition instead of your password',
  },
  changeUsername: {
    title: 'Change username',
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
