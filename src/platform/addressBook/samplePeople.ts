import type {Person} from './types';

const mobile = (number: string) => ({label: 'mobile', number});

/** Phone numbers in the various notations that real address books hold. */
export const samplePeople: Person[] = [
  {givenName: 'Ali', familyName: 'Amini', phones: [mobile('+98 912 345 6789'), mobile('09123456789')]},
  {givenName: 'Hans', familyName: 'Weber', phones: [mobile('+49 170 1234567')]},
  {givenName: 'Negar', phones: [{label: 'home', number: '021 8765 4321'}, mobile('(0921) 555-0142')]},
  {givenName: 'رضا', familyName: 'محمدی', phones: [mobile('۰۹۳۵ ۱۱۱ ۲۲۳۳')]},
  {givenName: 'سارا', familyName: 'کریمی', phones: [{label: 'iPhone', number: '0098 919 876 5432'}]},
  {phones: [mobile('0936-700-8090')]},
];
