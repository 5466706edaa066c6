import {GlobalStore} from './GlobalStore';

beforeEach(() => GlobalStore.reset());

test('keeps what was stored last, also within one list of entries', () => {
  GlobalStore.multiSet([
    {key: 'serverUrl', value: 'https://first/'},
    {key: 'serverUrl', value: 'https://second/'},
  ]);
  expect(GlobalStore.get('serverUrl')).toBe('https://second/');
  GlobalStore.reset();
  expect(GlobalStore.get('serverUrl')).toBeUndefined();
});

test('keeps a choice of calendar for each language apart', () => {
  GlobalStore.set({key: 'fa_ir_currentCalendarType', value: 'jalali'});
  GlobalStore.set({key: 'en_us_currentCalendarType', value: 'gregorian'});
  expect(GlobalStore.get('fa_ir_currentCalendarType')).toBe('jalali');
});
