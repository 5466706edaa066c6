/** The bank's name for this app, among the channels that a login can be for. */
export const MOBILE_BANK_CHANNEL = 'MOBILE_SERVICES_GPRS';

export const LOGIN_TYPES = {
  USERNAME_PASSWORD: 'usernamePassword',
  OTP: 'otp',
} as const;

export const LOGIN_TEMPLATES = {
  loginTemplate1: 'LoginTemplate1',
  loginTemplate2: 'LoginTemplate2',
} as const;

export const BIOMETRIC_TYPE = {
  FINGER_PRINT: 'Fingerprint',
  TOUCH_ID: 'Touch ID',
  FACE_ID: 'Face ID',
  NONE: 'none',
} as const;

export const OTP = {
  TYPES: {
    MODERN_FIRST_PASSWORD: 'MODERN_FIRST_PASSWORD',
    MODERN_SECOND_PASSWORD: 'MODERN_SECOND_PASSWORD',
    CARD_FIRST_PASSWORD: 'CARD_FIRST_PASSWORD',
    CARD_SECOND_PASSWORD: 'CARD_SECOND_PASSWORD',
    BRANCH: 'BRANCH',
  },
} as const;

export const TICKET_METHOD = {
  LINK: 'LINK',
  INPUT: 'INPUT',
} as const;
