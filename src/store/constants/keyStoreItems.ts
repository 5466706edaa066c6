/** Items of the device's secure store. Don't rename them: customers would lose the data stored under the old name. */
export const KEY_STORE_ITEMS = {
  /** Stored for each type of one-time password, as "otpSecretKey_<type>". */
  OTP_SECRET_KEY: 'otpSecretKey',
  OTP_LOGIN_PASSWORD: 'otpLoginPassword',
  ADDITIONAL_INFO: 'additionalInfo',
  CUSTOMER_INFORMATION: 'CUSTOMER_INFORMATION',
  /** Payments that may have been made. It survives the logout: see `doubts.ts` for what it says of a customer. */
  DOUBTS: 'doubts',
  CURRENT_FIREBASE_TOKEN: 'currentFirebaseToken',
  OLD_FIREBASE_TOKEN: 'oldFirebaseToken',
} as const;
