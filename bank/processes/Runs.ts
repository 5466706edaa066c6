import type {
  BpmsParameterGroup,
  BpmsStepResult,
  BpmsSubmission,
  BpmsTask,
} from '../../src/server/services/bpmsForms';
import type {Customer} from '../Customer';
import {Refusal} from '../Refusal';
import type {Call} from '../route';
import {spoken, words, type Words} from '../words';
import {processes} from './definitions';
import type {Process, Run} from './Process';

const FIRST_REFERENCE = 88_100;

const refuse = (text: Words, {request}: Call<unknown>): never => {
  throw new Refusal('process_action_error', {message: spoken(text, request)});
};

const groupsOf = (run: Run, call: Call<unknown>): BpmsParameterGroup[] =>
  run.process.steps[run.step]!.groups(run, call).map(({name = words('', ''), fields}) => ({
    name: spoken(name, call.request),
    parameters: fields.map(field => field(call.request)),
  }));

const isEmpty = (value: unknown): boolean =>
  value === undefined || (Array.isArray(value) && value.every(part => part === ''));

/** Every process that somebody has begun. */
export class Runs {
  private readonly all = new Map<string, Run>();

  /** The form that begins a process: nothing has happened yet. */
  describeStart(flowId: string, access: Process['access'], call: Call<unknown>): BpmsTask {
    const {id, title} = this.find(flowId, access);
    const run = this.prepare(flowId, access, call);
    return {
      type: run.process.steps[0].type,
      title: spoken(run.process.steps[0].title, call.request),
      processDefinition: {id, title: spoken(title, call.request)},
      groupedParameters: groupsOf(run, call),
      ...(access === 'public' && {referenceNumber: run.id}),
    };
  }

  start(access: Process['access'], submission: BpmsSubmission, call: Call<unknown>): BpmsStepResult {
    const run = this.prepare(submission.id ?? '', access, call);
    const {referenceNumber = run.id} = submission;
    if (this.all.has(referenceNumber))
      refuse(words('این درخواست پیش‌تر ثبت شده است.', 'This request has been made already.'), call);
    const begun = {...run, id: referenceNumber};
    const result = this.perform(begun, submission, call);
    this.all.set(begun.id, begun);
    return result;
  }

  go(access: Process['access'], submission: BpmsSubmission, call: Call<unknown>): BpmsStepResult {
    return this.perform(this.current(submission.id, access, call), submission, call);
  }

  back(access: Process['access'], taskId: string, call: Call<unknown>): BpmsStepResult {
    const run = this.current(taskId, access, call);
    return this.turnTo(run, run.step - 1, call);
  }

  describeTask(taskId: string, call: Call<unknown>): BpmsTask {
    const {nextTask, ...about} = this.describe(this.current(taskId, 'private', call), call);
    return {...nextTask!, ...about};
  }

  /** The steps that wait for a customer, the oldest first. A receipt waits for nobody. */
  waitingFor(customer: Customer): Run[] {
    return [...this.all.values()]
      .filter(run => run.customer === customer && run.step < run.process.steps.length - 1)
      .sort((one, other) => one.since - other.since);
  }

  /** Somebody has begun it before. */
  remember(customer: Customer, flowId: string, step: number, since: number): void {
    const run = {id: this.newId(), process: this.find(flowId, 'private'), customer, answers: {}, step, since};
    this.all.set(run.id, run);
  }

  private find(flowId: string, access: Process['access']): Process {
    const process = processes.find(({id}) => id === flowId);
    if (process?.access !== access) throw new Refusal('entity_not_found_error');
    return process;
  }

  private prepare(flowId: string, access: Process['access'], call: Call<unknown>): Run {
    return {
      id: this.newId(),
      process: this.find(flowId, access),
      customer: access === 'private' ? call.bank.customers.caller(call) : undefined,
      answers: {},
      step: 0,
      since: Date.now(),
    };
  }

  private readonly newId = (): string => String((this.latestId += 7));
  private latestId = FIRST_REFERENCE;

  /** A task's id names the run and its step: one that is over can't be done again. */
  private current(taskId = '', access: Process['access'], call: Call<unknown>): Run {
    const [id = '', step] = taskId.split('.');
    const run = this.all.get(id);
    const isTheirs =
      run?.process.access === access && (!run.customer || run.customer === call.bank.customers.caller(call));
    if (!run || !isTheirs) throw new Refusal('entity_not_found_error');
    if (run.step !== Number(step))
      refuse(words('این مرحله پیش‌تر انجام شده است.', 'This step has been done already.'), call);
    return run;
  }

  private perform(run: Run, {parameters}: BpmsSubmission, call: Call<unknown>): BpmsStepResult {
    const step = run.process.steps[run.step]!;
    if (parameters.some(({id}) => id === 'cancel')) return this.turnTo(run, -1, call);
    const fields = groupsOf(run, call).flatMap(({parameters: asked}) => asked);
    const given = Object.fromEntries(parameters.map(({id, value}) => [id, value]));
    const unknown = parameters.filter(
      ({id}) => !fields.some(field => field.id === id && field.type !== 'CONSTANT'),
    );
    if (unknown.length > 0)
      call.bank.onMisfit(`answers to what was not asked: ${unknown.map(({id}) => id).join()}`);
    const missing = fields.find(
      ({id, required, type}) => required && type !== 'CONSTANT' && isEmpty(given[id]),
    );
    if (missing) refuse(words(`«${missing.title}» وارد نشده است.`, `"${missing.title}" is missing.`), call);
    Object.assign(run.answers, given);
    step.take?.(run, call);
    return this.turnTo(run, run.step + 1, call);
  }

  /** A run that has been given up is over, and has nothing more to show. */
  private turnTo(run: Run, step: number, call: Call<unknown>): BpmsStepResult {
    if (step < 0) {
      run.step = run.process.steps.length - 1;
      return {nextTask: this.describeEnd(call)};
    }
    run.step = step;
    run.since = Date.now();
    return this.describe(run, call);
  }

  private describeEnd({request}: Call<unknown>): BpmsTask {
    return {
      type: 'RECEIPT',
      title: spoken(words('درخواست لغو شد', 'The request has been cancelled'), request),
      groupedParameters: [],
    };
  }

  private describe(run: Run, call: Call<unknown>): BpmsStepResult {
    const {title, type, elsewhere} = run.process.steps[run.step]!;
    return {
      nextTask: {
        id: `${run.id}.${run.step}`,
        type,
        title: spoken(title, call.request),
        groupedParameters: groupsOf(run, call),
      },
      processDefinition: {
        id: run.process.id,
        title: spoken(run.process.title, call.request),
        referenceNumber: run.id,
      },
      ...(elsewhere && {
        existenceStatus: 'EXIST_NOT_RELATED_TO_CHANNEL' as const,
        relatedChannelInfo: {channels: elsewhere.map(channel => ({title: spoken(channel, call.request)}))},
      }),
    };
  }
}
