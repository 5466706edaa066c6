/*
 * Fills the global store in two layers: first the values of the build, at once, then what the
 * device has stored, as soon as it is read. `initClientConfigs` starts both and resolves after the
 * first; the second is held in the shared promise `preferences`, which `preferencesReady` hands
 * out. The order matters, since the second layer looks up calendars in the list of languages that
 * the first has put into the store. Each stored value is checked or has a fallback, so a device
 * with nothing stored runs on the build's values.
 */
import configuration from 'build/configuration';
import {isLocale, loadTexts} from '../../i18n/i18n';
import {device} from '../../platform/device';
import {forceRtl} from '../../platform/layoutDirection';
import {appIsMobileBank} from '../../store/build';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore, type CalendarType, type LanguageEntry, type Locale} from '../../store/GlobalStore';
import {decodeJsonString} from '../../util/texts';
import {toServerAddress} from '../serverAddress';
import {readCalendarType, readMenu, readPermissions} from './readConfiguration';
import {readStored} from './storedValues';
import {CheckForAppCachedResources} from './translationOverrides';
import {type Reader} from '../../util/readers';

const isTrue = (text: string): boolean => text === 'true';

/**
 * `isRtl` is true only for exactly 'true' in the build, whereas the stored value may be in upper
 * or lower case.
 */
const BUILD = {
  locale: configuration.DEFAULT_LANGUAGE as Locale,
  calendar: configuration.DEFAULT_CALENDAR as CalendarType,
  isRtl: isTrue(configuration.DEFAULT_IS_RTL),
};

const applyBuildDefaults = (languages: LanguageEntry[]): void => {
  GlobalStore.multiSet([
    {key: KEYS.DEFAULT_LOCALE, value: BUILD.locale},
    {key: KEYS.DEFAULT_CALENDAR_TYPE, value: BUILD.calendar},
    {key: KEYS.IS_RTL, value: BUILD.isRtl},
    {key: KEYS.BANK_ID, value: configuration.BANK_ID},
    {key: KEYS.BIOMETRIC_FEATURE, value: isTrue(configuration.BIOMETRIC_FEATURE)},
    {key: KEYS.AVAILABLE_LANGUAGES, value: languages},
    {key: KEYS.SERVER_URL, value: configuration.SERVER_URL},
    {key: KEYS.COUNTRY_CODE, value: configuration.COUNTRY_CODE},
    {key: KEYS.DEFAULT_CURRENCY, value: configuration.DEFAULT_CURRENCY_CODE},
  ]);
  forceRtl(BUILD.isRtl);
};

/** The calendar that the build's list of languages gives to the language. */
const calendarOf = (locale: Locale): string | undefined =>
  GlobalStore.get(KEYS.AVAILABLE_LANGUAGES)?.find(language => language.locale === locale)?.calendar;

/**
 * Undefined if nothing readable is stored. It must not become an empty list, which would mean that the bank offers
 * nothing.
 */
const readStoredList = <Item>(stored: string | undefined, read: Reader<Item[]>): Item[] | undefined => {
  const list = decodeJsonString(stored);
  return list === undefined ? undefined : read(list);
};

const applyStoredPreferences = async (): Promise<void> => {
  // Names and keys are matched by position alone: a key added or moved in the list below needs the
  // same change here.
  const [
    locale,
    calendar,
    isRtl,
    countryCode,
    serverUrl,
    currency,
    internalOtpEnabled,
    depositPattern,
    loginMenus,
    permissions,
  ] = await Promise.all(
    [
      STORED.CURRENT_LOCALE,
      STORED.CURRENT_CALENDAR_TYPE,
      STORED.IS_RTL,
      STORED.COUNTRY_CODE,
      STORED.SERVER_URL,
      STORED.DEFAULT_CURRENCY,
      STORED.INTERNAL_OTP_ENABLED,
      STORED.DEPOSIT_PATTERN,
      STORED.LOGIN_MENU_LIST,
      STORED.PERMISSIONS,
    ].map(readStored),
  );
  const currentLocale = isLocale(locale) ? locale : BUILD.locale;
  // Needs a second read, because the key contains the language that the first read has just
  // determined.
  const ownCalendar = await readStored(`${currentLocale}_${STORED.CURRENT_CALENDAR_TYPE}`);
  const currentIsRtl = isRtl ? isRtl.toLowerCase() === 'true' : BUILD.isRtl;

  // The first readable calendar wins: the one chosen for this language, the one stored for the
  // app, the one in the list of languages, the build's. With nothing stored for the language and
  // 'GREGORIAN' for the app, the result is 'gregorian', whatever the list says.
  GlobalStore.multiSet([
    {key: KEYS.CURRENT_LOCALE, value: currentLocale},
    {
      key: KEYS.CURRENT_CALENDAR_TYPE,
      value:
        readCalendarType(ownCalendar) ??
        readCalendarType(calendar) ??
        readCalendarType(calendarOf(currentLocale)) ??
        BUILD.calendar,
    },
    {key: KEYS.IS_RTL, value: currentIsRtl},
    {key: KEYS.COUNTRY_CODE, value: countryCode ?? configuration.COUNTRY_CODE},
    {key: KEYS.SERVER_URL, value: toServerAddress(serverUrl ?? '') ?? configuration.SERVER_URL},
    {key: KEYS.DEFAULT_CURRENCY, value: currency ?? configuration.DEFAULT_CURRENCY_CODE},
    {key: KEYS.INTERNAL_OTP_ENABLED, value: internalOtpEnabled === 'true'},
    {key: KEYS.DEPOSIT_PATTERN, value: depositPattern},
    {key: KEYS.LOGIN_MENU_LIST, value: readStoredList(loginMenus, readMenu)},
    {key: KEYS.PERMISSIONS, value: readStoredList(permissions, readPermissions)},
  ]);
  // The stored direction may differ from the build's, which `applyBuildDefaults` has already set.
  forceRtl(currentIsRtl);
  await Promise.all([loadTexts(currentLocale), CheckForAppCachedResources()]);
};

/**
 * Already resolved until `initClientConfigs` replaces it, so whoever calls `preferencesReady`
 * earlier doesn't wait for anything.
 */
let preferences: Promise<void> = Promise.resolve();

/**
 * Resolves when the stored language, server address and other settings are loaded. Send no request and show no text
 * before.
 */
export const preferencesReady = (): Promise<void> => preferences;

/**
 * Applies the build's values and begins to load the customer's settings; see `preferencesReady`. Rejects only if the
 * build's list of languages is broken.
 */
export const initClientConfigs = (): Promise<void> =>
  new Promise(resolve => {
    // Has to come first: it would wipe out the values set below.
    GlobalStore.reset();
    if (device.platformName === 'android' && appIsMobileBank())
      GlobalStore.set({key: KEYS.DEVICE_MAN, value: device.manufacturer});
    // A list that can't be parsed throws here, which rejects the returned promise before
    // `preferences` is replaced.
    applyBuildDefaults(JSON.parse(configuration.SUPPORTED_LANGUAGES) as LanguageEntry[]);
    // Not awaited: a failure in it reaches those who wait for `preferencesReady`, not the caller
    // of this function.
    preferences = applyStoredPreferences();
    resolve();
  });
