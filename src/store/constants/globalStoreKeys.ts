/** The customer's accounts. They stay in sight until the bank has sent them anew: see `CachedList.ts`. */
export const ACCOUNT_KEYS = {
  USER_CARDS: 'userCards',
  FAVORITE_SOURCE_CARDS: 'favoriteSourceCards',
  DEPOSIT_LIST: 'depositList',
} as const;

/** What else the bank has said of the customer. It is forgotten as soon as it may be outdated: see `outdated.ts`. */
export const ANSWER_KEYS = {
  CONTACTS: 'contacts',
  CONTACTS_GROUP_BY_PERSON: 'contactsGroupByPerson',
  LOAN_LIST: 'loanList',
  LOAN_OBJECTS: 'loanObjects',
} as const;

/** What belongs to the customer who is logged in. A logout empties all of these, and no other. */
export const CUSTOMER_KEYS = {
  ...ACCOUNT_KEYS,
  ...ANSWER_KEYS,
  LOGIN_PARAMS: 'loginParams',
  CURRENT_LOGIN: 'currentLogin',
  WAIT_FOR_LOGIN_SERVICES: 'waitForLoginServices',
  PRIVATE_PERMISSIONS: 'private_permissions',
  DRAWER_MENU_LIST: 'frawerMenuList',
  HOME_MENU_LIST: 'homeMenuList',
  SORTED_CARDS: 'sortedCards',
  SORTED_DEPOSITS: 'sortedDeposits',
  SORTED_CARDS_TRANSFER: 'sortedCardsTransfer',
  SORTED_DEPOSITS_TRANSFER: 'sortedDepositsTransfer',
  SORTED_IBANS_TRANSFER: 'sortedIbansTransfer',
  NOT_DONE: 'notDone',
  REFUSED_PROOF: 'refusedProof',
  RECEIPT_OPENED: 'receiptOpened',
} as const;

