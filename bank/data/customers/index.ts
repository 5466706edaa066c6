import type {Customer} from '../../Customer';
import {arash, arashAccess} from './arash';
import {bamdad, bamdadAccess} from './bamdad';
import type {DemoCustomer} from './DemoCustomer';
import {sara, saraAccess} from './sara';

export const demoCustomers: readonly DemoCustomer[] = [saraAccess, bamdadAccess, arashAccess];

export const createCustomers = (): Customer[] => [sara(), bamdad(), arash()];
