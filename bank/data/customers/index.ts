import type {Customer} from '../../Customer';
import {hashSecret} from '../../secrets';
import type {BankCodes} from '../ownBanks';
import {productsOf} from '../products';
import {DEMO_SECOND_PASSWORD, type DemoCustomer} from './DemoCustomer';
import {arash, arashAccess} from './arash';
import {bamdad, bamdadAccess} from './bamdad';
import {mina, minaAccess} from './mina';
import {navid, navidAccess} from './navid';
import {parisa} from './parisa';
import {sara, saraAccess} from './sara';

export const demoCustomers: readonly DemoCustomer[] = [
  saraAccess,
  bamdadAccess,
  arashAccess,
  navidAccess,
  minaAccess,
];

const secondPassword = hashSecret(DEMO_SECOND_PASSWORD);

export const createCustomers = (codes: BankCodes): Customer[] => {
  const products = productsOf(codes);
  const people = [sara, bamdad, arash, navid, mina, parisa];
  return people.map(create => ({secondPassword, ...create(products)}));
};
