import {isRecord} from '../../util/readers';
import {changeWithResult, readByGet, readByPost} from '../operation';
import type {ServerDate} from '../values';
import type {BpmsProcessDefinition, BpmsStepResult, BpmsSubmission, BpmsTask} from './bpmsForms';

/** The bank offers some processes to customers who are logged in and others before login. */
type Access = 'private' | 'public';

const mayBeList = (value: unknown): boolean => value === undefined || Array.isArray(value);

/** A form whose fields can't be read must not look like one without fields, which the customer would confirm. */
const isForm = (task: unknown): boolean =>
  isRecord(task) &&
  mayBeList(task.groupedParameters) &&
  [task.groupedParameters ?? []].flat().every(group => isRecord(group) && mayBeList(group.parameters));

const isNothing = (step: unknown): boolean =>
  step === undefined || step === null || step === '' || (Array.isArray(step) && step.length === 0);

/**
 * Public processes need no login, so their requests are sent again if the session has expired. The answer to the last
 * step has no next task. A next task that can't be read is an error: it must not look like the end of the process.
 */
const mannerOf = (access: Access) => ({
  isRepeatable: access === 'public',
  mayBeEmpty: true,
  isAnswer: (data: unknown) => isRecord(data) && (isForm(data.nextTask) || isNothing(data.nextTask)),
});

const searchProcess = (access: Access) =>
  readByPost<object>(`bpms/${access}/searchProcess`, search => search);
export const searchProcessAfterLogin = searchProcess('private');
export const searchProcessBeforeLogin = searchProcess('public');

/** The form that starts the process with this flow id. */
const startForm = (access: Access) =>
  readByGet<string, BpmsTask>(`bpms/${access}/processStartTaskParameters`, id => ({id}), {isAnswer: isForm});
export const processStartTaskParametersAfterLogin = startForm('private');
export const processStartTaskParametersBeforeLogin = startForm('public');

const startProcess = (access: Access) =>
  changeWithResult<BpmsSubmission, BpmsStepResult>(
    `bpms/${access}/startProcess`,
    submission => submission,
    mannerOf(access),
  );
export const startProcessAfterLogin = startProcess('private');
export const startProcessBeforeLogin = startProcess('public');

/** The form of the task with this id. */
const taskForm = (access: Access) =>
  readByGet<string, BpmsTask>(`bpms/${access}/processTaskParameters`, id => ({id}), {
    isAnswer: task => isForm(task) && Object.keys(task as object).length > 0,
  });
export const processTaskParametersAfterLogin = taskForm('private');
export const processTaskParametersBeforeLogin = taskForm('public');

const performTask = (access: Access) =>
  changeWithResult<BpmsSubmission, BpmsStepResult>(
    `bpms/${access}/performTask`,
    submission => submission,
    mannerOf(access),
  );
export const performTaskAfterLogin = performTask('private');
export const performTaskBeforeLogin = performTask('public');

const backToPreviousTask = (access: Access) =>
  changeWithResult<Pick<BpmsTask, 'id'>, BpmsStepResult>(
    `bpms/${access}/backToPreviousTask`,
    ['id'],
    mannerOf(access),
  );
export const backToPreviousTaskAfterLogin = backToPreviousTask('private');
export const backToPreviousTaskBeforeLogin = backToPreviousTask('public');

/** A task that waits for the customer. */
export interface BpmsUserTask {
  id: string;
  title?: string;
  processDefinition: Pick<BpmsProcessDefinition, 'title' | 'referenceNumber'>;
  creationDate?: ServerDate;
}

export interface UserTasks {
  userTasks: BpmsUserTask[];
}

export const userTasksAfterLogin = readByGet<{length: number; offset: number}, UserTasks>(
  'bpms/private/userTasks',
  ['length', 'offset'],
);
