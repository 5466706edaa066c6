import type {KnownCustomer} from '../../server/customerInformation';
import {isSameUsername} from '../biometrics/credentials';

type Name = keyof KnownCustomer;

/**
 * Compares the first identifier that both records have, since the bank may leave some out. Without a common one they
 * count as different customers.
 */
export const isSameCustomer = (
  one: KnownCustomer,
  other: KnownCustomer,
  names: readonly Name[] = ['nationalCode', 'cif', 'username'],
): boolean => {
  const common = names.find(name => one[name] && other[name]);
  return common !== undefined && isSameUsername(one[common] ?? '', other[common] ?? '');
};
