import {useState, useSyncExternalStore} from 'react';
import {StyleSheet, View} from 'react-native';
import {keyOfEntry, titleOf} from '../../domain/statements/entries';
import type {StatementEntry} from '../../server/services/statements';
import type {Observable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {Formats} from '../../util/dateFormats';
import {CustomText} from '../basics/CustomText';
import {DateAndTime} from '../basics/DateAndTime';
import {Touchable} from '../basics/Touchable';
import {TransactionAmount} from './TransactionAmount';
import {TransactionDetails, type TransactionDetailsProps} from './TransactionDetails';
import {UnfoldingView} from './UnfoldingView';

/** The row that shows its details; only one at a time. An entry without a key stands for itself. */
export type OpenRow = Observable<{key?: string | StatementEntry}>;

interface TransactionsListItemsProps extends TransactionDetailsProps {
  openRow: OpenRow;
}

const useIsOpen = (openRow: OpenRow, entry: StatementEntry) => {
  const key = keyOfEntry(entry) ?? entry;
  // Watch only whether this row is open: the other rows of a long list aren't drawn again.
  const isOpen = useSyncExternalStore(openRow.watch, () => openRow.state.key === key);
  return [isOpen, () => openRow.change({key: isOpen ? undefined : key})] as const;
};

/** One entry of a statement. A press shows its details. */
export const TransactionsListItems = ({openRow, ...details}: TransactionsListItemsProps) => {
  const {entry} = details;
  const [isOpen, toggle] = useIsOpen(openRow, entry);
  const [isUnfolded, setIsUnfolded] = useState(isOpen);
  if (isOpen && !isUnfolded) setIsUnfolded(true);
  return (
    <View style={styles.row}>
      <Touchable activeOpacity={0.7} aria-expanded={isOpen} style={styles.summary} onPress={toggle}>
        <CustomText fontWeight="bold" style={Typography.text}>
          {titleOf(entry)}
        </CustomText>
        <TransactionAmount entry={entry} />
        <DateAndTime date={entry.date} format={Formats.simpleDate3} iconSize={14} color={Colors.textDark2} />
      </Touchable>
      {isUnfolded && (
        <UnfoldingView isOpen={isOpen} onFolded={() => setIsUnfolded(false)}>
          <TransactionDetails {...details} />
        </UnfoldingView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {marginHorizontal: Spacing.edge, borderBottomWidth: 1, borderColor: Colors.lightDivider},
  summary: {paddingVertical: Spacing.cards},
});
