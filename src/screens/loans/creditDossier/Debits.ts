import {Loadable, type LoadableState} from '../../../core/Loadable';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import {OBSERVER_TOPICS, publish} from '../../../store/topics';
import {readDebt, type Debt} from './readDossiers';

declare module '../../../store/topics' {
  interface TopicData {
    creditDossierAfterDebitUpdated: CreditDossierRecord & {debit: Debt};
  }
}

/** Undefined after a failed refresh, too: the debt known before may have been paid. */
export const debitIn = ({data, error}: LoadableState<Debt>): Debt | undefined =>
  error === undefined ? data : undefined;

const ask = async (dossier: CreditDossierRecord): Promise<Debt> => {
  const {dossierNumber} = dossier;
  const debit = requireAnswer(readDebt((await Services.getDebitDossier({dossierNumber})).data));
  publish([OBSERVER_TOPICS.CREDIT_DOSSIER_AFTER_DEBIT_UPDATED], {...dossier, debit});
  return debit;
};

/** The debts of the credit lines that the customer has opened. */
export class Debits {
  private readonly known = new Map<string, {dossier: CreditDossierRecord; debit: Loadable<Debt>}>();

  of(dossier: CreditDossierRecord): Loadable<Debt> {
    const {debit} = this.known.get(dossier.dossierNumber) ?? {debit: new Loadable<Debt>()};
    this.known.set(dossier.dossierNumber, {dossier, debit});
    return debit;
  }

  load(dossier: CreditDossierRecord): void {
    void this.of(dossier).load(() => ask(dossier));
  }

  /** Asks the bank for the present debt. Call before it is paid. */
  async askNow(dossier: CreditDossierRecord): Promise<Debt> {
    const data = await ask(dossier);
    const debit = this.of(dossier);
    // An answer still to come is older.
    debit.forget();
    debit.change({data, error: undefined, loading: false});
    return data;
  }

  /** Loads all known debts again, also those that failed: a payment may have changed them. */
  refresh(): void {
    [...this.known.values()].forEach(({dossier}) => this.load(dossier));
  }

  forget(): void {
    this.known.forEach(({debit}) => debit.forget());
  }
}
