import {USER_HELP_KEYS} from './app';

/** What belongs to the customer who uses this phone. It survives a logout, and is removed when another one logs in. */
export const CUSTOMER_STORAGE_KEYS = {
  CARD_ITEMS: 'cardItems',
  REMOVED_FAVORITE_SOURCE_CARDS: 'removedFavoriteSourceCards',
  SORTED_CARDS: 'sortedCards',
  SORTED_DEPOSITS: 'sortedDeposits',
  SORTED_CARDS_TRANSFER: 'sortedCardsTransfer',
  SORTED_DEPOSITS_TRANSFER: 'sortedDepositsTransfer',
  SORTED_IBANS_TRANSFER: 'sortedIbansTransfer',
  FAVORITE_BILL_ITEMS: 'favoriteBillItems',
  EMAIL_AND_PHONE: 'emailAndPhone',
  FAVORITE_IBAN: 'favoriteIban',
} as const;

/**
 * What stays when another customer logs in. The one-time passwords have an owner of their own: see
 * `resetAllOtpConfigs.ts`.
 */
const DEVICE_STORAGE_KEYS = {
  APPVERSION: 'appVersion',
  UPDATE_CHANGELIST: 'UpdateChangeList',
  MAP_BRANCH_HASH_CODE: 'mapBranchHashCode',
  MAP_BRANCH_List: 'mapBranchList',
  MAP_ATM_HASH_CODE: 'mapAtmHashCode',
  MAP_ATM_List: 'mapAtmList',
  SERVER_URL: 'serverUrl',
  CURRENT_LOCALE: 'currentLocale',
  IS_RTL: 'isRtl',
  /** Stored for each language, as "<locale>_currentCalendarType". */
  CURRENT_CALENDAR_TYPE: 'currentCalendarType',
  COUNTRY_CODE: 'countryCode',
  DEPOSIT_PATTERN: 'depositPattern',
  INTERNAL_OTP_ENABLED: 'internalOtpEnabled',
  LOGIN_MENU_LIST: 'loginMenuList',
  PERMISSIONS: 'permissions',
  DEFAULT_CURRENCY: 'defaultCurrency',
  /** Stored for each language, as "<locale>_languageChangeList"; so is the hash code that came with it. */
  LANGUAGE_CHANGE_LIST: 'languageChangeList',
  LANGUAGE_CHANGE_LIST_HASH_CODE: 'languageChangeListHashCode',
  /** The same text as above, but always stored without a locale, so the two never meet. */
  BANK_NOTE_HASH_CODE: 'languageChangeListHashCode',
  OTP: {
    ACTIVE_ITEMS: 'activeItems',
    BIOMETRIC_LOGIN_ENABLE: 'biometricLoginEnable',
    PASSWORD_LEN: 'passwordLen',
  },
  DIGITAL_SIGNING_CERTIFICATE_TYPE: 'digitalSigningCertificateType',
  DIGITAL_SIGNING_REFUSALS: 'digitalSigningRefusals',
  OPENED_MESSAGES: 'openedMessages',
  /** When the app crashed last, so that it doesn't restart again and again. */
  LAST_CRASH: 'lastCrash',
  ...USER_HELP_KEYS,
} as const;

/** Keys of the device's key/value store. Don't rename them: customers would lose the data stored under the old name. */
export const ASYNC_STORAGE_KEYS = {...CUSTOMER_STORAGE_KEYS, ...DEVICE_STORAGE_KEYS} as const;
