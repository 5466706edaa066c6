import type {Customer} from '../Customer';
import type {Run} from './Run';

const FIRST_REFERENCE = 88_100;

/** Every process that somebody has begun. */
export class Runs {
  readonly all = new Map<string, Run>();
  private latestId = FIRST_REFERENCE;

  /** A new run. The caller adds it to `all` once its first form was accepted. */
  prepare(process: string, customer?: Customer): Run {
    const id = String((this.latestId += 7));
    return {id, process, customer, answers: {}, step: 0, since: Date.now()};
  }

  /** Adds a run that the customer has already brought to this step. */
  remember(customer: Customer, process: string, step: number, since: number): void {
    const run = {...this.prepare(process, customer), step, since};
    this.all.set(run.id, run);
  }
}
