import {Loadable, type LoadableState} from '../../../core/Loadable';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {MoneySum} from '../../../server/values';
import {readDebit} from './answers';

/** Nothing while it isn't known: what was owed before a failed refresh may have been paid. */
export const debitIn = ({data, error}: LoadableState<MoneySum>): MoneySum | undefined =>
  error === undefined ? data : undefined;

const ask = async (dossierNumber: string): Promise<MoneySum> =>
  requireAnswer(readDebit((await Services.getDebitDossier({dossierNumber})).data));

/** What is owed on each credit line, as far as the customer has looked at it. */
export class Debits {
  private readonly known = new Map<string, Loadable<MoneySum>>();

  of(dossierNumber: string): Loadable<MoneySum> {
    const debit = this.known.get(dossierNumber) ?? new Loadable<MoneySum>();
    this.known.set(dossierNumber, debit);
    return debit;
  }

  readonly load = (dossierNumber: string): void => {
    void this.of(dossierNumber).load(() => ask(dossierNumber));
  };

  /** What is owed at this moment, for whoever is about to pay it. */
  async askNow(dossierNumber: string): Promise<MoneySum> {
    const data = await ask(dossierNumber);
    this.of(dossierNumber).change({data, error: undefined});
    return data;
  }

  /** A payment may have changed them; one that couldn't be had is asked for again. */
  refresh(): void {
    [...this.known.keys()].forEach(this.load);
  }

  forget(): void {
    this.known.forEach(debit => debit.forget());
  }
}
