import type {Customer} from '../Customer';

/** What the customer has entered so far, by the ids of the fields. Texts are lists with one entry. */
type Answers = Record<string, unknown>;

export interface Run {
  /** The customer sees it as the reference number. */
  readonly id: string;
  /** The id of the process. */
  readonly process: string;
  /** Absent when it was begun before login. */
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
