import type {Customer} from '../Customer';
import type {Run} from './Run';

const FIRST_REFERENCE = 88_100;

/** Every process that somebody has begun. */
export class Runs {
  readonly all = new Map<string, Run>();
  private latestId = FIRST_REFERENCE;

  /** Nothing has happened yet: it isn't among the others. */
  prepare(process: string, customer?: Customer): Run {
    const id = String((this.latestId += 7));
    return {id, process, customer, answers: {}, step: 0, since: Date.now()};
  }

  /** Somebody has come as far as this step. */
  remember(customer: Customer, process: string, step: number, since: number): void {
    const run = {...this.prepare(process, customer), step, since};
    this.all.set(run.id, run);
  }
}
