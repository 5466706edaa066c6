/*
 * Lets a customer see the approvals that concern them and approve, deny, execute or cancel them.
 * Routes that name an approval look it up through `find`, which searches only what `mine` returns.
 * Approving, denying and executing run through `decide`, which checks the right to act, then the
 * second factor, and only then acts. The preview routes tell beforehand which proofs the customer
 * will need.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {KartablItem} from '../../src/server/services/kartabl';
import type {PreviewConstraints} from '../../src/server/services/secondFactors';
import {amountOf, type Approval} from '../approvals/Approval';
import {approve, cancel, deny, execute, isConcerned, may} from '../approvals/approvals';
import {Refusal, route, type Call} from '../route';
import {answers, confirm, describeDemands} from '../secondFactors';
import {spoken} from '../words';

const text = z.string();
const kartablId = z.union([z.number(), text]);
const amount = z.union([z.number(), text]).optional();

/**
 * After parsing, `offset`, `onlyActionable` and `description` have a value even if the app left
 * them out. The optional fields stay undefined, which `isWanted` takes as no wish.
 */
const filter = z.strictObject({
  length: z.int().positive(),
  offset: z.int().nonnegative().default(0),
  onlyActionable: z.boolean().default(false),
  statuses: z.array(text).optional(),
  description: text.default(''),
  serviceNames: z.array(text).optional(),
  fromCreationDate: z.iso.date().optional(),
  toCreationDate: z.iso.datetime().optional(),
  sourceDepositNumber: text.optional(),
});

/**
 * The result depends on who asks: `userViewed` and the three flags at the end are worked out for
 * this customer, and the description is in the language of the request. An amount of zero is left
 * out.
 */
const describe = (approval: Approval, call: Call<unknown>): KartablItem => {
  const {customer} = call;
  return {
    kartablId: approval.id,
    serviceName: approval.service,
    status: approval.status,
    description: spoken(approval.description, call.request),
    creationDate: approval.created,
    expirationDate: approval.expires,
    lastStatusChangeDate: approval.changed,
    userViewed: approval.seenBy.has(customer.cif),
    sourceDeposit: approval.source,
    amount: amountOf(approval) || undefined,
    currency: 'IRR',
    referenceId: approval.reference,
    failureReason: approval.failure?.reason,
    approvable: may(approval, 'approve', customer),
    executable: may(approval, 'execute', customer),
    cancellable: may(approval, 'cancel', customer),
  };
};

const mine = (call: Call<unknown>): Approval[] => {
  const {customer} = call;
  return call.bank.approvals.filter(approval => isConcerned(approval, customer));
};

/**
 * Ids arrive as numbers or strings, so 12 and "12" find the same approval. Text that is no number
 * becomes NaN, which equals no id and ends in the refusal. So does an approval that does not
 * concern this customer.
 */
const find = (call: Call<unknown>, wanted: number | string): Approval => {
  const found = mine(call).find(({id}) => id === Number(wanted));
  if (!found) throw new Refusal('entity_not_found_error');
  return found;
};

/**
 * Works on the described item, not on the approval, because the searched description is the one
 * the customer sees in their own language.
 */
const isWanted = (item: KartablItem, wanted: z.infer<typeof filter>): boolean => {
  const {statuses, serviceNames, fromCreationDate, toCreationDate, sourceDepositNumber} = wanted;
  const created = Number(item.creationDate);
  // A list left out lets everything pass, but an empty list matches nothing. Both date limits are
  // inclusive: the first is midnight of that day in the server's time zone, the second an exact
  // moment. Without a wished deposit the last line compares the item's deposit with itself and so
  // holds.
  return (
    (!wanted.onlyActionable || item.approvable || item.executable || item.cancellable) &&
    (statuses?.includes(item.status!) ?? true) &&
    (serviceNames?.includes(item.serviceName!) ?? true) &&
    (item.description ?? '').includes(wanted.description) &&
    (!fromCreationDate || created >= new Date(`${fromCreationDate}T00:00:00`).getTime()) &&
    (!toCreationDate || created <= new Date(toCreationDate).getTime()) &&
    (sourceDepositNumber ?? item.sourceDeposit) === item.sourceDeposit
  );
};

