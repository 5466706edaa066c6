import type {BpmsFormType} from '../../src/server/services/bpmsForms';
import type {Customer} from '../Customer';
import type {Call} from '../route';
import type {Words} from '../words';
import type {Field} from './fields';

/** What the customer has entered so far: texts as lists of one, files and tables as they come. */
export type Answers = Record<string, unknown>;

export interface Run {
  /** Also the number under which the customer can ask for it. */
  readonly id: string;
  readonly process: Process;
  /** Nobody's before login. */
  readonly customer?: Customer;
  readonly answers: Answers;
  /** Which of the steps waits for the customer. */
  step: number;
  /** When that step began. */
  since: number;
}

export interface Step {
  title: Words;
  type: BpmsFormType;
  /** A title for every group but the first one. */
  groups: (run: Run, call: Call<unknown>) => readonly {name?: Words; fields: readonly Field[]}[];
  /** Refuses what was entered, or does what the customer has confirmed. */
  take?: (run: Run, call: Call<unknown>) => void;
  /** It can't be continued in the app, but there. */
  elsewhere?: readonly Words[];
}

/** Something that the bank does step by step, each with a form for the customer; the last one is the receipt. */
export interface Process {
  id: string;
  title: Words;
  access: 'public' | 'private';
  steps: readonly [Step, ...Step[]];
}

export const answerTo = ({answers}: Run, id: string): string => {
  const [first] = [answers[id]].flat();
  return typeof first === 'string' ? first : '';
};
