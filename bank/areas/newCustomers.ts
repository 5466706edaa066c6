/*
 * Serves the sign-up of a new customer, from choosing a place and a religion to an open account.
 * The two lists give out array positions as codes, and the schema of the last route accepts a code
 * only if it leads back to an entry of the same arrays. That last route checks the signature,
 * refuses duplicates and short passwords, adds the customer to the bank's shared list and logs the
 * session in.
 */
import {z} from 'zod';
import type {DefinedCustomer, IssueLocations} from '../../src/server/services/customer';
import type {AnswerOf} from '../../src/server/Services';
import type {Customer} from '../Customer';
import {places, religions} from '../data/places';
import {nothing, Refusal, route} from '../route';
import {hashSecret} from '../secrets';
import {spoken, words} from '../words';

/**
 * The numbers arrive as text in the query of a GET request, hence the coercion. A missing name
 * becomes the empty string, which every place name contains, so the whole list is found.
 */
const page = z.strictObject({
  name: z.string().default(''),
  offset: z.coerce.number(),
  length: z.coerce.number(),
});

/**
 * The codes are positions in `places` and `religions`. Text that is no number gives `NaN`, which
 * finds no entry and is refused, as is a position past the end.
 */
const newCustomer = z.strictObject({
  username: z.string().min(1),
  password: z.string(),
  religionId: z.string().refine(id => Boolean(religions[Number(id)])),
  issueLocationCode: z.string().refine(code => Boolean(places[Number(code)])),
  birthLocationCode: z.string().refine(code => Boolean(places[Number(code)])),
  signature: z.string(),
  rawData: z.string(),
  certificateSigningRequest: z.string().optional(),
});

/**
 * Counted in characters; a password of exactly 8 passes.
 */
const SHORTEST_PASSWORD = 8;

/** Made-up details: a real bank would get them from the authority that has issued the certificate. */
const open = ({username, password}: z.infer<typeof newCustomer>, mobileNumber: string): Customer => ({
  username,
  password: hashSecret(password),
  cif: mobileNumber.slice(-7),
  nationalCode: mobileNumber.slice(-10),
  gender: 'FEMALE',
  mobileNumber,
  firstName: words('مشتری', 'New'),
  lastName: words('تازه', 'Customer'),
  dailyLimit: 500_000_000,
  deposits: [],
  cards: [],
  savedCards: [],
});

export const newCustomerRoutes = [
  route(
    'session',
    'get',
    'customers/thirdParty/issueLocations',
    page,
    ({fields: {name, offset, length}, request}): IssueLocations => {
      // The code is taken before the filter, so it stays the position in the full list: if only
      // places 4 and 9 match, they keep the codes 4 and 9. Filtering first would renumber them,
      // and the define route would then accept the wrong place.
      const found = places
        .map((place, code) => ({code: String(code), name: spoken(place, request)}))
        .filter(place => place.name.toLowerCase().includes(name.toLowerCase()));
      // The total counts the matches before the cut, so that the app knows whether to ask for a
      // further page.
      return {locations: found.slice(offset, offset + length), totalRecordCount: found.length};
    },
  ),
  route(
    'session',
    'get',
    'customers/thirdParty/religions',
    nothing,
    ({request}): AnswerOf<'getReligions'> => ({
      religions: religions.map((religion, id) => ({id: String(id), name: spoken(religion, request)})),
    }),
  ),
  route(
    'session',
    'post',
    'customers/thirdParty/define',
    newCustomer,
    async ({bank, session, fields}): Promise<DefinedCustomer> => {
      // The signed raw data is the mobile number itself, and the rest of the sign-up takes the
      // number from there.
      const {username, password, signature, rawData: mobileNumber} = fields;
      // The only wait in this handler. From here to the push everything runs in one go, so no
      // second request can add the same number or username between the checks and the push.
      await bank.signing.check(signature, mobileNumber, mobileNumber);
      if (bank.customers.all.some(customer => customer.mobileNumber === mobileNumber))
        throw new Refusal('user_already_exist_error');
      // The order of the checks decides the answer: a taken username with a short password is
      // reported as a duplicate, not as a weak password.
      if (bank.customers.find(username)) throw new Refusal('duplicate_entity_error');
      if (password.length < SHORTEST_PASSWORD) throw new Refusal('password_strength_level_error');
      // The number also yields the identifiers: 989120000001 gives the `cif` 0000001 and the
      // national code 9120000001.
      const customer = open(fields, mobileNumber);
      bank.customers.all.push(customer);
      // Set last, so a refused sign-up leaves the session as it was.
      session.username = username;
      const {cif, nationalCode, gender} = customer;
      return {username, cif, nationalCode, gender, mobileNumber, isLoggedIn: true};
    },
  ),
];
