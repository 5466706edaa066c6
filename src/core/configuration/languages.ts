import type {ServerAnswer} from '../../server/ServerAnswer';
import type {ServerConfig} from '../../server/services/configuration';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore, type CalendarType, type LanguageEntry} from '../../store/GlobalStore';
import {configOfThisApp} from './serverConfigurationFields';
import {readStored} from './storedValues';
import {updateTranslationOverrides} from './translationOverrides';

/** The calendar that the customer chose for the language, else the language's own. */
const keepCalendar = async ({locale, calendar}: LanguageEntry): Promise<void> => {
  const chosen = await readStored(`${locale}_${STORED.CURRENT_CALENDAR_TYPE}`);
  GlobalStore.set({
    key: `${locale}_${KEYS.CURRENT_CALENDAR_TYPE}`,
    value: (chosen ?? calendar).toLowerCase() as CalendarType,
  });
};

/** Takes over the languages of a configuration. Their calendars and the bank's own wording come later. */
export const getAndSaveLanguagesAndCalendars = (answer: ServerAnswer<ServerConfig>): void => {
  const languages = configOfThisApp(answer.data)?.user?.languages;
  if (!languages) return;
  GlobalStore.set({key: KEYS.AVAILABLE_LANGUAGES, value: languages.available});
  languages.available.forEach(language => void keepCalendar(language));
  if (languages.change?.length) void updateTranslationOverrides();
};