/** What the customer has to prove, as kartabl names it: without "ToOthers", and never a signature. */
const demandsOn = (call: Call<{amount?: number | string}>): PreviewConstraints => {
  const {customer} = call;
  // The amount is what the app sends, or 0 without one. That only shapes this preview: `decide`
  // takes the amount from the stored approval.
  const {constraints = [], ...challenge} = describeDemands(call, customer, Number(call.fields.amount ?? 0));
  // The suffix goes first, so a signature demand that carried it would be dropped by the filter
  // too.
  return {
    ...challenge,
    constraints: constraints
      .map(name => name.replace('ToOthers', '') as typeof name)
      .filter(name => name !== 'digitalSignature'),
  };
};

const preview = z.strictObject({amount, currency: text.optional()});
const action = z.strictObject({kartablId, note: text.optional(), constraints: answers.optional()});

/**
 * `type` selects the right that is needed and the purpose of the proof, while `carryOut` does the
 * deed. Denying comes in as APPROVE_KARTABL with `deny`, so it takes the same right and the same
 * proof as approving.
 */
const decide = async (
  call: Call<z.infer<typeof action>>,
  type: 'APPROVE_KARTABL' | 'EXECUTE_KARTABL',
  carryOut: typeof approve,
): Promise<void> => {
  const approval = find(call, call.fields.kartablId);
  const {customer} = call;
  // Checked before `confirm`, which uses up the customer's SMS code.
  if (!may(approval, type === 'APPROVE_KARTABL' ? 'approve' : 'execute', customer))
    throw new Refusal('kartabl_not_approvable_for_user_error');
  const purpose = {type, source: String(approval.id)};
  await confirm(call, {units: amountOf(approval), isToOwn: false, purpose}, call.fields.constraints);
  // Reached only if `confirm` did not throw, so a failed proof changes nothing in the approval.
  carryOut({bank: call.bank, approval, customer, note: call.fields.note});
};

export const kartablRoutes = [
  route('customer', 'post', 'kartabl/list', filter, (call): AnswerOf<'getKartabls'> => {
    const {length, offset} = call.fields;
    // Described first, then filtered, then cut into a page. `totalRecords` counts the matches
    // before the cut: with 25 matches, offset 20 and length 10 the app gets 5 items and a total of
    // 25.
    const found = mine(call)
      .map(approval => describe(approval, call))
      .filter(item => isWanted(item, call.fields));
    return {kartablList: found.slice(offset, offset + length), totalRecords: found.length};
  }),
  route(
    'customer',
    'get',
    'kartabl/detail',
    z.strictObject({kartablId: text}),
    (call): AnswerOf<'getKartablDetail'> => {
      const approval = find(call, call.fields.kartablId);
      // `detail` is a function: given a translator it builds the details in the language of the
      // request, which then travel as a JSON string inside the answer.
      const {service, detail, signers, failure} = approval;
      return {
        kartablDetail: {
          serviceName: service,
          serviceDetail: JSON.stringify(detail(text => spoken(text, call.request))),
          amount: amountOf(approval) || undefined,
          currency: 'IRR',
          errorDetails: failure?.details,
          kartablUsers: signers.map(({name, date, role, lastAction, lastActionNote}) => ({
            role,
            lastAction,
            lastActionNote,
            name: spoken(name, call.request),
            lastActionDate: date,
          })),
        },
      };
    },
  ),
  route(
    'customer',
    'post',
    'kartabl/markAsRead',
    z.strictObject({kartablReadRequests: z.array(z.strictObject({kartablId}))}),
    call => {
      const {cif} = call.customer;
      // Marking twice changes nothing. An id that is not found ends the loop with a refusal, and
      // the ones before it stay marked.
      for (const {kartablId: id} of call.fields.kartablReadRequests) find(call, id).seenBy.add(cif);
    },
  ),
  route('customer', 'post', 'kartabl/approve/preview', preview, demandsOn),
  route('customer', 'post', 'kartabl/execute/preview', preview, demandsOn),
  route(
    'customer',
    'post',
    'kartabl/approve/do',
    action.extend({action: z.enum(['APPROVE', 'DENY'])}),
    call => decide(call, 'APPROVE_KARTABL', call.fields.action === 'DENY' ? deny : approve),
  ),
  route('customer', 'post', 'kartabl/execute/do', action, call => decide(call, 'EXECUTE_KARTABL', execute)),
  route('customer', 'post', 'kartabl/cancel', action.omit({constraints: true}), call => {
    const {bank, fields, customer} = call;
    cancel({bank, approval: find(call, fields.kartablId), customer, note: fields.note});
  }),
];
