/*
 * Leads a customer through a process: shows the form of a step, checks and keeps the answers, and
 * moves on. The state is in the run, whose `step` and `answers` are changed in place. A new run
 * enters `bank.runs.all` only after its first step has succeeded; later calls find it there
 * through `findTask`. Both ways lead to `perform`, which ends in `turnTo` or, after a
 * cancellation, in `giveUp`. The last step of a process counts as its receipt.
 */
import type {
  BpmsParameter,
  BpmsParameterGroup,
  BpmsStepResult,
  BpmsSubmission,
  BpmsTableValue,
  BpmsTask,
} from '../../src/server/services/bpmsForms';
import {Refusal} from '../Refusal';
import type {Call} from '../route';
import {spoken, words, type Words} from '../words';
import {processes} from './definitions';
import type {Process, Step} from './Process';
import {refuse} from './refuse';
import type {Run} from './Run';

type Access = Process['access'];

const findProcess = (wanted: string, access: Access): Process => {
  const process = processes.find(({id}) => id === wanted);
  // An unknown id leaves `process` undefined, so it is refused in the same way as a process of the
  // other access.
  if (process?.access !== access) throw new Refusal('entity_not_found_error');
  return process;
};

/**
 * The `!` counts on the run naming an existing definition; `prepare` hands on only ids that
 * `findProcess` has found.
 */
export const processOf = (run: Run): Process => processes.find(({id}) => id === run.process)!;

const stepOf = (run: Run): Step => processOf(run).steps[run.step]!;

/** Fills in what the customer entered earlier, when they come back to a step. Secrets and files stay empty. */
const withAnswer = (field: BpmsParameter, answer: unknown): BpmsParameter => {
  const {value} = field;
  if (answer === undefined || field.type === 'CONSTANT') return field;
  switch (value.valueType) {
    case 'PASSWORD':
    case 'FILE':
    case 'IMAGE':
      return field;
    case 'TABLE':
      return {...field, value: {...value, values: (answer as BpmsTableValue).values}};
    case 'ENUM_MULTI_SELECT': {
      const chosen = answer as string[];
      // Sets `active` on each option, also to false: with the options a, b and c, the answer ["b"]
      // gives false, true, false.
      const options = value.definitionValues.map(option => ({
        ...option,
        active: chosen.includes(option.name),
      }));
      return {...field, value: {...value, definitionValues: options}};
    }
    default:
      // Answers of the other types are lists with one entry, so ["5000"] is filled in as "5000".
      return {...field, value: {...value, values: (answer as string[])[0]}};
  }
};

const groupsOf = (run: Run, call: Call<unknown>): BpmsParameterGroup[] =>
  stepOf(run)
    .groups(run, call)
    .map(({name = words('', ''), fields}) => ({
      name: spoken(name, call.request),
      parameters: fields.map(field => {
        const parameter = field(call.request);
        return withAnswer(parameter, run.answers[parameter.id]);
      }),
    }));

/**
 * `every` is true for an empty list, so [] is empty just like [""], while ["", "a"] is not.
 */
const isEmpty = (value: unknown): boolean =>
  value === undefined || (Array.isArray(value) && value.every(part => part === ''));

const describe = (run: Run, call: Call<unknown>): BpmsStepResult => {
  const {title, type, elsewhere} = stepOf(run);
  const process = processOf(run);
  // The task id joins the run and its step: run "17" at step 2 gives "17.2". `findTask` splits it
  // at the dot, so a run id must not contain one.
  return {
    nextTask: {
      id: `${run.id}.${run.step}`,
      type,
      title: spoken(title, call.request),
      groupedParameters: groupsOf(run, call),
    },
    processDefinition: {
      id: process.id,
      title: spoken(process.title, call.request),
      referenceNumber: run.id,
    },
    ...(elsewhere && {
      existenceStatus: 'EXIST_NOT_RELATED_TO_CHANNEL' as const,
      relatedChannelInfo: {channels: elsewhere.map(channel => ({title: spoken(channel, call.request)}))},
    }),
  };
};

/**
 * Serves both directions. `since` starts again at each move, and `waitingTasks` sorts by it.
 */
const turnTo = (run: Run, step: number, call: Call<unknown>): BpmsStepResult => {
  run.step = step;
  run.since = Date.now();
  return describe(run, call);
};

/** Ends the run with a receipt that has no facts. */
const giveUp = (run: Run, {request}: Call<unknown>): BpmsStepResult => {
  // At the last step the run counts as over: `waitingTasks` leaves it out, and the ids of its
  // earlier tasks are refused.
  run.step = processOf(run).steps.length - 1;
  const title = words('درخواست لغو شد', 'The request has been cancelled');
  return {nextTask: {type: 'RECEIPT', title: spoken(title, request), groupedParameters: []}};
};

