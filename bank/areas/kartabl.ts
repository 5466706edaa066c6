import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {KartablItem} from '../../src/server/services/kartabl';
import {route} from '../route';
import {spoken} from '../words';

const filter = z.strictObject({
  length: z.int().positive(),
  offset: z.int().nonnegative().default(0),
  onlyActionable: z.boolean().default(false),
});

const isActionable = ({approvable, executable, cancellable}: Omit<KartablItem, 'description'>): boolean =>
  approvable || executable || cancellable;

export const kartablRoutes = [
  route('customer', 'post', 'kartabl/list', filter, (call): AnswerOf<'getKartabls'> => {
    const {length, offset, onlyActionable} = call.fields;
    const {approvals = []} = call.bank.customers.caller(call);
    const found = onlyActionable ? approvals.filter(isActionable) : approvals;
    return {
      kartablList: found
        .slice(offset, offset + length)
        .map(approval => ({...approval, description: spoken(approval.description, call.request)})),
      totalRecords: found.length,
    };
  }),
];
