import type {BpmsInput, BpmsInputValue} from '../../components/inputs/formField/contract';
import {takeAnswer} from '../../components/inputs/formField/takeAnswer';
import type {
  BpmsFormType,
  BpmsParameter,
  BpmsParameterAnswer,
  BpmsParameterGroup,
  BpmsStepResult,
  BpmsTask,
} from '../../server/services/bpmsForms';
import {i18n} from '../../i18n/i18n';
import {BPMS} from '../../store/constants/bpms';
import {readTask} from './readTask';
import {type Unread} from '../../server/ServerAnswer';
import {isRecord} from '../../util/readers';

/** A parameter of this name is no field: it says which kind of form it is. */
const FORM_TYPE = 'formType';

/** Which kinds of parameters are fields; the others are marks. A kind that isn't here is new to this app. */
const FIELDS: Readonly<Record<BpmsParameter['value']['valueType'], boolean>> = {
  BOOLEAN: true,
  STRING: true,
  NUMBER: true,
  AMOUNT: true,
  DESCRIPTION: true,
  PASSWORD: true,
  DATE: true,
  ENUM_SINGLE_SELECT: true,
  ENUM_MULTI_SELECT: true,
  DEPOSIT: true,
  CARD: true,
  LOAN: true,
  IBAN: true,
  BRANCH: true,
  FILE: true,
  IMAGE: true,
  BARCODE: true,
  TABLE: true,
  CANCEL: false,
  BACK: false,
};

/** One step of a process as the customer sees it. */
export interface StepForm {
  task: BpmsTask;
  formType: BpmsFormType | '';
  /** With the parameters that are fields. */
  groups: BpmsParameterGroup[];
  /** Nothing follows: it ends the process, wherever that goes on. */
  isOver: boolean;
  /** It goes on in another of the bank's services, or nowhere any more. */
  isElsewhere: boolean;
  /** The step before can be asked for. */
  hasBack: boolean;
  /** What is answered when the customer gives the process up. */
  cancelMarks: string[];
}

export const readForm = (sent: Unread<BpmsTask>): StepForm => {
  const task = readTask(sent);
  const {groupedParameters: groups} = task;
  const all = groups.flatMap(({parameters}) => parameters);
  const named = all.find(({id}) => id === FORM_TYPE)?.value.values as BpmsFormType | undefined;
  const {existenceStatus} = task;
  const isElsewhere =
    Boolean(existenceStatus) && existenceStatus !== BPMS.TASK_EXISTENCE_STATUS.EXIST_RELATED_TO_CHANNEL;
  return {
    task,
    formType: named ?? task.type ?? '',
    groups: groups.map(({parameters, ...group}) => ({
      ...group,
      parameters: parameters.filter(({id, value}) => id !== FORM_TYPE && FIELDS[value.valueType]),
    })),
    isElsewhere,
    isOver: isElsewhere || task.type === BPMS.RECEIPT,
    hasBack: all.some(({value}) => value.valueType === BPMS.BACK),
    cancelMarks: all.filter(({value}) => value.valueType === 'CANCEL').map(({id}) => id),
  };
};

/** The step that the bank answers with; nothing when there is none to show. */
export const nextTaskOf = (result: Unread<BpmsStepResult>): Unread<BpmsTask> | undefined => {
  const {nextTask, processDefinition, existenceStatus, relatedChannelInfo} = result;
  if (!isRecord(nextTask) || Object.keys(nextTask).length === 0) return undefined;
  return {...nextTask, processDefinition, existenceStatus, relatedChannelInfo};
};

/** Follows the last step where the bank has nothing more to say: all that is left is the way out. */
export const endOf = (
  {processDefinition}: Unread<BpmsStepResult>,
  isCancelled: boolean,
): Unread<BpmsTask> => ({
  type: BPMS.RECEIPT,
  title: i18n(isCancelled ? 'bpms.cancelled' : 'bpms.successReceipt'),
  processDefinition,
});

const toAnswer = (type: 'input' | 'file' | 'table', {id, value, isSecure}: BpmsInputValue<unknown>) =>
  ({
    id,
    type,
    value: type === 'input' ? [value].flat() : value,
    ...(isSecure !== undefined && {isSecure}),
  }) as BpmsParameterAnswer;

/** What the customer has entered, or the first field that says that something is wrong with it. */
export const collectAnswers = (
  {groups}: StepForm,
  controlOf: (parameter: BpmsParameter) => BpmsInput | undefined,
): {answers: BpmsParameterAnswer[]; faulty?: BpmsInput} => {
  const answers: BpmsParameterAnswer[] = [];
  const faulty: BpmsInput[] = [];
  // All of them are asked, so that every faulty one shows it at once.
  for (const parameter of groups.flatMap(({parameters}) => parameters)) {
    const control = parameter.type === BPMS.CONSTANT ? undefined : controlOf(parameter);
    const answer = control && takeAnswer(control, parameter.required);
    if (answer === 'invalid') faulty.push(control!);
    else if (answer) answers.push(toAnswer(control.getType(), answer));
  }
  return {answers, faulty: faulty[0]};
};
