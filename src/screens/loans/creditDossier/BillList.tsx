/*
 * Shows the bills of one credit dossier as a paged list, below a head with the dossier's number
 * and total fund. Opening a bill is passed straight to the parent. Opening its loan first asks for
 * the loan's details and calls the parent only with the answer, while a loader covers the wait.
 */
import {useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {ListScreen} from '../../../components/lists/ListScreen';
import type {Pages} from '../../../core/Pages';
import {useInquiry} from '../../../core/useInquiry';
import {LoanUtils} from '../../../domain/loans/LoanUtils';
import {i18n} from '../../../i18n/i18n';
import type {CreditBillRecord} from '../../../server/services/creditBills';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import type {LoanDetails} from '../../../server/services/loans';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {formatAmountOf} from '../formatAmountOf';
import {BillItem} from './BillItem';
import type {BillFilter} from './billFilter';

interface BillListProps {
  dossier: CreditDossierRecord;
  /**
   * Owned by the parent, like the filter: this component holds no bills itself.
   */
  pages: Pages<CreditBillRecord, BillFilter>;
  onFilter: () => void;
  onOpen: (bill: CreditBillRecord) => void;
  /**
   * Called after the inquiry has brought the details, not at the moment of the press.
   */
  onLoan: (bill: CreditBillRecord, loanNumber: string, details: LoanDetails) => void;
}

export const BillList = ({dossier, pages, onFilter, onOpen, onLoan}: BillListProps) => {
  const {isAsking, ask} = useInquiry();
  // The empty dependency list keeps one function for the life of the screen, so a new render of
  // this component doesn't give the list a new renderRow. The price is that the onOpen, onLoan and
  // ask of the first render stay in use. They must not read props or state that change later, or
  // they would go on seeing the first values. The bill is no such risk, as it comes in as an
  // argument.
  const renderRow = useCallback(
    (bill: CreditBillRecord) => (
      <BillItem
        bill={bill}
        onOpen={() => onOpen(bill)}
        onLoan={loanNumber =>
          ask(
            () => LoanUtils.getLoanDetails(loanNumber),
            details => onLoan(bill, loanNumber, details),
          )
        }
      />
    ),
    // The captured functions may be old ones: they do the same as the new ones.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [],
  );
  // The loader is a sibling of the list and not part of it, so the list stays mounted during the
  // inquiry. The head is handed over as the list's header and so scrolls with the rows. It is
  // marked accessible as a whole, which makes a screen reader treat the number and the fund as one
  // element.
  return (
    <>
      <ListScreen
        accessibilityLabel={AccessibilityLabels.CREDIT_DOSSIER_BILL_LIST_SCREEN}
        subTitle={i18n('creditDossier.creditBills')}
        onFilter={onFilter}
        pages={pages}
        renderRow={renderRow}
        emptyText={i18n('creditDossier.emptyCreditDossierBillListMessage')}
        ListHeaderComponent={
          <View accessible style={styles.head}>
            <View style={styles.dossier}>
              <Icon icon={Icons.homeButtons.creditDossier} size={20} color={Colors.textDark2} />
              <CustomText number fontWeight="bold" style={styles.text}>
                {`${i18n('creditDossier.creditDossier')}: ${dossier.dossierNumber}`}
              </CustomText>
            </View>
            <CustomText number style={styles.text}>
              {`${i18n('creditDossier.totalFund')}: ${formatAmountOf(dossier.totalFund, dossier.currency)}`}
            </CustomText>
          </View>
        }
      />
      <ScreenLoader loading={isAsking} />
    </>
  );
};

/**
 * flexShrink lets a long dossier number wrap beside the icon instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  head: {paddingTop: Spacing.edge, paddingHorizontal: Spacing.edge},
  dossier: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  text: {...Typography.row, flexShrink: 1, color: Colors.textDark},
});
