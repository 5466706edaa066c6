/*
 * Lays out a statement for deposits and cards alike: number and balance on top, the list of
 * entries, and the bar for filtering. It observes `pages`, so new rows or a changed query redraw
 * it, while the present balance comes from the separate store of deposits. The optional props
 * switch whole parts on or off; above all, a missing `onFilterPress` removes the bar and the rows'
 * `refresh`, and marks the list as asked only once.
 */
import {useCallback, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {OldBalances} from '../../components/accounts/OldBalances';
import {CustomText} from '../../components/basics/CustomText';
import {colouredTop} from '../../components/frame/screenView/colouredTop';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {PageList} from '../../components/lists/PageList';
import {TransactionsListItems, type OpenRow} from '../../components/statement/TransactionsListItems';
import {deposits} from '../../domain/accounts/CachedList';
import {i18n} from '../../i18n/i18n';
import type {SectionKey} from '../../i18n/keys';
import type {StatementEntry} from '../../server/services/statements';
import {Observable, useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {getCurrencyName, separateNumberWithCommas} from '../../util/amounts';
import {localizeNumbers} from '../../util/digits';
import {StatementBar} from './StatementBar';
import type {StatementPages} from './statementPages';

interface BalanceProps {
  depositNumber?: string;
  /**
   * Decides what an unknown balance looks like: `always` draws a dash, `whenKnown` leaves the line
   * out.
   */
  shown: 'always' | 'whenKnown';
}

/** The present balance: a payment may have changed it since the statement was opened. */
const Balance = ({depositNumber, shown}: BalanceProps) => {
  // Observing the whole store redraws the line when a deposit's balance changes there.
  const deposit = useObservable(deposits).data.find(other => other.depositNumber === depositNumber);
  // The empty object stands for a deposit that isn't in the store, so both values are undefined
  // instead of the destructuring failing.
  const {balance, balanceCurrency} = deposit ?? {};
  // Compared with undefined rather than tested for truth, so that a balance of 0 is still shown.
  if (balance === undefined && shown === 'whenKnown') return null;
  const sum = balance === undefined ? '-' : Constants.LTR_CHAR + separateNumberWithCommas(balance);
  const currency = balanceCurrency ? getCurrencyName(balanceCurrency) : '';
  return (
    <CustomText number style={[Typography.row, styles.headerText]}>
      {`${i18n('accountInfoScreen.withdrawable')}: ${sum} ${currency}`}
    </CustomText>
  );
};

interface StatementViewProps {
  title: string;
  pages: StatementPages;
  /** The account's number as shown here, and as written into shared texts. */
  number: string;
  /**
   * May differ from `number`: a card passes its masked number here, a deposit the same one twice.
   */
  sharedNumber: string;
  /** Absent if the balance isn't shown. */
  balance?: BalanceProps['shown'];
  /** Absent if notes can't be stored. */
  depositNumber?: string;
  /** See `PageList`. */
  texts?: SectionKey;
  /** Absent if the statement can't be filtered. */
  onFilterPress?: () => unknown;
  /**
   * The button is disabled while there are no rows, so an empty statement can't be downloaded.
   */
  onDownloadPress: () => unknown;
}

/** The statement of one account, with its filter and download. */
export const StatementView = ({
  title,
  pages,
  number,
  sharedNumber,
  balance,
  depositNumber,
  texts,
  onFilterPress,
  onDownloadPress,
}: StatementViewProps) => {
  // `rows` is needed only to enable the download; the list gets `pages` itself.
  const {rows, query} = useObservable(pages);
  // The switch between withdrawals and deposits shows by itself what is chosen.
  const filter = {...query, filterTransactionAction: undefined};
  // Undefined if there is no filter. `show`, like `put` below, is handed over apart from its
  // object, so both must work without being called on `pages`.
  const refresh = onFilterPress && pages.show;
  // Created once by the initialiser and shared by all rows. As the view doesn't observe it, a
  // change in it doesn't redraw the whole statement.
  const [openRow] = useState((): OpenRow => new Observable({}));
  // Keeps its identity until a listed value changes, so a redraw for new rows doesn't hand the
  // list a new function. Whatever else the row comes to use must join the dependencies, or it
  // would go stale.
  const renderRow = useCallback(
    (entry: StatementEntry) => (
      <TransactionsListItems
        entry={entry}
        source={Constants.LTR_CHAR + localizeNumbers(sharedNumber)}
        depositNumber={depositNumber}
        openRow={openRow}
        onChange={pages.put}
        refresh={refresh}
      />
    ),
    [sharedNumber, depositNumber, openRow, pages, refresh],
  );
  return (
    <ScreenView
      title={title}
      {...colouredTop(CustomerColors.depositAndCardsBackgroundColor)}
      backgroundColor={CustomerColors.depositAndCardsBackgroundColor}
      topBarActionButtons={[
        {
          icon: Icons.generalMedium.pdfDownload,
          tooltip: i18n('general.download'),
          disabled: rows.length === 0,
          onPress: onDownloadPress,
        },
      ]}
      hasMargin={false}
      hasRadius={false}
      paddingHorizontal={0}
    >
      <View style={styles.header}>
        <CustomText number fontWeight="bold" style={[Typography.choice, styles.headerText]}>
          {Constants.LTR_CHAR + number}
        </CustomText>
        {balance && <Balance depositNumber={depositNumber} shown={balance} />}
      </View>
      {balance && <OldBalances of={[{depositNumber}]} />}
      <PageList
        pages={pages}
        renderRow={renderRow}
        onlyShows
        emptyText={i18n('accountInfoScreen.noDataListContent')}
        texts={texts}
        filter={filter}
        isAskedOnce={!onFilterPress}
      />
      {onFilterPress && <StatementBar pages={pages} filter={filter} onFilterPress={onFilterPress} />}
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  header: {alignItems: 'center', padding: Spacing.cards, backgroundColor: CustomerColors.primary},
  headerText: {textAlign: 'center', color: Colors.white},
});
