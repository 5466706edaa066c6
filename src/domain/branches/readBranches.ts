import type {BranchItem} from '../../server/services/branches';
import {listOf, record, text, withDefault} from '../../util/readers';

export const readBranches = listOf(
  record<BranchItem>(
    {name: withDefault(text, ''), code: withDefault(text, '')},
    {phoneNumber: text, fax: text, address: text, cityName: text},
  ),
);
