import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {errorRecordOf} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import type {BpmsParameterAnswer, BpmsStepResult, BpmsTask} from '../../server/services/bpmsForms';
import {BPMS} from '../../store/constants/bpms';
import {type Unread} from '../../server/ServerAnswer';

/** A customer may log in while a process that was begun before is still open. */
const setting = () => (SessionManager.isLogin() ? 'AfterLogin' : 'BeforeLogin');

export const loadStartForm = async (flowId: string): Promise<Unread<BpmsTask>> =>
  (await Services[`processStartTaskParameters${setting()}`](flowId)).data;

interface StepAddress {
  task: BpmsTask;
  /** Of a process that has begun. */
  isTask: boolean;
  /** Of a process before login. */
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

/** What the bank's process says of an error is meant for the customer. */
export const generateErrorText = (error: unknown): string => {
  const {key, message} = errorRecordOf(error);
  return (key === BPMS.PROCESS_ACTION_ERROR && message) || ExceptionMessageResolver.getMessage(error);
};
