import type {ServerAnswer} from '../../server/ServerAnswer';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore, type LanguageEntry} from '../../store/GlobalStore';
import {readCalendarType} from './readConfiguration';
import {configOfThisApp} from './serverConfigurationFields';
import {readStored} from './storedValues';
import {updateTranslationOverrides} from './translationOverrides';

/** The calendar that the customer chose for the language, else the language's own. */
const keepCalendar = async ({locale, calendar}: LanguageEntry): Promise<void> => {
  const chosen = await readStored(`${locale}_${STORED.CURRENT_CALENDAR_TYPE}`);
  const value = readCalendarType(chosen) ?? readCalendarType(calendar);
  GlobalStore.set({key: `${locale}_${KEYS.CURRENT_CALENDAR_TYPE}`, value});
};

/** Stores the languages of a configuration. Their calendars and the bank's own texts are loaded in the background. */
export const getAndSaveLanguagesAndCalendars = (answer: ServerAnswer): void => {
  const languages = configOfThisApp(answer.data)?.user?.languages;
  if (!languages) return;
  // If the bank sends no valid language, keep the ones we have.
  if (languages.available.length > 0)
    GlobalStore.set({key: KEYS.AVAILABLE_LANGUAGES, value: languages.available});
  languages.available.forEach(language => void keepCalendar(language));
  if (languages.change?.length) void updateTranslationOverrides();
};
