/*
 * Connects one deposit's transferred cheques to the general list screen. The caller owns the pages
 * and decides what the filter button does; the row, the texts and the subtitle are supplied here.
 */
import {useCallback} from 'react';
import {ListScreen} from '../../../components/lists/ListScreen';
import type {Pages} from '../../../core/Pages';
import {i18n} from '../../../i18n/i18n';
import type {TransferredSheet} from '../../../server/services/transferredCheques';
import {Icons} from '../../../theme/Icons';
import {localizeNumbers} from '../../../util/digits';
import type {TransferredSheetFilter} from './FilterTransferredSheetsScreen';
import {TransferredSheetItem} from './TransferredSheetItem';

interface TransferredSheetListProps {
  depositNumber: string;
  pages: Pages<TransferredSheet, TransferredSheetFilter>;
  onFilter: () => unknown;
}

export const TransferredSheetList = ({depositNumber, pages, onFilter}: TransferredSheetListProps) => {
  // The row is drawn from its argument alone, so the dependency list is empty and the function
  // stays the same one from render to render.
  const renderRow = useCallback((sheet: TransferredSheet) => <TransferredSheetItem sheet={sheet} />, []);
  return (
    <ListScreen
      subTitle={localizeNumbers(depositNumber)}
      subTitleIcon={Icons.cheque.chequeSheet}
      onFilter={onFilter}
      pages={pages}
      renderRow={renderRow}
      emptyText={i18n('cheque.noTransferredCheques')}
      filteredText={i18n('cheque.noDataForFilter')}
      texts="exceptions.login"
    />
  );
};
