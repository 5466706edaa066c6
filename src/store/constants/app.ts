export const APP_ROOT_ID = 'appRoot';

export const APP_TYPE = {
  OTP: 'otp',
  MOBILE_BANK: 'mobileBank',
} as const;

export const CALENDAR_TYPES = {
  JALALI: 'jalali',
  GREGORIAN: 'gregorian',
} as const;

export const SETTING_MENUS_ID = {
  CHANGE_PASSWORD: 'changePassword',
  CHANGE_SECOND_PASSWORD: 'changeSecondPassword',
  ENABLE_FINGER_PRINT: 'enableFingerPrint',
  ENABLE_FACE_ID: 'enableFaceID',
  CHANGE_USERNAME: 'changeUsername',
  CHECK_UPDATE: 'checkUpdate',
  CALENDAR: 'calendar',
  SMS_ACTIVATION: 'smsActivation',
} as const;

export const USER_HELP_KEYS = {
  HELP_SORT_CARDS_AND_DEPOSITS: 'HELP_SORT_CARDS_AND_DEPOSITS',
} as const;

export const ERRORS = {
  PERMISSION_ERROR: 'permission_error',
  INVALID_CREDENTIAL_ERROR: 'invalid_credential_error',
  INVALID_PUSH_TOKEN_ERROR: 'invalid_push_token_error',
} as const;
