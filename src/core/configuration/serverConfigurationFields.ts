/*
 * Turns the raw configuration of an answer into checked fields, and those into entries for the
 * global store. `configOfThisApp` reads the whole answer and picks the section for the build's
 * `APP_TYPE`. `completeConfig` goes on from there and throws if a required part is absent, so
 * `storeEntries` can reach into those parts without checking them again. Nothing here writes to
 * the store or the device: the callers do that with what they get back.
 */
import configuration from 'build/configuration';
import {unknownError} from '../../server/errors';
import type {AppConfig, MenuItem, ServerConfig} from '../../server/services/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {DATE_PICKER} from '../../store/constants/inputs';
import {TRANSFER} from '../../store/constants/transfer';
import type {GlobalStoreEntry} from '../../store/GlobalStore';
import {readServerConfig} from './readConfiguration';

/**
 * Adds to the store's type only; nothing runs here. Some names differ from the field that the
 * value comes from: `reportsDateRange` is filled from `dateRange`, `mapPermission` from `showMap`.
 */
declare module '../../store/GlobalStore' {
  interface GlobalState {
    /**
     * The menus are set by `cacheMenuItems` and have no entry in `storeEntries`.
     */
    loginMenuList: MenuItem[];
    frawerMenuList: MenuItem[];
    homeMenuList: MenuItem[];
    quickActions: AppConfig['quickActionsMenu'];
    reportsDateRange: number;
    billPatternsList: AppConfig['billPatterns'];
    otpSmsPatternsList: string[];
    requestTimeout: number;
    /**
     * Also kept on the device and loaded at the next start, so it can be known before the bank has
     * answered.
     */
    depositPattern: string;
    ACH_MAX: number;
    RTGS_MIN: number;
    POL_MAX: number;
    fromYear: number;
    yearsCount: number;
    signUpAvailableChannels: AppConfig['signUpAvailableChannels'];
    maxBillStatementPeriodDays: number;
    validFileTypes: string[];
    maxFileSize: number;
    customDepositColors: AppConfig['depositGroupTypeColor'];
    clientIdWidgetStore: string;
    urlWidgetStore: string;
    mapPermission: boolean;
    lengthServiceList: number;
    internalOtpEnabled: boolean;
    showRtgsReasons: boolean;
    showAchReasons: boolean;
    showNormalTransferReason: boolean;
    /**
     * In lower case, whatever the bank sends, because `storeEntries` converts it: compare it with
     * lower-case text.
     */
    reasonType: string;
    cardPaymentConfigs: AppConfig['card'];
    ticketLength: number;
    ticketMethod: AppConfig['ticketMethod'];
    giftCardActivationLink: string;
    ticketGeneratedMethod: string;
    transactionGroups: AppConfig['transactionGroups'];
    showOnlyUserCardsInSource: boolean;
    loanConfigs: AppConfig['loan'];
  }
}

type Present<Value> = NonNullable<Value>;
type User = Present<AppConfig['user']>;

/** The configuration of this kind of app with every part that the app can't do without. */
interface CompleteConfig extends AppConfig {
  menuList: Present<AppConfig['menuList']>;
  /**
   * Promises only that `languages` and `transfers` are there. A limit inside, such as `ACHMax`,
   * can still be undefined.
   */
  user: User & {languages: Present<User['languages']>; transfers: Present<User['transfers']>};
  currency: Present<AppConfig['currency']>;
  widgetStore: Present<AppConfig['widgetStore']>;
}

/**
 * Undefined if the answer has no section for this `APP_TYPE`. Each call reads the answer anew,
 * which happens several times while one configuration is put in force.
 */
export const configOfThisApp = (config: unknown): AppConfig | undefined =>
  readServerConfig(config)[configuration.APP_TYPE as keyof ServerConfig];

/**
 * No date picker is fine, and `{}` counts as none, since the reader turns it into undefined.
 * `{other: 1}` is read as `{bpms: undefined}` and fails. `{bpms: 5}` passes, because a part of the
 * wrong type is read as an empty one.
 */
const hasYearsOrNoDatePicker = ({datePicker}: AppConfig): boolean => !datePicker || Boolean(datePicker.bpms);

/**
 * Looks at presence, not content: an empty `menuList` object is truthy and passes, although its
 * menus are then undefined.
 */
