import type {BpmsInput, BpmsInputValue} from '../../components/inputs/formField/contract';
import {isEmptyAnswer} from '../../components/inputs/formField/takeAnswer';
import type {BpmsParameter} from '../../server/services/bpmsForms';
import {BPMS} from '../../store/constants/bpms';
import type {StepForm} from './stepForm';

/**
 * What a step was left with and the bank doesn't send back to whoever returns to it, by field. Of a password only that there
 * was one.
 */
export type Papers = Readonly<Record<string, BpmsInputValue<unknown>>>;

interface Step {
  name: string;
  papers: Papers;
  /** Stood in its place before an earlier answer was corrected. */
  former?: Step;
}

/** The step in view, and those around it in which the customer has been, the nearest first. */
export interface Trail {
  here: Step;
  before: readonly Step[];
  after: readonly Step[];
}

const FILES: readonly string[] = ['FILE', 'IMAGE'];

const isFile = ({type, value}: BpmsParameter): boolean =>
  type !== BPMS.CONSTANT && FILES.includes(value.valueType);

/** Their fields don't begin with what the bank sends back: that has no files, and of a branch only its code. */
const isPaper = (parameter: BpmsParameter): boolean =>
  isFile(parameter) ||
  (parameter.type !== BPMS.CONSTANT && ['BRANCH', 'BARCODE'].includes(parameter.value.valueType));

const isPassword = ({value}: BpmsParameter): boolean => value.valueType === 'PASSWORD';

const fieldOf = ({id, value}: BpmsParameter): string =>
  JSON.stringify([id, value.valueType, value.definitionValues]);

const parametersOf = ({groups}: StepForm) => groups.flatMap(({parameters}) => parameters);

/** Tells steps apart by all that they say: any of it may tell whose papers are asked for, or what for. */
const nameOf = ({task, groups}: StepForm): string => {
  const said = ({type, title, value}: BpmsParameter) =>
    // The bank makes its own files anew each time.
    type === BPMS.CONSTANT && !FILES.includes(value.valueType) ? [title, value.values] : title;
  return JSON.stringify([task.title, ...groups.map(({name, parameters}) => [name, ...parameters.map(said)])]);
};

const filesOf = (form: StepForm, {papers}: Step): BpmsParameter[] =>
  parametersOf(form).filter(parameter => isFile(parameter) && paperFor(parameter, papers));

/** `steps` lie ahead, `passed` behind. A corrected answer may have added steps, or left some out. */
const find = (
  steps: readonly Step[],
  passed: readonly Step[],
  form: StepForm,
): {here: Step; others: readonly Step[]} => {
  const name = nameOf(form);
  const place = steps.findIndex(step => step.name === name);
  const isReplaced = (step: Step) => passed.some(({former}) => former === step);
  const former = steps.find(step => !isReplaced(step) && filesOf(form, step).length > 0);
  return {
    here: steps[place] ?? {name, papers: {}, former},
    others: steps.filter((_, other) => other !== place),
  };
};

export const begin = (form: StepForm): Trail => ({here: find([], [], form).here, before: [], after: []});

export const goOn = ({here, before, after}: Trail, papers: Papers, next: StepForm): Trail => {
  const passed = [{...here, papers}, ...before];
  const found = find(after, passed, next);
  return {here: found.here, before: passed, after: found.others};
};

export const goBack = ({here, before, after}: Trail, papers: Papers, last: StepForm): Trail => {
  const passed = [{...here, papers}, ...after];
  const found = find(before, passed, last);
  return {here: found.here, before: found.others, after: passed};
};

/** Whether the customer has to attach files again, because an earlier answer was corrected. */
export const lacksFiles = (form: StepForm, {here}: Trail): boolean =>
  here.former !== undefined && filesOf(form, here.former).some(file => !paperFor(file, here.papers));

export const paperFor = (
  parameter: BpmsParameter,
  papers: Papers = {},
): BpmsInputValue<unknown> | undefined => papers[fieldOf(parameter)];

type ControlOf = (parameter: BpmsParameter) => BpmsInput | undefined;

/** A password that was given for the file right above it is needed again, as long as that is the same: nobody could open it. */
export const isNeededAgain = (
  parameter: BpmsParameter,
  form: StepForm,
  controlOf: ControlOf,
  papers?: Papers,
): boolean => {
  if (!isPassword(parameter) || !paperFor(parameter, papers)) return false;
  const fields = parametersOf(form).filter(({type}) => type !== BPMS.CONSTANT);
  const above = fields[fields.indexOf(parameter) - 1];
  if (!above || !isFile(above)) return false;
  const kept = paperFor(above, papers);
  return kept !== undefined && kept.value === controlOf(above)?.getValue().value;
};

/** `before` is what the step began with. */
export const takePapers = (form: StepForm, controlOf: ControlOf, before?: Papers): Papers =>
  Object.fromEntries(
    parametersOf(form)
      .filter(parameter => isPaper(parameter) || isPassword(parameter))
      .flatMap(parameter => {
        const answer = controlOf(parameter)?.getValue();
        const isGiven = answer !== undefined && !isEmptyAnswer(answer.value);
        const kept = isPassword(parameter)
          ? (isGiven || isNeededAgain(parameter, form, controlOf, before)) && {value: ''}
          : isGiven && answer;
        return kept ? [[fieldOf(parameter), kept]] : [];
      }),
  );
