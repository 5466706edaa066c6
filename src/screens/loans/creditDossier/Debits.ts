import {Loadable, type LoadableState} from '../../../core/Loadable';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import {readDebt, type Debt} from './readDossiers';

/** Undefined after a failed refresh, too: the debt known before may have been paid. */
export const debitIn = ({data, error}: LoadableState<Debt>): Debt | undefined =>
  error === undefined ? data : undefined;

const ask = async (dossierNumber: string): Promise<Debt> =>
  requireAnswer(readDebt((await Services.getDebitDossier({dossierNumber})).data));

/** The debts of the credit lines that the customer has opened. */
export class Debits {
  private readonly known = new Map<string, Loadable<Debt>>();

  of(dossierNumber: string): Loadable<Debt> {
    const debit = this.known.get(dossierNumber) ?? new Loadable<Debt>();
    this.known.set(dossierNumber, debit);
    return debit;
  }

  readonly load = (dossierNumber: string): void => {
    void this.of(dossierNumber).load(() => ask(dossierNumber));
  };

  /** Asks the bank for the present debt. Call before it is paid. */
  async askNow(dossierNumber: string): Promise<Debt> {
    const data = await ask(dossierNumber);
    const debit = this.of(dossierNumber);
    // An answer still to come is older.
    debit.forget();
    debit.change({data, error: undefined, loading: false});
    return data;
  }

  /** Loads all known debts again, also those that failed: a payment may have changed them. */
  refresh(): void {
    [...this.known.keys()].forEach(this.load);
  }

  forget(): void {
    this.known.forEach(debit => debit.forget());
  }
}
