import type {BpmsFormType} from '../../src/server/services/bpmsForms';
import type {Call} from '../route';
import type {Words} from '../words';
import type {Field} from './fields';
import type {Run} from './Run';

export interface Step {
  title: Words;
  type: BpmsFormType;
  /** A title for every group but the first one. */
  groups: (run: Run, call: Call<unknown>) => readonly {name?: Words; fields: readonly Field[]}[];
  /** Checks what was entered and calls `refuse` when it is wrong, or does what the customer has confirmed. */
  take?: (run: Run, call: Call<unknown>) => void;
  /** The channels where the customer has to continue, when the app can't. */
  elsewhere?: readonly Words[];
}

/** Something that the bank does step by step, each with a form for the customer; the last one is the receipt. */
export interface Process {
  id: string;
  title: Words;
  access: 'public' | 'private';
  steps: readonly [Step, ...Step[]];
}
