import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import {branches} from '../data/branches';
import {route} from '../route';
import {spoken} from '../words';

const flag = z.boolean().optional();

export const branchRoutes = [
  route(
    'session',
    'post',
    'branch/list',
    z.strictObject({
      length: z.int().positive(),
      offset: z.int().nonnegative(),
      searchText: z.string().default(''),
      showVisitableBranches: flag,
      isForInauguration: flag,
      currency: z.string().optional(),
      depositType: z.string().optional(),
    }),
    ({request, fields: {offset, length, searchText}}): AnswerOf<'branchList'> => {
      const found = branches
        .map(({name, city, address, code, phone, fax = ''}) => ({
          name: spoken(name, request),
          code,
          phoneNumber: phone,
          fax,
          address: spoken(address, request),
          cityName: spoken(city, request),
        }))
        .filter(branch =>
          Object.values(branch).some(text => text.toLowerCase().includes(searchText.toLowerCase())),
        );
      return {branches: found.slice(offset, offset + length), totalRecordCount: found.length};
    },
  ),
];
