import type {Customer} from '../../Customer';
import {hashSecret} from '../../secrets';
import {words} from '../../words';
import type {DemoCustomer} from './DemoCustomer';

export const arashAccess: DemoCustomer = {
  username: 'arash',
  password: 'Arash@1234',
  about: 'new at the bank, with nothing yet',
};
const password = hashSecret(arashAccess.password);

/** Somebody who became a customer today and has nothing yet. */
export const arash = (): Customer => ({
  username: arashAccess.username,
  password,
  cif: '9100032',
  nationalCode: '0453318207',
  gender: 'MALE',
  mobileNumber: '989351187620',
  firstName: words('آرش', 'Arash'),
  lastName: words('کریمی', 'Karimi'),
  dailyLimit: 2_000_000_000,
  deposits: [],
  cards: [],
  savedCards: [],
});