const perform = (run: Run, {parameters}: BpmsSubmission, call: Call<unknown>): BpmsStepResult => {
  // Comes before the checks, so that a customer can cancel with required fields still empty.
  if (parameters.some(({id}) => id === 'cancel')) return giveUp(run, call);
  // Builds the form again from the run to learn what may be answered. This has to happen before
  // the answers change, as the groups are made from the run. Constants are left out, so sending
  // one counts as an answer to what was not asked.
  const asked = groupsOf(run, call)
    .flatMap(group => group.parameters)
    .filter(({type}) => type !== 'CONSTANT');
  const given = Object.fromEntries(parameters.map(({id, value}) => [id, value]));
  // These are reported, but the loop below stores only what was asked, so they don't get into the
  // run.
  const unknown = parameters.filter(({id}) => !asked.some(field => field.id === id));
  if (unknown.length > 0)
    call.bank.onMisfit(`answers to what was not asked: ${unknown.map(({id}) => id).join()}`);
  // Checked before anything is stored: a missing field leaves the run as it was.
  const missing = asked.find(({id, required}) => required && isEmpty(given[id]));
  if (missing) refuse(words(`«${missing.title}» وارد نشده است.`, `"${missing.title}" is missing.`), call);
  // Goes through the fields, not the answers, so that a field emptied on a second visit loses its old answer.
  for (const {id} of asked) run.answers[id] = given[id];
  // Runs after the answers are stored, so that it can read them, and before the step changes. If
  // it throws, the run stays at this step and the customer can send the form again.
  stepOf(run).take?.(run, call);
  return turnTo(run, run.step + 1, call);
};

/** The id names the run and its step: a step that was done before is refused. */
const findTask = (taskId = '', access: Access, call: Call<unknown>): Run => {
  // "17.2" gives the run "17" and the step "2". Without a dot the step is undefined, which becomes
  // NaN below and matches no step.
  const [id = '', step] = taskId.split('.');
  const run = call.bank.runs.all.get(id);
  // A run without a customer is open to whoever has its id. `call.customer` is read only for a run
  // that has one, because reading it refuses callers who are not logged in.
  const isTheirs =
    run && processOf(run).access === access && (!run.customer || run.customer === call.customer);
  if (!isTheirs) throw new Refusal('entity_not_found_error');
  // If the run is at step 3 by now, sending "17.2" once more ends here instead of doing step 2
  // twice.
  if (run.step !== Number(step))
    refuse(words('این مرحله پیش‌تر انجام شده است.', 'This step has been done already.'), call);
  return run;
};

/**
 * The customer is read for private processes only, so that public ones work before login.
 */
const prepare = (id: string, access: Access, call: Call<unknown>): Run =>
  call.bank.runs.prepare(findProcess(id, access).id, access === 'private' ? call.customer : undefined);

/** The form that begins a process. */
export const describeStart = (flowId: string, access: Access, call: Call<unknown>): BpmsTask => {
  // The run serves to draw the form and is not stored here. A public caller gets its id as the
  // reference number, to send back to `startProcess`.
  const run = prepare(flowId, access, call);
  const {nextTask, processDefinition} = describe(run, call);
  return {
    ...nextTask!,
    id: undefined,
    processDefinition: {...processDefinition, referenceNumber: undefined},
    ...(access === 'public' && {referenceNumber: run.id}),
  };
};

export const startProcess = (
  access: Access,
  submission: BpmsSubmission,
  call: Call<unknown>,
): BpmsStepResult => {
  const prepared = prepare(submission.id ?? '', access, call);
  // A reference number that was sent replaces the fresh id, so the same form sent twice has the
  // same id and is caught by the check below.
  const run = {...prepared, id: submission.referenceNumber ?? prepared.id};
  const {all} = call.bank.runs;
  if (all.has(run.id))
    refuse(words('این درخواست پیش‌تر ثبت شده است.', 'This request has been made already.'), call);
  const result = perform(run, submission, call);
  // Stored only once `perform` has succeeded. After a refusal the same reference number can be
  // used again.
  all.set(run.id, run);
  return result;
};

export const performTask = (
  access: Access,
  submission: BpmsSubmission,
  call: Call<unknown>,
): BpmsStepResult => perform(findTask(submission.id, access, call), submission, call);

export const goBack = (access: Access, taskId: string, call: Call<unknown>): BpmsStepResult => {
  const run = findTask(taskId, access, call);
  // Going back from the first step shows the first step again. The answers stay in the run, and
  // `withAnswer` fills them in.
  return turnTo(run, Math.max(0, run.step - 1), call);
};

export const describeTask = (taskId: string, call: Call<unknown>): BpmsTask => {
  const {nextTask, ...about} = describe(findTask(taskId, 'private', call), call);
  return {...nextTask!, ...about};
};

/** The steps that wait for the caller, the oldest first. A run that shows its receipt is over. */
export const waitingTasks = (call: Call<unknown>): (Run & {title: Words})[] => {
  const {customer} = call;
  return [...call.bank.runs.all.values()]
    .filter(run => run.customer === customer && run.step < processOf(run).steps.length - 1)
    .sort((one, other) => one.since - other.since)
    .map(run => ({...run, title: stepOf(run).title}));
};
