/*
 * Opens a bottom sheet with one radio row for each loan and hands the pressed loan to the
 * callback. The loans and the one to mark come from what the dashboard has already loaded, so
 * nothing is requested here. Nothing is returned either: if the sheet is closed without a press on
 * a row, the callback isn't called.
 */
import {StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Touchable} from '../../components/basics/Touchable';
import {ObjectRow} from '../../components/pickers/objectPicker/ObjectRow';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import type {LoanRecord} from '../../server/services/loans';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import type {ShownLoan} from './favouriteLoan';

/** Asks which loan the dashboard shall show. */
export const showLoanPicker = (
  {loan: shown, loans}: ShownLoan,
  selectLoanFromModal: (loan: LoanRecord) => void,
): void =>
  showModal({
    title: i18n('dashboard.chooseFavLoan'),
    bottomSheet: true,
    closeOnBackdropClick: false,
    innerViewPadding: 0,
    maxHeight: Constants.screenHeight * 0.7,
    // The rows are built by a function because each needs the handle of its own sheet to close it.
    innerView: sheet =>
      loans.map(loan => {
        // Numbers are compared, not objects, so the mark is right even if the shown record is
        // another object than the one in the list.
        const isShown = loan.loanNumber === shown.loanNumber;
        return (
          <Touchable
            key={loan.loanNumber}
            accessibilityRole="radio"
            aria-checked={isShown}
            style={[styles.row, isShown && styles.shown]}
            onPress={() => {
              // A second press while the sheet is closing would otherwise call the callback again,
              // perhaps with another loan.
              if (sheet.isClosing()) return;
              sheet.close();
              // This also runs for the row that is already marked; the callback gets no hint that
              // nothing has changed.
              selectLoanFromModal(loan);
            }}
          >
            <ObjectRow icon={Icons.bpms.simpleLoan} iconColor={Colors.bpms.loanIcon} number={loan.loanNumber}>
              <CustomText style={styles.label}>
                {`${i18n('loan.amount')}: `}
                <CustomText number fontWeight="bold" style={styles.amount}>
                  {formatAmountWithCurrency(loan.amount, loan.currency)}
                </CustomText>
              </CustomText>
            </ObjectRow>
          </Touchable>
        );
      }),
  });

/**
 * `shown` follows `row` in the style array, so it only adds a background and keeps the layout of
 * the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.cards,
    minHeight: Constants.rowHeight,
    paddingHorizontal: Spacing.edge,
  },
  shown: {backgroundColor: Colors.bpms.selectedRowBackground},
  label: {...Typography.row, color: Colors.textDark2},
  amount: {...Typography.row, color: Colors.dashboard.incomeText},
});
