import {GlobalStore} from '../../store/GlobalStore';
import {digitsToDial} from './phoneNumbers';

test.each([
  ['+98 912 345 6789', '09123456789'],
  ['۰۹۱۲-۳۴۵-۶۷۸۹', '09123456789'],
  ['912 345 6789', '09123456789'],
  ['98 912 34567', '9891234567'],
  // With eleven digits it would pass for one of this country.
  ['+33 6 12 34 56 78', '0033612345678'],
])('%s is dialled as %s', (stored, dialled) => {
  GlobalStore.set({key: 'countryCode', value: '+98'});
  expect(digitsToDial(stored)).toBe(dialled);
});
