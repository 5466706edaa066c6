import {storage} from '../../../store/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore, type CalendarType, type LanguageEntry} from '../../../store/GlobalStore';
import {getCalendarType} from '../../../util/calendar';
import {inTurn} from '../../../util/inTurn';

const isCurrent = ({locale}: LanguageEntry): boolean => GlobalStore.get(KEYS.CURRENT_LOCALE) === locale;

/** The calendar that dates follow in the language. */
export const calendarOf = (language: LanguageEntry): string => {
  const chosen = GlobalStore.get(`${language.locale}_${KEYS.CURRENT_CALENDAR_TYPE}`);
  return (isCurrent(language) ? getCalendarType() : (chosen ?? language.calendar)).toLowerCase();
};

/** Stores one choice after the other, so that the last one stays. */
const write = inTurn();

/** Takes effect at once and after the next start. Rejects and changes nothing if the phone can't store the choice. */
export const chooseCalendar = (language: LanguageEntry, calendar: CalendarType): Promise<void> =>
  write(async () => {
    await storage.setItem(`${language.locale}_${STORED.CURRENT_CALENDAR_TYPE}`, calendar);
    GlobalStore.set({key: `${language.locale}_${KEYS.CURRENT_CALENDAR_TYPE}`, value: calendar});
    if (isCurrent(language)) GlobalStore.set({key: KEYS.CURRENT_CALENDAR_TYPE, value: calendar});
  });
