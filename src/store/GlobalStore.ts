import type {GLOBAL_STORE_KEYS} from './constants/globalStoreKeys';
import type {CurrentScreen} from './CurrentScreen';

export type Locale = 'fa_ir' | 'en_us';
export type CalendarType = 'jalali' | 'gregorian';

export interface LanguageEntry {
  locale: Locale;
  title: string;
  /** In upper or lower case: convert it to lower case before you compare. */
  calendar: string;
  /** Wins over `direction` when present. */
  isRtl?: boolean;
  direction?: string;
}

/**
 * What lies under each key of the store. A module that keeps something of its own there lists its key in
 * `globalStoreKeys.ts`, and declares its type beside that type's definition:
 *
 *     declare module '../store/GlobalStore' {
 *       interface GlobalState { userCards: CachedList<CardItem> }
 *     }
 */
export interface GlobalState {
  defaultLocale: Locale;
  currentLocale: Locale;
  supportedLanguages: LanguageEntry[];
  defaultCalendarType: CalendarType;
  currentCalendarType: CalendarType;
  isRtl: boolean;
  countryCode: string;
  defaultCurrency: string;
  serverUrl: string;
  bankId: string;
  deviceMan: string;
  biometricFeature: boolean;
  sessionId: string;
  isTemporarySession: boolean;
  screenScope: CurrentScreen;
  currentTabId: string;
  overlayCount: number;
  topAreaHeight: number;
  bottomAreaHeight: number;
  [overrides: `${string}_languageChangeList`]: Record<string, string>;
  [calendar: `${string}_currentCalendarType`]: CalendarType;
}

/** A key has to be listed, so that whoever adds one decides whether it survives the logout. */
type GlobalStoreKey =
  | (typeof GLOBAL_STORE_KEYS)[keyof typeof GLOBAL_STORE_KEYS]
  | `${string}_${'languageChangeList' | 'currentCalendarType'}`;
type Stored<Key extends GlobalStoreKey> =
  (Key extends keyof GlobalState ? GlobalState[Key] : unknown) | null | undefined;
export type GlobalStoreEntry = {[Key in GlobalStoreKey]: {key: Key; value: Stored<Key>}}[GlobalStoreKey];

/**
 * The one in-memory store of the running app. It holds the values themselves, not copies, and nothing in it
 * survives a restart. A key is emptied by storing null.
 */
export class GlobalStore {
  private static globalState: Partial<Record<GlobalStoreKey, unknown>> = {};

  static get<Key extends GlobalStoreKey>(key: Key): Stored<Key> {
    return this.globalState[key] as Stored<Key>;
  }

  static set<Key extends GlobalStoreKey>({key, value}: {key: Key; value: Stored<Key>}): true {
    this.globalState[key] = value;
    return true;
  }

  static multiSet(entries: GlobalStoreEntry[] = []): true {
    for (const {key, value} of entries) this.globalState[key] = value;
    return true;
  }

  static reset(): true {
    this.globalState = {};
    return true;
  }
}
