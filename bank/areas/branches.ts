/*
 * Lists the bank's branches for searching, and branches and cash machines for the map. The search
 * answers page by page with the number of matches. The map lists go out whole together with a
 * hash; a phone that sends this hash back is spared the same list again.
 */
import {createHash} from 'node:crypto';
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import {branches, cashMachines} from '../data/branches';
import {Refusal, route} from '../route';
import {spoken} from '../words';

/** A list for the map. Refuses with 304 when the phone already has it, which its hash tells. */
const mapList = <Item>(content: Item[], known?: string) => {
  // Comes before the hash, so an empty list is told as 204 whatever the phone has.
  if (content.length === 0) throw new Refusal('no_content', {status: 204});
  // Taken over the finished JSON, so a change in the order of items or in the wording of an
  // address makes a new hash as well.
  const hash = createHash('sha256').update(JSON.stringify(content)).digest('hex');
  if (hash === known) throw new Refusal('not_modified', {status: 304});
  return {content, hash};
};

/**
 * A phone without a list sends no hash; undefined equals no digest, so it gets the full list.
 */
const known = z.strictObject({hash: z.string().optional()});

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
      // Put into words before filtering, so the search runs over what the answer shows, codes and
      // phone numbers included. The fax falls back to an empty text because toLowerCase would
      // throw on undefined. An empty searchText is part of any text and so finds all branches.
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
      // The count is taken before the page is cut: with 12 matches, offset 10 and length 10 give 2
      // branches and a count of 12.
      return {branches: found.slice(offset, offset + length), totalRecordCount: found.length};
    },
  ),
  route('session', 'get', 'map/branch', known, ({fields, request}): AnswerOf<'getMapBranchList'> =>
    mapList(
      branches.map(({name, code, address, phone, fax, latitude, longitude}) => ({
        name: name.fa_ir,
        foreignName: name.en_us,
        code,
        address: spoken(address, request),
        phoneNumber: phone,
        faxNumber: fax,
        latitude: String(latitude),
        longitude: String(longitude),
      })),
      fields.hash,
    ),
  ),
  route('session', 'get', 'map/atm', known, ({bank, fields}): AnswerOf<'getMapAtmList'> =>
    mapList(
      // The second bank has no machines of its own.
      (bank.build === 'sepidar' ? [] : cashMachines).map(({latitude, longitude}) => ({
        latitude: String(latitude),
        longitude: String(longitude),
      })),
      fields.hash,
    ),
  ),
];
