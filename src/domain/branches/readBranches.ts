import type {BranchItem} from '../../server/services/branches';
import {listOf, record, text, withDefault} from '../../util/readers';

const readBranch = record<BranchItem>(
  {name: withDefault(text, ''), code: withDefault(text, '')},
  {phoneNumber: text, fax: text, address: text, cityName: text},
);

/** A branch is known by its name or by its code. */
export const readBranches = listOf(value => {
  const branch = readBranch(value);
  return branch?.name || branch?.code ? branch : undefined;
});
