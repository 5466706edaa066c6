/*
 * Checks the requests about bank processes and passes them on to the step functions, which do the
 * work. The same four routes are built twice, once for public processes and once for private ones,
 * while describing a waiting task and listing such tasks exist for customers alone. Starting and
 * performing a task share one submission shape, so a form is checked alike in both.
 */
import {z} from 'zod';
import type {BpmsSubmission} from '../../src/server/services/bpmsForms';
import type {UserTasks} from '../../src/server/services/bpms';
import {
  describeStart,
  describeTask,
  goBack,
  performTask,
  processOf,
  startProcess,
  waitingTasks,
} from '../processes/steps';
import {route, type Call, type Route} from '../route';
import {spoken} from '../words';

const text = z.string();
/**
 * Coerced because a query carries its numbers as text.
 */
const page = z.strictObject({length: z.coerce.number(), offset: z.coerce.number()});
const byId = z.strictObject({id: text});

/**
 * The tuple admits exactly one base64 string: an empty list is refused, and so are two.
 */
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
/**
 * The type of a parameter decides the shape of its value. An input has a list of texts even for a
 * single answer, and a key that its shape doesn't know is refused.
 */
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

/**
 * Changes the static type and nothing at run time; the route's schema has done the checking by
 * then.
 */
const sent = ({fields}: Call<z.infer<typeof submission>>) => fields as BpmsSubmission;

/**
 * The one word sets three things that must agree: who may call, the path, and the access that the
 * step functions are told.
 */
const routesFor = (access: 'public' | 'private'): Route[] => {
  const caller = access === 'public' ? 'session' : 'customer';
  const path = `bpms/${access}`;
  return [
    route(caller, 'get', `${path}/processStartTaskParameters`, byId, call =>
      describeStart(call.fields.id, access, call),
    ),
    route(caller, 'post', `${path}/startProcess`, submission, call => startProcess(access, sent(call), call)),
    route(caller, 'post', `${path}/performTask`, submission, call => performTask(access, sent(call), call)),
    route(caller, 'post', `${path}/backToPreviousTask`, byId, call => goBack(access, call.fields.id, call)),
  ];
};

export const bpmsRoutes = [
  ...routesFor('public'),
  ...routesFor('private'),
  route('customer', 'get', 'bpms/private/processTaskParameters', byId, call =>
    describeTask(call.fields.id, call),
  ),
  route('customer', 'get', 'bpms/private/userTasks', page, (call): UserTasks => {
    // An offset of 20 with a length of 10 gives the tasks at indexes 20 to 29, and an offset past
    // the end an empty list. The id joins run and step, so it changes once the run moves to
    // another step.
    const {length, offset} = call.fields;
    return {
      userTasks: waitingTasks(call)
        .slice(offset, offset + length)
        .map(run => ({
          id: `${run.id}.${run.step}`,
          title: spoken(run.title, call.request),
          processDefinition: {title: spoken(processOf(run).title, call.request), referenceNumber: run.id},
          creationDate: run.since,
        })),
    };
  }),
];
