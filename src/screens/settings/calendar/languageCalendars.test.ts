/*
 * Checks that a choice for the language in use applies at once, that one for another language is
 * merely remembered, and that a failed write leaves the calendar alone.
 */
import {platformStorage} from '../../../platform/storage';
import {GlobalStore, type LanguageEntry} from '../../../store/GlobalStore';
import {isJalali} from '../../../util/calendar';
import {calendarOf, chooseCalendar} from './languageCalendars';

/**
 * The entries name calendars in capitals, the choices in small letters; calendarOf evens this out.
 */
const persian: LanguageEntry = {locale: 'fa_ir', title: 'فارسی', calendar: 'JALALI'};
const english: LanguageEntry = {locale: 'en_us', title: 'English', calendar: 'GREGORIAN'};

// Emptied first, so that no choice leaks from one test into the next.
beforeEach(async () => {
  await platformStorage.clear();
  GlobalStore.reset();
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'fa_ir'},
    {key: 'defaultCalendarType', value: 'jalali'},
  ]);
});

test('the choice for another language waits until the app speaks it', async () => {
  expect([persian, english].map(calendarOf)).toEqual(['jalali', 'gregorian']);
  await chooseCalendar(english, 'jalali');
  await chooseCalendar(persian, 'gregorian');
  expect([persian, english].map(calendarOf)).toEqual(['gregorian', 'jalali']);
  // Follows fa_ir, the current locale, although English has just been given "jalali".
  expect(isJalali()).toBe(false);
});

test('a choice that can’t be kept changes nothing', async () => {
  jest.spyOn(platformStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await expect(chooseCalendar(persian, 'gregorian')).rejects.toThrow('full');
  expect(isJalali()).toBe(true);
});
