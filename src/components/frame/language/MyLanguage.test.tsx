/*
 * Goes through a change of language as a customer would: the button in the row, the sheet, then an
 * entry. Navigation's overlay and the restart are replaced by mocks, while storage, the global
 * store and the layout direction are real, so that the tests can read there what a choice has left
 * behind.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import type {ModalOptions, OpenModal} from '../../../core/overlays/modalOptions';
import {forceRtl, isRtl} from '../../../platform/layoutDirection';
import {Navigation} from '../../../platform/navigation';
import {restartApp} from '../../../platform/restart';
import {platformStorage} from '../../../platform/storage';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore, type LanguageEntry} from '../../../store/GlobalStore';
import {MyLanguage} from './MyLanguage';

jest.mock('../../../platform/restart', () => ({restartApp: jest.fn()}));

const english: LanguageEntry = {locale: 'en_us', title: 'English', calendar: 'gregorian'};
const persian: LanguageEntry = {locale: 'fa_ir', title: 'فارسی', calendar: 'jalali', direction: 'RTL'};
const showOverlay = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('overlay');
const sheet = {close: jest.fn()} as Partial<OpenModal> as OpenModal;

/**
 * The current locale is always English, so Persian is a real change and English is none.
 */
const offer = (...languages: LanguageEntry[]) => {
  GlobalStore.set({key: KEYS.AVAILABLE_LANGUAGES, value: languages});
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'en_us'});
  return render(<MyLanguage />);
};

const choose = async (title: string) => {
  fireEvent.click(screen.getByRole('button', {name: 'language_settings_button'}));
  // The mocked `showOverlay` opens nothing, so the content of the sheet is taken from its last
  // call and rendered by hand.
  const {innerView} = showOverlay.mock.lastCall![0].passProps as ModalOptions;
  render(<>{innerView?.(sheet)}</>);
  fireEvent.click(screen.getByRole('button', {name: title}));
  await act(() => jest.advanceTimersByTimeAsync(150));
};

beforeEach(() => {
  jest.useFakeTimers();
  // The first test leaves the direction at right to left, which would spoil the check for false in
  // the second.
  forceRtl(false);
});
afterEach(() => {
  jest.useRealTimers();
  // Clears the recorded calls but keeps the mocked results, so `showOverlay` still resolves in the
  // next test.
  jest.clearAllMocks();
});

it('keeps the language and starts the app anew', async () => {
  offer(english, persian);
  await choose('فارسی');
  expect(await platformStorage.getItem('currentLocale')).toBe('fa_ir');
  expect(await platformStorage.getItem('isRtl')).toBe('true');
  expect(isRtl()).toBe(true);
  expect(restartApp).toHaveBeenCalledTimes(1);
});

it('says so when the language cannot be kept, and changes nothing', async () => {
  offer(english, persian);
  jest.spyOn(platformStorage, 'multiSet').mockRejectedValueOnce(new Error('full'));
  await choose('فارسی');
  // The last call is now the error message, which came after the sheet.
  expect(showOverlay.mock.lastCall![0].passProps).toMatchObject({
    type: 'error',
    message: 'The language could not be saved. Please try again.',
  });
  expect(isRtl()).toBe(false);
  expect(restartApp).not.toHaveBeenCalled();
});

it('cannot choose the current language, and is not there without a choice', async () => {
  const {unmount} = offer(english, persian);
  await choose('English');
  expect(restartApp).not.toHaveBeenCalled();
  unmount();
  expect(offer(english).container.textContent).toBe('');
});
