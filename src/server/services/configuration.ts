import type {LanguageEntry, Locale} from '../../store/GlobalStore';
import {readByGet, type Operation} from '../operation';
import type {UpdateInfo} from '../UpdateInfo';

/** An entry of a menu: it opens a screen, a form of the server (`flowId`) or the page of a widget (`urlId`). */
export interface MenuItem {
  name: string;
  /** In each language; a plain text for widgets. */
  title: Partial<Record<Locale, string>> | string;
  icon: string;
  flowId?: string;
  urlId?: string;
  clientId?: string;
}

export interface TransactionGroup {
  /** A key of the texts. */
  titleKey: string;
  color: string;
  /** A transaction belongs to the group when its description has one of them. */
  keywords: string[];
}

interface CardPaymentConfig {
  cvv2AndExp?: {public?: {show: boolean}; private?: {show: boolean}};
}

/**
 * The configuration of one kind of app. A new field is also read in `readConfiguration.ts` and, if others need it,
 * stored by `serverConfigurationFields.ts`.
 */
export interface AppConfig {
  menuList?: {LoginMenus?: MenuItem[]; DrawerMenus?: MenuItem[]; HomeMenus?: MenuItem[]};
  user?: {
    languages?: {available: LanguageEntry[]; change?: unknown[]};
    /** How long a request may take, in seconds. */
    timeOut?: number;
    /** The lengths of the segments of a deposit number, joined by "-". */
    depositPattern?: string;
    transfers?: {ACHMax?: number; RTGSMin?: number; POLMax?: number};
  };
  quickActionsMenu?: boolean;
  /** The longest period of a report, in days. */
  dateRange?: number;
  billPatterns?: {billId: string; payId: string}[];
  /** The texts before the code in the bank's SMS messages. */
  otpSmsPatterns?: string[];
  currency?: {code?: string};
  datePicker?: {bpms?: {fromYear?: number; yearsCount?: number}};
  signUpAvailableChannels?: {name: string; title: string}[];
  maxBillStatementPeriodDays?: number;
  countryCode?: string;
  validFileTypes?: string[];
  /** In units of 1000 bytes. */
  maxFileSize?: number;
  depositGroupTypeColor?: Record<string, string>;
  widgetStore?: {clientId?: string; url?: string};
  showMap?: boolean;
  lengthServiceList?: number;
  internalOtpEnabled?: boolean;
  showRtgsReasons?: boolean;
  showAchReasons?: boolean;
  showNormalTransferReason?: boolean;
  reasonType?: string;
  card?: CardPaymentConfig;
  ticketLength?: number;
  ticketMethod?: 'LINK' | 'INPUT';
  ticketGeneratedMethod?: string;
  giftCardSetPassActivationLink?: string;
  transactionGroups?: {
    income: Record<string, TransactionGroup>;
    expense: Record<string, TransactionGroup>;
  };
  showOnlyUserCardsInSource?: boolean;
  loan?: {reason?: {code: string; description: string}};
  /** The form that opens a new customer's first deposit. */
  defineCustomerStarterFlowId?: string;

  // What follows concerns the generator of one-time passwords.
  passwordLength?: number;
  selfActivation?: {enable: boolean; availableChannels: string[]; availableOtpTypes: string[]};
  qrActivation?: {enable: boolean};
}

export interface ServerConfig {
  mobileBank?: AppConfig;
  otp?: AppConfig;
}

/** The configuration of one kind of app. */
export const getConfigList = readByGet<string, ServerConfig>(appType => `config/${appType}`, undefined, {
  headers: {'Cache-Control': 'no-cache, no-store'},
});

/** The bank's own wording of the app's texts, unless the app has this version of it already. */
export interface TextChanges {
  file: {hash: string; content: Record<string, string>};
}

export const getLanguageChangeList = readByGet<string | null | undefined, TextChanges | undefined>(
  'customers/resources',
  hash => ({hash: hash ?? undefined}),
);

/** What the customer may do; before login, what everybody may. */
export const getPermissions = readByGet<void, string[]>('customers/permissions', undefined, {
  isAnswer: Array.isArray,
});

interface UpdateAnswer {
  update?: UpdateInfo;
}

const findUpdate = readByGet<void, UpdateAnswer>('customers/checkUpdate');
const findChangesSince = readByGet<string, UpdateAnswer>('customers/checkUpdate', version => ({version}), {
  ignoresUpdate: true,
});

/** What the bank has to say of a newer version; with an earlier version, what has changed since. */
export const checkUpdate: Operation<string | void, UpdateAnswer> = version =>
  version === undefined ? findUpdate() : findChangesSince(version);
