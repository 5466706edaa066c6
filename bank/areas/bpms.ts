import {z} from 'zod';
import type {BpmsSubmission} from '../../src/server/services/bpmsForms';
import type {UserTasks} from '../../src/server/services/bpms';
import {route, type Call, type Route} from '../route';
import {spoken} from '../words';

const text = z.string();
const page = z.strictObject({length: z.coerce.number(), offset: z.coerce.number()});
const byId = z.strictObject({id: text});

const file = z.strictObject({fileName: text, fileType: text, values: z.tuple([z.base64()])});
const table = z.strictObject({
  values: z.array(
    z.strictObject({
      columnValues: z.array(
        z.strictObject({columnName: text, value: z.unknown(), titleValue: text.optional()}),
      ),
    }),
  ),
});
const submission = z.strictObject({
  id: text,
  referenceNumber: text.optional(),
  parameters: z.array(
    z.union([
      z.strictObject({
        id: text,
        type: z.literal('input'),
        value: z.array(text),
        isSecure: z.boolean().optional(),
      }),
      z.strictObject({id: text, type: z.literal('file'), value: file}),
      z.strictObject({id: text, type: z.literal('table'), value: table}),
    ]),
  ),
});

const sent = ({fields}: Call<z.infer<typeof submission>>) => fields as BpmsSubmission;

const routesFor = (access: 'public' | 'private'): Route[] => {
  const caller = access === 'public' ? 'session' : 'customer';
  const path = `bpms/${access}`;
  return [
    route(caller, 'get', `${path}/processStartTaskParameters`, byId, call =>
      call.bank.runs.describeStart(call.fields.id, access, call),
    ),
    route(caller, 'post', `${path}/startProcess`, submission, call =>
      call.bank.runs.start(access, sent(call), call),
    ),
    route(caller, 'post', `${path}/performTask`, submission, call =>
      call.bank.runs.go(access, sent(call), call),
    ),
    route(caller, 'post', `${path}/backToPreviousTask`, byId, call =>
      call.bank.runs.back(access, call.fields.id, call),
    ),
  ];
};

export const bpmsRoutes = [
  ...routesFor('public'),
  ...routesFor('private'),
  route('customer', 'get', 'bpms/private/processTaskParameters', byId, call =>
    call.bank.runs.describeTask(call.fields.id, call),
  ),
  route('customer', 'get', 'bpms/private/userTasks', page, (call): UserTasks => {
    const {length, offset} = call.fields;
    const waiting = call.bank.runs.waitingFor(call.bank.customers.caller(call));
    return {
      userTasks: waiting.slice(offset, offset + length).map(({id, process, step, since}) => ({
        id: `${id}.${step}`,
        title: spoken(process.steps[step]!.title, call.request),
        processDefinition: {title: spoken(process.title, call.request), referenceNumber: id},
        creationDate: since,
      })),
    };
  }),
];
