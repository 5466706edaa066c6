/*
 * Lists the credit lines and keeps track of which one is open. It observes pages itself, besides
 * handing it to the list, because a single row is treated differently from several. Each row gets
 * its callbacks bound to its own credit line, and the payment starts from here with the shared
 * debts.
 */
import {useCallback, useState} from 'react';
import {ListScreen} from '../../../components/lists/ListScreen';
import type {Pages} from '../../../core/Pages';
import {i18n} from '../../../i18n/i18n';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import {useObservable} from '../../../store/Observable';
import {Icons} from '../../../theme/Icons';
import {Images} from '../../../theme/Images';
import type {DossierFilter} from './CreditDossierListFilter';
import {CreditDossierItem} from './CreditDossierItem';
import type {Debits} from './Debits';
import type {DossierReceiptInfo} from './dossierPayment';
import {askForDebtPayment} from './askForDebtPayment';

interface DossierListProps {
  pages: Pages<CreditDossierRecord, DossierFilter>;
  debits: Debits;
  onFilter: () => void;
  onBills: (dossier: CreditDossierRecord) => void;
  onPaid: (receipt: DossierReceiptInfo) => void;
}

export const DossierList = ({pages, debits, onFilter, onBills, onPaid}: DossierListProps) => {
  const {rows} = useObservable(pages);
  // Holds one number, so opening a row closes the one before: with A open, a press on B stores B,
  // and a second press on B stores undefined.
  const [open, setOpen] = useState<string>();
  // A single row is open without a press and gets no toggle. It counts the rows loaded so far, so
  // the row can close again when more arrive.
  const isOnly = rows.length === 1;
  // open and isOnly have to be dependencies: the new function is what makes the list draw its rows
  // with the changed state. When the payment closes, pages is refreshed.
  const renderRow = useCallback(
    (dossier: CreditDossierRecord) => {
      const {dossierNumber} = dossier;
      const isOpen = isOnly || open === dossierNumber;
      return (
        <CreditDossierItem
          dossier={dossier}
          debits={debits}
          isOpen={isOpen}
          onToggle={isOnly ? undefined : () => setOpen(isOpen ? undefined : dossierNumber)}
          onPay={() => askForDebtPayment(dossier, {debits, onPaid, onClose: pages.refresh})}
          onBills={() => onBills(dossier)}
        />
      );
    },
    [debits, isOnly, onBills, onPaid, open, pages],
  );
  return (
    <ListScreen
      subTitle={i18n('creditDossier.creditDossiers')}
      subTitleIcon={Icons.homeButtons.creditDossier}
      onFilter={onFilter}
      pages={pages}
      renderRow={renderRow}
      emptyText={i18n('creditDossier.emptyCreditDossierMessage')}
      emptyImage={Images.emptyLists.cardSliderEmpty}
    />
  );
};