/** What belongs to the device, the app and the bank: it survives a logout. Nothing of a customer may stand here. */
const DEVICE_KEYS = {
  // Language, calendar and place
  DEFAULT_LOCALE: 'defaultLocale',
  CURRENT_LOCALE: 'currentLocale',
  AVAILABLE_LANGUAGES: 'supportedLanguages',
  LANGUAGE_CHANGE_LIST: 'languageChangeList',
  DEFAULT_CALENDAR_TYPE: 'defaultCalendarType',
  CURRENT_CALENDAR_TYPE: 'currentCalendarType',
  IS_RTL: 'isRtl',
  COUNTRY_CODE: 'countryCode',
  DEFAULT_CURRENCY: 'defaultCurrency',
  SERVER_URL: 'serverUrl',
  // Build and device
  BANK_ID: 'bankId',
  DEVICE_MAN: 'deviceMan',
  BIOMETRIC_FEATURE: 'biometricFeature',
  // Session
  SESSION_ID: 'sessionId',
  IS_TEMPORARY_SESSION: 'isTemporarySession',
  SESSION_EXPIRE_ERROR: 'session_expire_error',
  // Permissions and menus
  PERMISSIONS: 'permissions',
  LOGIN_MENU_LIST: 'loginMenuList',
  QUICK_ACTIONS: 'quickActions',
  MAP_PERMISSION: 'mapPermission',
  // Server configuration
  REQUEST_TIMEOUT: 'requestTimeout',
  BILL_PATTERNS_LIST: 'billPatternsList',
  OTP_SMS_PATTERNS_LIST: 'otpSmsPatternsList',
  DEPOSIT_PATTERN: 'depositPattern',
  SIGN_UP_AVAILABLE_CHANNELS: 'signUpAvailableChannels',
  MAX_BILL_STATEMENT_PERIOD_DAYS: 'maxBillStatementPeriodDays',
  VALID_FILE_TYPES: 'validFileTypes',
  MAX_FILE_SIZE: 'maxFileSize',
  CUSTOM_DEPOSIT_COLORS: 'customDepositColors',
  CLIENT_ID_WIDGET_STORE: 'clientIdWidgetStore',
  URL_WIDGET_STORE: 'urlWidgetStore',
  LENGTH_SERVICE_LIST: 'lengthServiceList',
  INTERNAL_OTP_ENABLED: 'internalOtpEnabled',
  SHOW_RTGS_REASONS: 'showRtgsReasons',
  SHOW_ACH_REASONS: 'showAchReasons',
  SHOW_NORMAL_TRANSFER_REASON: 'showNormalTransferReason',
  REASON_TYPE: 'reasonType',
  SHOW_ONLY_USER_CARDS_IN_SOURCE: 'showOnlyUserCardsInSource',
  CARD_PAYMENT_CONFIGS: 'cardPaymentConfigs',
  TICKET_LENGTH: 'ticketLength',
  TICKET_METHOD: 'ticketMethod',
  TICKET_GENERATED_METHOD: 'ticketGeneratedMethod',
  GIFT_CARD_ACTIVATION_LINK: 'giftCardActivationLink',
  TRANSACTION_GROUPS: 'transactionGroups',
  REPORTS_DATE_RANGE: 'reportsDateRange',
  LOAN_CONFIG: 'loanConfigs',
  ACH_MAX: 'ACH_MAX',
  RTGS_MIN: 'RTGS_MIN',
  POL_MAX: 'POL_MAX',
  DATE_PICKER_FROM_YEAR: 'fromYear',
  DATE_PICKER_YEARS_COUNT: 'yearsCount',
  UPDATE_INFO: 'updateInfo',
  // One-time-password edition and lock
  OTP_UPDATE_INFO: 'otpUpdateInfo',
  OTP_AVAILABLE_CHANNELS: 'otpAvailableChannels',
  OTP_AVAILABLE_OTP_TYPES: 'otpAvailableOtpTypes',
  OTP_ACTIVATION_CODES: 'otpActivationCodes',
  OTP_PASSWORD_LEN: 'otpPasswordLen',
  BIOMETRIC_MODAL_IS_SHOWING: 'biometricModalIsShowing',
  // Biometrics
  BIOMETRICS_TYPE: 'biometricsType',
  BIOMETRICS_TYPE_ERROR: 'biometricsTypeError',
  // Lists kept until the app ends
  DOUBTS: 'doubts',
  CARD_ITEMS: 'cardItems',
  BANK_SYSTEM_LIST: 'bank_system_list',
  INSTITUTION_LIST: 'institutionList',
  RTGS_BANK_LIST: 'rtgsBankList',
  GIFT_CARD_CONFIG: 'giftCardConfig',
  GIFT_CARD_IMAGES: 'giftCardImages',
  // Screens and navigation
  SCREEN_SCOPE: 'screenScope',
  SCREEN_PROPS: 'screenProps',
  CURRENT_TAB_ID: 'currentTabId',
  OVERLAY_COUNT: 'overlayCount',
  TOP_AREA_HEIGHT: 'topAreaHeight',
  BOTTOM_AREA_HEIGHT: 'bottomAreaHeight',
  SHOULD_REFRESH_KARTABL_LIST: 'should_refresh_kartabl_list',
  SHOULD_REFRESH_RECEIPT_LIST: 'should_refresh_receipt_list',
  // Sign-up and password reset
  MOBILE_BANK_SIGNUP_RESET_PASSWORD: 'mobileBankSingupOrResetPass',
  SELECTED_CHANNEL: 'selectedChannel',
  SELECTED_CHANNEL_TITLE: 'selectedChannelTitle',
  // Workflow forms
  FORM_TYPE: 'formType',
} as const;

/** The keys of `GlobalStore`. The types of their values stand in `GlobalState`. */
export const GLOBAL_STORE_KEYS = {...CUSTOMER_KEYS, ...DEVICE_KEYS} as const;
