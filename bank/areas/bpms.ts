import {z} from 'zod';
import type {BpmsUserTask} from '../../src/server/services/bpms';
import {route} from '../route';
import {spoken} from '../words';

const page = z.strictObject({length: z.coerce.number(), offset: z.coerce.number()});

export const bpmsRoutes = [
  route('customer', 'get', 'bpms/private/userTasks', page, (call): {userTasks: BpmsUserTask[]} => {
    const {length, offset} = call.fields;
    const {tasks = []} = call.bank.customers.caller(call);
    return {
      userTasks: tasks.slice(offset, offset + length).map(({title, process, ...task}) => ({
        ...task,
        title: spoken(title, call.request),
        processDefinition: {...process, title: spoken(process.title, call.request)},
      })),
    };
  }),
];
