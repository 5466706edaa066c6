/*
 * Lists the instalments of a loan in a bottom sheet, loading them page by page. `instalmentPages`
 * makes the page store and `showInstalments` displays it, so the caller holds the store and can
 * open the sheet repeatedly with the same one. A card takes its colour from the status of the
 * instalment.
 */
import {StyleSheet, View} from 'react-native';
import {Badge} from '../../../components/basics/Badge';
import {CustomText} from '../../../components/basics/CustomText';
import {LabelledLine} from '../../../components/basics/LabelledLine';
import {ListCard} from '../../../components/lists/ListCard';
import {PageList} from '../../../components/lists/PageList';
import {Pages} from '../../../core/Pages';
import {showModal} from '../../../core/overlays/show';
import {PAGE_LENGTH} from '../../../domain/loans/LoanUtils';
import {readLoanDetails} from '../../../domain/loans/readLoans';
import {countDays} from '../../../i18n/countDays';
import {i18n, textOfCode} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {InstalmentPayStatus, LoanDetails, LoanInstalment} from '../../../server/services/loans';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {dayOf, Formats} from '../../../util/dateFormats';
import {formatAmountOf} from '../formatAmountOf';

type Instalments = Pages<LoanInstalment>;

/** Lists a loan's instalments. At first, the first page comes from the details, without a request. */
export const instalmentPages = (loanNumber: string, {rows, totalRecordCount}: LoanDetails): Instalments => {
  // Belongs to one page store through the closure, so a store for another loan starts afresh.
  let isFirst = true;
  return new Pages({
    query: {},
    // The first call ignores `page` and answers with the rows at hand, so these must be the first
    // page, cut by the same `PAGE_LENGTH`. The flag changes before the return, so later calls,
    // including one for the first page again, go to the server.
    load: async page => {
      if (isFirst) {
        isFirst = false;
        return {rows, total: totalRecordCount};
      }
      const {data} = await Services.loanDetails({loanNumber, ...page});
      const details = readLoanDetails(data);
      return {rows: details.rows, total: details.totalRecordCount};
    },
    length: PAGE_LENGTH,
  });
};

/**
 * Falls back twice: a missing status becomes UNKNOWN, and a status without a colour of its own
 * takes the colour of UNKNOWN.
 */
const colorOf = (status: InstalmentPayStatus = 'UNKNOWN'): string =>
  (Colors.instalment[status] ?? Colors.instalment.UNKNOWN).text;

/**
 * A missing count becomes -1 and is shown as '-', like a negative one. Zero is a real count and
 * goes to `countDays`.
 */
const describeDelay = ({delayDayCount = -1}: LoanInstalment): string =>
  delayDayCount < 0 ? '-' : countDays(delayDayCount);

const Instalment = ({instalment, currency}: {instalment: LoanInstalment; currency?: string}) => {
  const {payDate, unpaid, paid, penalty, status} = instalment;
  // The text keys serve as React keys too, so a key may appear once in this table. `as const`
  // keeps them literal types instead of plain strings, for the call of `i18n`.
  const rows = [
    ['loan.payDateInstalment', dayOf(payDate, Formats.simpleDate)],
    ['loan.unpaidInstalment', formatAmountOf(unpaid, currency)],
    ['loan.paidInstalment', formatAmountOf(paid, currency)],
    ['loan.nextPenaltyAmount', formatAmountOf(penalty, currency)],
    ['loan.delayDayCount', describeDelay(instalment)],
  ] as const;
  return (
    <ListCard color={colorOf(status)}>
      {rows.map(([label, value]) => (
        <LabelledLine key={label} label={i18n(label)}>
          {value}
        </LabelledLine>
      ))}
      <View style={styles.row}>
        <CustomText style={styles.label}>{i18n('loan.instalmentStatus')}</CustomText>
        <Badge
          text={textOfCode('loan.payStatus', status, i18n('loan.payStatus.UNKNOWN'))}
          color={colorOf(status)}
        />
      </View>
    </ListCard>
  );
};

/** Opens the list of all instalments. Pages loaded earlier are still there. */
export const showInstalments = (pages: Instalments, currency?: string): void =>
  showModal({
    title: i18n('loan.instalments'),
    bottomSheet: true,
    innerViewPadding: 0,
    useScrollView: false,
    headerColor: Colors.grayBackGround,
    backgroundColor: Colors.grayBackGround,
    titleColor: Colors.textDark,
    // The sheet's own scroll view is switched off above because `PageList` does the scrolling.
    innerView: () => (
      <View style={styles.sheet}>
        <PageList
          pages={pages}
          renderRow={instalment => <Instalment instalment={instalment} currency={currency} />}
          emptyText={i18n('messages.noItemToShow')}
          contentContainerStyle={styles.list}
        />
      </View>
    ),
  });

/**
 * The sheet takes 80% of the screen height, 640 of 800 for example, and may shrink below that. The
 * height is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  sheet: {flexShrink: 1, height: Constants.screenHeight * 0.8},
  list: {paddingBottom: Spacing.edge},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.cards},
  label: {...Typography.row, flexShrink: 1, color: Colors.textDark2},
});
