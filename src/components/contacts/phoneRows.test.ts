/*
 * Checks which numbers become rows and how a search by name narrows them.
 */
import {ValidTypeList} from '../../store/constants/inputs';
import {GlobalStore} from '../../store/GlobalStore';
import {findByName, toPhoneRows} from './phoneRows';

test('the contacts show each mobile number once, and a cleared search all of them', () => {
  GlobalStore.set({key: 'countryCode', value: '+98'});
  const mobile = (number: string) => ({label: 'mobile', number});
  const people = [
    {givenName: 'Ali', phones: [mobile('+98 912 1'), mobile('0912 1'), {label: 'home', number: '021'}]},
    {givenName: 'Sara', phones: [mobile('0912 1')]},
    {phones: [{label: 'iPhone', number: '0935'}]},
  ];
  const rows = toPhoneRows(people, Object.values(ValidTypeList));
  const shown = (text?: string) =>
    findByName(rows, text).map(({name, phoneNumber}) => `${name} ${phoneNumber}`);
  // Ali's two mobile numbers have the same digits, so only the first stays, as it was written.
  // Sara keeps that number because the name counts too. The last person has no name, hence the
  // leading blank.
  expect(shown()).toEqual(['Ali +98 912 1', 'Sara 0912 1', ' 0935']);
  expect(shown('ALI')).toEqual(['Ali +98 912 1']);
});
