/*
 * Shows one loan as a tile with a doughnut of paid instalments and the time to the next one. The
 * favourite object owns the loading and the choice; the widget starts it, renews it when data is
 * outdated, and lets it go on unmounting. What it publishes decides between an empty message, an
 * error, a loader and the loan itself. A press on the loan opens its details, and a separate
 * button in the corner opens the picker.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {PieChart} from '../../components/basics/chart/PieChart';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Loader} from '../../components/basics/Loader';
import {Touchable} from '../../components/basics/Touchable';
import {ACCOUNTS_STATUSBAR_CONFIGS} from '../../core/navigation/statusBar';
import {PAGE_LENGTH} from '../../domain/loans/LoanUtils';
import {onOutdated} from '../../domain/outdated';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {useObservable} from '../../store/Observable';
import {getCurrentScreen} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {forText} from '../../theme/forText';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {calcRemainDate} from './calcRemainDate';
import type {FavouriteLoan, ShownLoan} from './favouriteLoan';
import {showLoanPicker} from './showLoanPicker';
import type {WidgetProps} from './WidgetProps';

/**
 * A loan whose details have arrived: `Required` removes the optional mark, so the code below
 * needn't check again.
 */
type LoadedLoan = Pick<Required<ShownLoan>, 'loan' | 'details'>;

/**
 * Passes on a copy of the details cut to the first page of rows; the widget's own data stays
 * whole. Without a current screen the result is undefined, which the caller takes as not opened.
 */
const showDetails = ({loan, details}: LoadedLoan) =>
  getCurrentScreen()?.navigateTo('kolva-mobileApp.LoanDetailScreen', {
    title: i18n('loan.loanDetail'),
    statusBar: ACCOUNTS_STATUSBAR_CONFIGS,
    passProps: {loanItem: loan, loanDetails: {...details, rows: details.rows.slice(0, PAGE_LENGTH)}},
  });

/** Stands in the place of the loan; a press tries again. */
const Message = ({text, onPress}: {text: TextKey; onPress: () => unknown}) => (
  <Touchable style={styles.message} onPress={onPress}>
    <Icon icon={Icons.homeButtons.loan} size={30} color={Colors.white} />
    <CustomText style={[styles.text, styles.centered]}>{i18n(text)}</CustomText>
  </Touchable>
);

const Loan = ({loan, details: {paid, rows, totalRecordCount}}: LoadedLoan) => {
  /** Undefined if the bank says nothing of the instalments. */
  const payCount = loan.payCount ?? totalRecordCount ?? (rows.length || undefined);
  // The first unpaid row in the order given, so the rows have to come sorted by due date for this
  // to be the next instalment.
  const next = rows.find(({status}) => status !== 'PAID');
  // The bank's own count goes first, since the rows may be only a part. With a count of 5 and 12
  // instalments the chart gets [5, 7] and the label reads 5/12. With an unknown total the chart is
  // one full slice and the label ends in "/-".
  const paidCount = paid?.count ?? rows.filter(({status}) => status === 'PAID').length;
  // The bank may have left out the unpaid instalments.
  const isClosed = !next && payCount !== undefined && paidCount >= payCount;
  return (
    <>
      <View style={styles.title}>
        <Icon icon={Icons.homeButtons.loan} size={20} color={Colors.white} />
        <CustomText style={styles.text}>{i18n('loan.loan')}</CustomText>
      </View>
      <View style={styles.chart}>
        <PieChart
          doughnut
          radius={90}
          coverRadius={0.75}
          coverFill={Colors.dashboard.loan}
          series={payCount ? [paidCount, payCount - paidCount] : [1]}
          sliceColor={[Colors.white, Colors.dashboard.lightGray]}
        />
        <CustomText number fontWeight="bold" maxFontSizeMultiplier={1.5} style={styles.count}>
          {`${Constants.LTR_CHAR}${paidCount}/${payCount ?? '-'}`}
        </CustomText>
      </View>
      <View style={styles.next}>
        <Icon icon={Icons.date} size={14} color={Colors.white} />
        <CustomText number style={styles.text}>
          {isClosed ? i18n('dashboard.loanEnd') : calcRemainDate(next?.payDate)}
        </CustomText>
      </View>
    </>
  );
};

interface LoansWidgetProps extends WidgetProps {
  favourite: FavouriteLoan;
}

/** One of the customer's loans: how much of it is paid, and when the next instalment is due. */
export const LoansWidget = ({favourite, changeShouldUpdateStatus}: LoansWidgetProps) => {
  const {data: shown, error} = useObservable(favourite);
  // Tied to the favourite object: if another one is passed in, the old one is unsubscribed and
  // forgotten before the new one starts.
  useEffect(() => {
    void favourite.start();
    const stopWatching = onOutdated(() => void favourite.renew());
    return () => {
      stopWatching();
      favourite.forget();
    };
  }, [favourite]);

  const renderLoan = () => {
    // Null means that there is no loan, undefined that nothing is known yet. This check must come
    // first, because the next one would take null for still loading. `start` is handed over
    // without its object, so it has to work when called that way.
    if (shown === null) return <Message text="loan.emptyLoanMessage" onPress={favourite.start} />;
    // An error matters only while details are missing. If a renewal fails after they have arrived,
    // the loan stays on screen.
    if (!shown?.details)
      return error ? (
        <Message text="dashboard.loanError" onPress={favourite.start} />
      ) : (
        <Loader loading color="light" />
      );
    const {loan, details} = shown;
    return (
      <Touchable
        style={styles.loan}
        onPress={() => {
          // The dashboard is told to leave the widgets alone only if the details screen was really
          // opened; otherwise it would skip an update for nothing.
          if (showDetails({loan, details})) changeShouldUpdateStatus(false);
        }}
      >
        <Loan loan={loan} details={details} />
      </Touchable>
    );
  };
  // The picker button depends on `shown` alone, so the customer can switch to another loan even
  // while the details of this one are loading or have failed. It lies outside the loan's own
  // touchable, so pressing it doesn't open the details.
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        {renderLoan()}
        {shown && (
          <Touchable
            accessibilityLabel={i18n('dashboard.chooseFavLoan')}
            style={styles.more}
            onPress={() => showLoanPicker(shown, loan => void favourite.choose(loan, shown.loans))}
          >
            <Icon icon={Icons.more} size={20} color={Colors.white} />
          </Touchable>
        )}
      </View>
      <View style={styles.empty} />
    </View>
  );
};

/**
 * Starting width of both the tile and the blank beside it. They grow equally, so each takes half
 * of a wide row; in a narrow one only the blank shrinks.
 */
const LEAST_WIDTH = forText(130);

/**
 * The end margin of `title` equals the width of the `more` button, which lies over that corner, so
 * the heading can't run beneath it.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: Spacing.cards, marginHorizontal: Spacing.edge},
  box: {
    flexGrow: 1,
    flexBasis: LEAST_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 190,
    borderRadius: Constants.fieldRadius,
    backgroundColor: Colors.dashboard.loan,
  },
  empty: {flexGrow: 1, flexShrink: 1, flexBasis: LEAST_WIDTH},
  loan: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    gap: Spacing.cards,
    padding: Spacing.cards,
  },
  title: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, marginEnd: Constants.touchHeight},
  text: {...Typography.row, flexShrink: 1, color: Colors.white},
  centered: {textAlign: 'center'},
  chart: {alignItems: 'center', justifyContent: 'center'},
  count: {...Typography.text, position: 'absolute', color: Colors.white},
  next: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  more: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: Constants.touchHeight,
    height: Constants.touchHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.cards,
    padding: Spacing.cards,
  },
});
