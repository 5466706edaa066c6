import type {Customer} from '../../Customer';
import {hashSecret} from '../../secrets';
import {words} from '../../words';
import type {DemoCustomer} from './DemoCustomer';

export const navidAccess: DemoCustomer = {
  username: 'navid',
  password: 'Navid@1234',
  about: 'logs in with a code by SMS as well',
};
const password = hashSecret(navidAccess.password);

/** Somebody careful. */
export const navid = (): Customer => ({
  username: navidAccess.username,
  password,
  secondFactors: ['ticket'],
  cif: '9100147',
  nationalCode: '0012345679',
  gender: 'MALE',
  mobileNumber: '989191240753',
  firstName: words('نوید', 'Navid'),
  lastName: words('رستمی', 'Rostami'),
  dailyLimit: 0,
  deposits: [],
  cards: [],
  savedCards: [],
});
