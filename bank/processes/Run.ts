import type {Customer} from '../Customer';

/** What the customer has entered so far: texts as lists of one, files and tables as they come. */
type Answers = Record<string, unknown>;

export interface Run {
  /** Also the number under which the customer can ask for it. */
  readonly id: string;
  /** The id of the process. */
  readonly process: string;
  /** Nobody's before login. */
  readonly customer?: Customer;
  readonly answers: Answers;
  /** Which of the steps waits for the customer. */
  step: number;
  /** When that step began. */
  since: number;
}

export const answerTo = ({answers}: Run, id: string): string => {
  const [first] = [answers[id]].flat();
  return typeof first === 'string' ? first : '';
};