const isComplete = (config: AppConfig | undefined): config is CompleteConfig =>
  Boolean(
    config?.menuList &&
    config.user?.languages &&
    config.user.transfers &&
    config.currency &&
    config.widgetStore &&
    hasYearsOrNoDatePicker(config),
  );

/** Throws if a part that the app needs is missing, before anything is stored. */
export const completeConfig = (config: unknown): CompleteConfig => {
  const own = configOfThisApp(config);
  // `onConfigListResponseReceived` calls this before its other steps, so a throw leaves the menus,
  // languages and settings in force as they were.
  if (!isComplete(own)) throw unknownError();
  return own;
};

/**
 * The entry in the global store for each field. A field that is missing in the answer clears its entry; the currency and
 * the country are then those of the build.
 */
export const storeEntries = (config: CompleteConfig): GlobalStoreEntry[] => [
  {key: KEYS.QUICK_ACTIONS, value: config.quickActionsMenu},
  {key: KEYS.REPORTS_DATE_RANGE, value: config.dateRange},
  {key: KEYS.BILL_PATTERNS_LIST, value: config.billPatterns},
  {key: KEYS.OTP_SMS_PATTERNS_LIST, value: config.otpSmsPatterns},
  {key: KEYS.REQUEST_TIMEOUT, value: config.user.timeOut},
  {key: KEYS.DEFAULT_CURRENCY, value: config.currency.code ?? configuration.DEFAULT_CURRENCY_CODE},
  {key: KEYS.DEPOSIT_PATTERN, value: config.user.depositPattern},
  {key: TRANSFER.ACH_MAX, value: config.user.transfers.ACHMax},
  {key: TRANSFER.RTGS_MIN, value: config.user.transfers.RTGSMin},
  {key: TRANSFER.POL_MAX, value: config.user.transfers.POLMax},
  {key: DATE_PICKER.FROM_YEAR, value: config.datePicker?.bpms?.fromYear},
  {key: DATE_PICKER.YEARS_COUNT, value: config.datePicker?.bpms?.yearsCount},
  {key: KEYS.SIGN_UP_AVAILABLE_CHANNELS, value: config.signUpAvailableChannels},
  {key: KEYS.MAX_BILL_STATEMENT_PERIOD_DAYS, value: config.maxBillStatementPeriodDays},
  {key: KEYS.COUNTRY_CODE, value: config.countryCode ?? configuration.COUNTRY_CODE},
  {key: KEYS.VALID_FILE_TYPES, value: config.validFileTypes},
  {key: KEYS.MAX_FILE_SIZE, value: config.maxFileSize},
  {key: KEYS.CUSTOM_DEPOSIT_COLORS, value: config.depositGroupTypeColor},
  {key: KEYS.CLIENT_ID_WIDGET_STORE, value: config.widgetStore.clientId},
  {key: KEYS.URL_WIDGET_STORE, value: config.widgetStore.url},
  {key: KEYS.MAP_PERMISSION, value: config.showMap},
  {key: KEYS.LENGTH_SERVICE_LIST, value: config.lengthServiceList},
  {key: KEYS.INTERNAL_OTP_ENABLED, value: config.internalOtpEnabled},
  {key: KEYS.SHOW_RTGS_REASONS, value: config.showRtgsReasons},
  {key: KEYS.SHOW_ACH_REASONS, value: config.showAchReasons},
  {key: KEYS.SHOW_NORMAL_TRANSFER_REASON, value: config.showNormalTransferReason},
  {key: KEYS.REASON_TYPE, value: config.reasonType?.toLowerCase()},
  {key: KEYS.CARD_PAYMENT_CONFIGS, value: config.card},
  {key: KEYS.TICKET_LENGTH, value: config.ticketLength},
  {key: KEYS.TICKET_METHOD, value: config.ticketMethod},
  {key: KEYS.GIFT_CARD_ACTIVATION_LINK, value: config.giftCardSetPassActivationLink},
  {key: KEYS.TICKET_GENERATED_METHOD, value: config.ticketGeneratedMethod},
  {key: KEYS.TRANSACTION_GROUPS, value: config.transactionGroups},
  {key: KEYS.SHOW_ONLY_USER_CARDS_IN_SOURCE, value: config.showOnlyUserCardsInSource},
  {key: KEYS.LOAN_CONFIG, value: config.loan},
];
