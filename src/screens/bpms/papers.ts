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
}

/** The step in view, and those around it in which the customer has been, the nearest first. */
export interface Trail {
  here: Step;
  before: readonly Step[];
  after: readonly Step[];
}

/** Their fields don't begin with what the bank sends back: that has no files, and of a branch only its code. */
const isPaper = ({type, value}: BpmsParameter): boolean =>
  type !== BPMS.CONSTANT && ['FILE', 'IMAGE', 'BRANCH', 'BARCODE'].includes(value.valueType);

const isPassword = ({value}: BpmsParameter): boolean => value.valueType === 'PASSWORD';

/** With its words: for another question the same id may stand for another paper. */
const fieldOf = ({id, title, value}: BpmsParameter): string =>
  JSON.stringify([id, title, value.valueType, value.definitionValues]);

/**
 * Tells steps apart by their title and what they say in words, such as whose papers are asked for. An amount or a date may
 * have been corrected since: it is the same step.
 */
const nameOf = ({task, groups}: StepForm): string => {
  const said = groups
    .flatMap(({parameters}) => parameters)
    .filter(({type, value}) => type === BPMS.CONSTANT && value.valueType === 'STRING');
  return JSON.stringify([task.title, ...said.map(({value}) => value.values)]);
};

/** A corrected answer may have added steps, or left some out. */
const find = (steps: readonly Step[], form: StepForm): {here: Step; others: readonly Step[]} => {
  const name = nameOf(form);
  const place = steps.findIndex(step => step.name === name);
  return {here: steps[place] ?? {name, papers: {}}, others: steps.slice(place + 1)};
};

export const begin = (form: StepForm): Trail => ({here: find([], form).here, before: [], after: []});

export const goOn = ({here, before, after}: Trail, papers: Papers, next: StepForm): Trail => {
  const found = find(after, next);
  return {here: found.here, before: [{...here, papers}, ...before], after: found.others};
};

export const goBack = ({here, before, after}: Trail, papers: Papers, last: StepForm): Trail => {
  const found = find(before, last);
  return {here: found.here, before: found.others, after: [{...here, papers}, ...after]};
};

export const paperFor = (
  parameter: BpmsParameter,
  papers: Papers = {},
): BpmsInputValue<unknown> | undefined => papers[fieldOf(parameter)];

type ControlOf = (parameter: BpmsParameter) => BpmsInput | undefined;

const parametersOf = ({groups}: StepForm) => groups.flatMap(({parameters}) => parameters);

/** A password that was given for the file above it is needed again, as long as that is the same: nobody could open it. */
export const isNeededAgain = (
  parameter: BpmsParameter,
  form: StepForm,
  controlOf: ControlOf,
  papers?: Papers,
): boolean => {
  if (!isPassword(parameter) || !paperFor(parameter, papers)) return false;
  const all = parametersOf(form);
  const file = all
    .slice(0, all.indexOf(parameter))
    .findLast(({value}) => ['FILE', 'IMAGE'].includes(value.valueType));
  const kept = file && paperFor(file, papers);
  return kept !== undefined && kept.value === controlOf(file!)?.getValue().value;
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
