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
import {DateUtils} from '../../util/DateUtils';
import {localizeNumbers} from '../../util/digits';

interface BookListProps {
  depositNumber: string;
  pages: Pages<ChequeBook>;
  onOpen: (book: ChequeBook) => void;
}

const dayOf = ({issueDate}: ChequeBook) =>
  DateUtils.toLocaleDate(DateUtils.resolveDate(issueDate), 'W D A YYYY');

export const BookList = ({depositNumber, pages, onOpen}: BookListProps) => {
  const renderRow = useCallback(
    (book: ChequeBook) => (
      <ListCard onPress={() => onOpen(book)}>
        <CustomText number fontWeight="bold" style={styles.text}>
          {`${i18n('cheque.chequeBook')} ${book.serialNumber}`}
        </CustomText>
        <CustomText number style={styles.quiet}>{`${book.sheetsCount} ${i18n('cheque.sheet')}`}</CustomText>
        {book.issueDate !== undefined && (
          <CustomText number style={styles.quiet}>
            {`${i18n('cheque.bookIssueDate')}: ${dayOf(book)}`}
          </CustomText>
        )}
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
