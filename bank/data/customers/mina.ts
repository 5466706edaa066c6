import type {Customer} from '../../Customer';
import {hashSecret} from '../../secrets';
import {words} from '../../words';
import type {DemoCustomer} from './DemoCustomer';

export const minaAccess: DemoCustomer = {
  username: 'mina',
  password: 'Mina@1234',
  about: 'logs in with a digital signature as well',
};
const password = hashSecret(minaAccess.password);

/** Somebody who signs what she does at the bank. */
export const mina = (): Customer => ({
  username: minaAccess.username,
  password,
  secondFactors: ['digitalSignature'],
  cif: '9100258',
  nationalCode: '0076543218',
  gender: 'FEMALE',
  mobileNumber: '989361840527',
  firstName: words('مینا', 'Mina'),
  lastName: words('صادقی', 'Sadeghi'),
  dailyLimit: 0,
  deposits: [],
  cards: [],
  savedCards: [],
});
