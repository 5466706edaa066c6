import type {KnownCustomer} from '../../server/customerInformation';
import {isSameUsername} from '../biometrics/credentials';

type Name = keyof KnownCustomer;

/**
 * The first name that both bear decides: the bank may leave one out, which makes nobody somebody else. Whoever has none
 * in common is another customer.
 */
export const isSameCustomer = (
  one: KnownCustomer,
  other: KnownCustomer,
  names: readonly Name[] = ['nationalCode', 'cif', 'username'],
): boolean => {
  const common = names.find(name => one[name] && other[name]);
  return common !== undefined && isSameUsername(one[common] ?? '', other[common] ?? '');
};
