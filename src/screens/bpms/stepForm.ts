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
import {isRecord, text} from '../../util/readers';

/** The parameter with this id isn't a field: its value is the kind of form. */
const FORM_TYPE = 'formType';

/**
 * Whether each kind of parameter is a field or only a mark (such as "has a way back"). Kinds not listed here are
 * unknown to this app.
 */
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
  /** They contain only the parameters that are fields. */
  groups: BpmsParameterGroup[];
  /** This is the last step here: the process has ended or continues elsewhere. */
  isOver: boolean;
  /** See `goesOnElsewhere`. */
  isElsewhere: boolean;
  /** The customer can go back to the previous step. */
  hasBack: boolean;
  /** Ids of the parameters that are answered with "true" to cancel the process. */
  cancelMarks: string[];
}

/** The process continues in another service of the bank, or no longer exists. */
const goesOnElsewhere = (existenceStatus: unknown): boolean => {
  const status = text(existenceStatus);
  return status !== undefined && status !== BPMS.TASK_EXISTENCE_STATUS.EXIST_RELATED_TO_CHANNEL;
};

export const readForm = (sent: Unread<BpmsTask>): StepForm => {
  const task = readTask(sent);
  const {groupedParameters: groups} = task;
  const all = groups.flatMap(({parameters}) => parameters);
  const named = all.find(({id}) => id === FORM_TYPE)?.value.values as BpmsFormType | undefined;
  const isElsewhere = goesOnElsewhere(task.existenceStatus);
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

/**
 * A closing page for when the bank sends no further step: the customer can only leave it. A process that goes on
 * elsewhere isn't done: the page says where.
 */
export const endOf = (
  {processDefinition, existenceStatus, relatedChannelInfo}: Unread<BpmsStepResult>,
  isCancelled: boolean,
): Unread<BpmsTask> =>
  !isCancelled && goesOnElsewhere(existenceStatus)
    ? {processDefinition, existenceStatus, relatedChannelInfo}
    : {
        type: BPMS.RECEIPT,
        title: i18n(isCancelled ? 'bpms.cancelled' : 'bpms.successReceipt'),
        processDefinition,
      };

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
  isNeededAgain: (parameter: BpmsParameter) => boolean = () => false,
): {answers: BpmsParameterAnswer[]; faulty?: BpmsInput} => {
  const answers: BpmsParameterAnswer[] = [];
  const faulty: BpmsInput[] = [];
  // Ask every field, so that each faulty one shows its error at once.
  for (const parameter of groups.flatMap(({parameters}) => parameters)) {
    const control = parameter.type === BPMS.CONSTANT ? undefined : controlOf(parameter);
    const answer = control && takeAnswer(control, parameter.required || isNeededAgain(parameter));
    if (answer === 'invalid') faulty.push(control!);
    else if (answer) answers.push(toAnswer(control.getType(), answer));
  }
  return {answers, faulty: faulty[0]};
};
