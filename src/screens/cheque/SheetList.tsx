/*
 * Shows the sheets of one cheque book as a paged list under a header with counters. The book and
 * the pages are separate props, so when the counters can't be loaded only they are left out. Rows
 * open one at a time; blocking starts here through askForBlockReason, while editing and
 * registering are passed to the caller with the sheet. The last block reason is kept for the life
 * of the component and offered again for the next sheet.
 */
import {useCallback, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CountBadge} from '../../components/basics/CountBadge';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {ListScreen} from '../../components/lists/ListScreen';
import type {Loadable} from '../../core/Loadable';
import type {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import type {ChequeBlockReason, ChequeBook, ChequeSheet} from '../../server/services/cheques';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {hasLargeText} from '../../theme/forText';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {askForBlockReason} from './askForBlockReason';
import {BookSheetItem} from './BookSheetItem';
import type {ChequeSheetFilter} from './FilterChequeSheetsScreen';

interface SheetListProps {
  /** The serial number of the cheque book. */
  serialNumber: string;
  depositNumber: string;
  book: Loadable<ChequeBook | undefined>;
  pages: Pages<ChequeSheet, ChequeSheetFilter>;
  onFilter: () => unknown;
  /** A sheet was blocked, or may have been. */
  onChanged: () => void;
  onEdit: (sheet: ChequeSheet) => void;
  onRegister: (sheet: ChequeSheet) => void;
}

/** The counters in two columns, each with the status whose icon it shows. */
const COUNTERS = [
  [
    ['unUsedSheets', 'USED'],
    ['passedSheets', 'CASH'],
    ['partialCashedSheets', 'PAY'],
    ['rejectedSheets', 'REJECT'],
  ],
  [
    ['expiredSheets', 'INVALID'],
    ['permanentBlockedSheets', 'HOLD'],
    ['temporaryBlockedSheets', 'INTERBANK_BLOCK'],
  ],
] as const;

/** How many sheets have each status; not shown if the counters couldn't be loaded. */
const Counters = ({book}: Pick<SheetListProps, 'book'>) => {
  // An error hides the counters even if there is data. The book is observed here and not in
  // SheetList, so a change in it redraws the counters without making new rows.
  const {data: counts, error} = useObservable(book);
  if (!counts || error) return null;
  return (
    <View style={styles.counters}>
      {COUNTERS.map((column, place) => (
        <View key={place} style={styles.column}>
          {column.map(([counter, status]) => (
            <View key={counter} accessible style={styles.counter}>
              <Icon icon={Icons.sheetStatus[status]} size={15} color={Colors.sheetStatus[status]} />
              <CustomText style={styles.label}>{i18n(`cheque.${counter}`)}</CustomText>
              <CountBadge count={counts[counter]} stateColor={Colors.sheetStatus[status]} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
};

export const SheetList = ({
  serialNumber: bookNumber,
  depositNumber,
  book,
  pages,
  onFilter,
  onChanged,
  onEdit,
  onRegister,
}: SheetListProps) => {
  // The serial number of the open row, or undefined when all are closed.
  const [open, setOpen] = useState<string>();
  // A ref and not state, because nothing on the screen depends on it until the next question is
  // opened, and a change needn't draw the rows again.
  const blockReason = useRef<ChequeBlockReason | ''>('');
  // A new function is made when the open row changes, as each row compares its number with the
  // value captured here. The ref isn't a dependency: its object stays the same, and current is
  // read only when onBlock runs.
  const renderRow = useCallback(
    (sheet: ChequeSheet) => {
      // With sheet 101 open, a tap on 102 stores 102 and so closes 101; a second tap on 102 stores
      // undefined.
      const {serialNumber} = sheet;
      return (
        <BookSheetItem
          sheet={sheet}
          isOpen={open === serialNumber}
          onToggle={() => setOpen(open === serialNumber ? undefined : serialNumber)}
          onBlock={() =>
            askForBlockReason({
              depositNumber,
              serialNumber,
              onChanged,
              lastReason: blockReason.current,
              // Runs at the tap on a reason and not after the block, so the choice is remembered
              // even if the customer then gives up.
              onChoose: reason => {
                blockReason.current = reason;
              },
            })
          }
          onEdit={() => onEdit(sheet)}
          onRegister={() => onRegister(sheet)}
        />
      );
    },
    [depositNumber, onChanged, onEdit, onRegister, open],
  );
  return (
    <ListScreen
      subTitle={`${i18n('cheque.chequeBook')} ${bookNumber}`}
      subTitleIcon={Icons.cheque.chequeBook}
      onFilter={onFilter}
      pages={pages}
      renderRow={renderRow}
      emptyText={i18n('cheque.noSheetResult')}
      texts="exceptions.login"
      ListHeaderComponent={
        <>
          <Counters book={book} />
          <View style={styles.heading}>
            <Icon icon={Icons.cheque.chequeSheet} size={15} color={Colors.textDark} />
            <CustomText fontWeight="bold" style={styles.label}>
              {i18n('cheque.sheetsCount')}
            </CustomText>
          </View>
        </>
      }
    />
  );
};

/**
 * The column width is settled once, when the module loads: two columns of 50%, or with large text
 * 100% each, which flexWrap puts one below the other.
 */
const styles = StyleSheet.create({
  counters: {flexDirection: 'row', flexWrap: 'wrap', padding: Spacing.edge, backgroundColor: Colors.white},
  column: {width: hasLargeText ? '100%' : '50%'},
  counter: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, minHeight: 28},
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.tight,
    marginTop: Spacing.edge,
    marginHorizontal: Spacing.edge,
  },
  label: {...Typography.row, flexShrink: 1, color: Colors.textDark},
});
