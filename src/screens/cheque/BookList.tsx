/*
 * Shows the cheque books of one deposit as cards in a paged list. The rows come from the `pages`
 * that the screen owns, and a press on a card hands its book back through `onOpen`, so navigation
 * stays with the screen.
 */
import {useCallback} from 'react';
import {StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ListCard} from '../../components/lists/ListCard';
import {ListScreen} from '../../components/lists/ListScreen';
import type {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import type {ChequeBook} from '../../server/services/cheques';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';
import {DayLine} from './DayLine';

interface BookListProps {
  depositNumber: string;
  pages: Pages<ChequeBook>;
  onOpen: (book: ChequeBook) => void;
}

export const BookList = ({depositNumber, pages, onOpen}: BookListProps) => {
  // The renderer stays the same function as long as `onOpen` does, so pass a stable handler, as
  // `ChequeBooks` does with its `openBook` field. A book whose number of sheets is unknown gets no
  // line for it, whereas a count of 0 is shown.
  const renderRow = useCallback(
    (book: ChequeBook) => (
      <ListCard onPress={() => onOpen(book)}>
        <CustomText number fontWeight="bold" style={styles.text}>
          {`${i18n('cheque.chequeBook')} ${book.serialNumber}`}
        </CustomText>
        {book.sheetsCount !== undefined && (
          <CustomText number style={styles.quiet}>{`${book.sheetsCount} ${i18n('cheque.sheet')}`}</CustomText>
        )}
        <DayLine label={i18n('cheque.bookIssueDate')} date={book.issueDate} />
      </ListCard>
    ),
    [onOpen],
  );
  return (
    <ListScreen
      subTitle={`${localizeNumbers(depositNumber)}${i18n('cheque.chequeBookManagement')}`}
      subTitleIcon={Icons.cheque.chequeBook}
      pages={pages}
      renderRow={renderRow}
      emptyText={i18n('cheque.noBookForDeposit')}
      texts="exceptions.login"
    />
  );
};

const styles = StyleSheet.create({
  text: {...Typography.row, color: Colors.textDark},
  quiet: {...Typography.row, color: Colors.textDark2},
});
