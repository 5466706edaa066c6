import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {requireAnswer} from '../../server/errors';
import {errorRecordOf} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import type {BpmsParameterAnswer, BpmsStepResult, BpmsTask} from '../../server/services/bpmsForms';
import {BPMS} from '../../store/constants/bpms';
import {type Unread} from '../../server/ServerAnswer';
import {text} from '../../util/readers';

/** Read for each request: the customer may log in while a process begun before login is still open. */
const setting = () => (SessionManager.isLogin() ? 'AfterLogin' : 'BeforeLogin');

export const loadStartForm = async (flowId: string): Promise<Unread<BpmsTask>> => {
  const {data} = await Services[`processStartTaskParameters${setting()}`](flowId);
  // An empty answer looks like a form without fields. Confirming it would begin no process that the bank knows.
  return requireAnswer(Object.keys(data).length > 0 ? data : undefined);
};

interface StepAddress {
  task: BpmsTask;
  /** False for the start form. */
  isTask: boolean;
  /** Only for a process that was begun before login. */
  referenceNumber?: string;
}

export const sendStep = async (
  {task, isTask, referenceNumber}: StepAddress,
  parameters: BpmsParameterAnswer[],
): Promise<Unread<BpmsStepResult>> => {
  const id = task.id || task.processDefinition?.id;
  const submission = {id, parameters, ...(!SessionManager.isLogin() && {referenceNumber})};
  const send = Services[`${isTask ? 'performTask' : 'startProcess'}${setting()}`];
  return (await send(submission)).data;
};

export const askForStepBefore = async ({id}: BpmsTask): Promise<Unread<BpmsStepResult>> =>
  (await Services[`backToPreviousTask${setting()}`]({id})).data;

/** For a process error, the bank's own message is written for the customer: show it. */
export const generateErrorText = (error: unknown): string => {
  const {key, message} = errorRecordOf(error);
  // After an unknown outcome, the texts of this section lead to the inbox.
  const section = PermissionUtils.userHasPermissions([Permissions.GET_USER_TASKS])
    ? 'bpms.exceptions'
    : undefined;
  return (
    (key === BPMS.PROCESS_ACTION_ERROR && text(message)) ||
    ExceptionMessageResolver.getMessage(error, section)
  );
};
