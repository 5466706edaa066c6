import {useCallback, useState} from 'react';
import {StyleSheet} from 'react-native';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {filterAction} from '../../../components/lists/listFilter';
import {PageList} from '../../../components/lists/PageList';
import type {Pages} from '../../../core/Pages';
import {i18n} from '../../../i18n/i18n';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import type {DossierFilter} from './CreditDossierListFilter';
import {CreditDossierItem} from './CreditDossierItem';
import type {Debits} from './Debits';
import type {DossierReceiptInfo, PreviewedOrder} from './dossierPayment';
import {DossierPayment} from './DossierPayment';
import {askForDebtPayment} from './payDossierSheet';

interface DossierListProps {
  pages: Pages<CreditDossierRecord, DossierFilter>;
  debits: Debits;
  onFilter: () => void;
  onBills: (dossier: CreditDossierRecord) => void;
  onPaid: (receipt: DossierReceiptInfo) => void;
}

export const DossierList = ({pages, debits, onFilter, onBills, onPaid}: DossierListProps) => {
  const {query, rows} = useObservable(pages);
  const [open, setOpen] = useState<string>();
  const [order, setOrder] = useState<PreviewedOrder>();
  const isOnly = rows.length === 1;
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
          onPay={() => askForDebtPayment({dossier, debits, onChosen: setOrder})}
          onBills={() => onBills(dossier)}
        />
      );
    },
    [debits, isOnly, onBills, open],
  );
  return (
    <>
      <ScreenView
        subTitle={i18n('creditDossier.creditDossiers')}
        subTitleIcon={Icons.homeButtons.creditDossier}
        hasMargin={false}
        paddingHorizontal={0}
        contentBackgroundColor={Colors.grayBackGround}
        topBarActionButtons={[filterAction(query, onFilter)]}
      >
        <PageList
          pages={pages}
          renderRow={renderRow}
          emptyText={i18n('creditDossier.emptyCreditDossierMessage')}
          contentContainerStyle={styles.list}
        />
      </ScreenView>
      <DossierPayment order={order} onPaid={onPaid} />
    </>
  );
};

const styles = StyleSheet.create({list: {paddingBottom: Spacing.cards}});
