import configuration from 'build/configuration';
import {isLocale} from '../../i18n/i18n';
import type {
  AppConfig,
  MenuItem,
  ServerConfig,
  TextChanges,
  TransactionGroup,
} from '../../server/services/configuration';
import type {UpdateInfo} from '../../server/UpdateInfo';
import type {CalendarType, LanguageEntry, Locale} from '../../store/GlobalStore';
import {Colors} from '../../theme/Colors';
import {
  asSent,
  count,
  flag,
  isRecord,
  listOf,
  mapOf,
  number,
  oneOf,
  type Reader,
  record,
  setting,
  text,
  withDefault,
} from '../../util/readers';

/**
 * Readers for the configuration that the bank sends. They check it when it arrives, and again when it is loaded from
 * the device: otherwise one wrong value stored there could stop every later start.
 */

const titleByLanguage = record<Partial<Record<Locale, string>>>({}, {fa_ir: text, en_us: text});

/** An entry whose title or icon is missing can still be opened, and is still a favourite. */
const readNamedItem = record<MenuItem>(
  {
    name: text,
    title: value => text(value) ?? titleByLanguage(value) ?? {},
    icon: withDefault(text, ''),
  },
  {flowId: text, urlId: text, clientId: text},
);

/** What begins a process or opens a page needs no name: it is known by that. */
export const readMenuItem: Reader<MenuItem> = value =>
  readNamedItem(
    isRecord(value) ? {...value, name: text(value.name) ?? text(value.flowId) ?? value.urlId} : value,
  );
export const readMenu = listOf(readMenuItem);

/** Permission codes. */
export const readPermissions = listOf(text);

/** The bank's own wording: texts by the keys that the app looks them up with. */
export const readWording = mapOf(text);

export const readTextChanges = record<TextChanges>(
  {file: record<TextChanges['file']>({hash: text, content: readWording}, {})},
  {},
);

/** The bank may write it in upper or lower case. */
export const readCalendarType: Reader<CalendarType> = value =>
  oneOf<CalendarType>('jalali', 'gregorian')(text(value)?.toLowerCase());

const readLanguages = listOf(
  record<LanguageEntry>(
    {
      locale: value => (isLocale(text(value)) ? (value as Locale) : undefined),
      title: text,
      calendar: withDefault(readCalendarType, configuration.DEFAULT_CALENDAR as CalendarType),
    },
    {isRtl: setting, direction: text},
  ),
);

/** What has changed in the app, by permission code. */
export const readChangeList = mapOf(listOf(text));

export const readUpdateInfo = record<UpdateInfo>({}, {forceUpdate: flag, link: text, list: readChangeList});

const anything: Reader<unknown> = value => value ?? undefined;

/**
 * For the parts without which the app can't start. A missing part stays missing; a part of the wrong type is read as
 * an empty one.
 */
const part =
  <Part extends object>(read: Reader<Part>) =>
  (value: unknown): Part | undefined =>
    value === undefined ? undefined : (read(value) ?? read({}));

const texts = withDefault(listOf(text), []);

const readTransactionGroups = withDefault(
  mapOf(
    record<TransactionGroup>(
      {titleKey: text, color: withDefault(text, Colors.lightGray), keywords: texts},
      {},
    ),
  ),
  {},
);

const isShown = record<{show: boolean}>({show: withDefault(setting, false)}, {});

const years = record<{fromYear?: number; yearsCount?: number}>({}, {fromYear: number, yearsCount: number});

const readAppConfig = record<AppConfig>(
  {},
  {
    menuList: part(record({}, {LoginMenus: readMenu, DrawerMenus: readMenu, HomeMenus: readMenu})),
    user: record(
      {},
      {
        languages: part(record({available: withDefault(readLanguages, [])}, {change: listOf(anything)})),
        timeOut: number,
        depositPattern: text,
        transfers: part(record({}, {ACHMax: number, RTGSMin: number, POLMax: number})),
      },
    ),
    quickActionsMenu: setting,
    dateRange: count,
    billPatterns: listOf(record({billId: text, payId: text}, {})),
    otpSmsPatterns: listOf(text),
    currency: part(record({}, {code: text})),
    datePicker: value =>
      isRecord(value) && Object.keys(value).length > 0 ? {bpms: part(years)(value.bpms)} : undefined,
    signUpAvailableChannels: listOf(record({name: text, title: withDefault(text, '')}, {})),
    maxBillStatementPeriodDays: count,
    countryCode: text,
    validFileTypes: listOf(text),
    maxFileSize: count,
    depositGroupTypeColor: mapOf(text),
    widgetStore: part(record({}, {clientId: text, url: text})),
    showMap: setting,
    lengthServiceList: count,
    internalOtpEnabled: setting,
    showRtgsReasons: setting,
    showAchReasons: setting,
    showNormalTransferReason: setting,
    reasonType: text,
    card: record({}, {cvv2AndExp: record({}, {public: isShown, private: isShown})}),
    ticketLength: count,
    ticketMethod: oneOf('LINK', 'INPUT'),
    ticketGeneratedMethod: text,
    giftCardSetPassActivationLink: text,
    transactionGroups: record({income: readTransactionGroups, expense: readTransactionGroups}, {}),
    showOnlyUserCardsInSource: setting,
    loan: record({}, {reason: record({code: asSent<string>(text), description: withDefault(text, '')}, {})}),
    defineCustomerStarterFlowId: text,
    passwordLength: count,
    selfActivation: record(
      {enable: withDefault(setting, false), availableChannels: texts, availableOtpTypes: texts},
      {},
    ),
    qrActivation: record({enable: withDefault(setting, false)}, {}),
  },
);

export const readServerConfig = withDefault(
  record<ServerConfig>({}, {mobileBank: readAppConfig, otp: readAppConfig}),
  {},
);
