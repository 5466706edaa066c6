/*
 * Draws one credit bill as a card with its cycle, amount and statuses. A press on the card opens
 * the bill and a button leads to its loan, each only if the permissions allow it. The respite date
 * has two places: in the closing line with the warning icon while the bill is unsettled, otherwise
 * in a labelled line of its own.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {LabelledLine} from '../../../components/basics/LabelledLine';
import {ListCard} from '../../../components/lists/ListCard';
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {CreditBillRecord} from '../../../server/services/creditBills';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountOf} from '../formatAmountOf';
import {dayOf} from '../../../util/dateFormats';
import {cycleOf} from './billTexts';

interface BillItemProps {
  bill: CreditBillRecord;
  onOpen: () => void;
  /**
   * The result is ignored, so the caller may start something asynchronous here.
   */
  onLoan: (loanNumber: string) => unknown;
}

/** Whether the statement is paid and, if not, until when it has to be. */
const Settlement = ({clearingStatus, respiteDate}: CreditBillRecord) => {
  // Any status but NO_SETTLED gets the tick and its own text. BillItem leaves this line out if the
  // status is undefined, so that an unknown state isn't shown as settled.
  const isOpen = clearingStatus === 'NO_SETTLED';
  return (
    <View style={styles.settlement}>
      <Icon
        icon={isOpen ? Icons.info : Icons.tick}
        size={15}
        color={isOpen ? Colors.notificationAndDialog.warning : Colors.succeedTextColor}
      />
      <CustomText number fontWeight="bold" style={styles.text}>
        {isOpen
          ? `${i18n('creditDossier.respiteDate')}: ${dayOf(respiteDate)}`
          : textOfCode('creditDossier.BillClearingStatus', clearingStatus).trim()}
      </CustomText>
    </View>
  );
};

export const BillItem = ({bill, onOpen, onLoan}: BillItemProps) => {
  const {amount, currency, clearingStatus, respiteDate, cycleStatus, loanNumber} = bill;
  // Called apart from its object, so the function must not depend on `this`.
  const mayUse = PermissionUtils.componentCanBeDisplayed;
  // Without the permission onPress is undefined, and the card has nothing to do on a press. The
  // loan button also needs a loan number that is neither missing nor empty; otherwise the entry in
  // `actions` is false instead of a button.
  return (
    <ListCard
      onPress={mayUse(ComponentNames.creditDossierBillTransactionButton) ? onOpen : undefined}
      actions={[
        loanNumber !== undefined &&
          loanNumber !== '' &&
          mayUse(ComponentNames.loanDetailsButton) && {
            icon: Icons.homeButtons.loan,
            title: i18n('creditDossier.loan'),
            // loanNumber is a constant already checked above, so it is known to be a string when
            // the press comes.
            onPress: () => onLoan(loanNumber),
          },
      ]}
    >
      <View style={styles.cycle}>
        <CustomText style={styles.label}>{`${i18n('creditDossier.cycleDate')}:`}</CustomText>
        <View style={styles.days}>
          {cycleOf(bill).map(end => (
            <View key={end} style={styles.day}>
              <Icon icon={Icons.date} size={15} color={Colors.receipt.dateIcon} />
              <CustomText number fontWeight="bold" style={styles.text}>
                {end}
              </CustomText>
            </View>
          ))}
        </View>
      </View>
      {clearingStatus !== 'NO_SETTLED' && (
        <LabelledLine label={i18n('creditDossier.respiteDate')}>{dayOf(respiteDate)}</LabelledLine>
      )}
      <LabelledLine label={i18n('creditDossier.transactionAmount')}>
        {formatAmountOf(amount, currency)}
      </LabelledLine>
      <LabelledLine label={i18n('creditDossier.cycleStatus')}>
        {textOfCode('creditDossier.BillCycleStatus', cycleStatus)}
      </LabelledLine>
      {clearingStatus !== undefined && <Settlement {...bill} />}
    </ListCard>
  );
};

/**
 * The days of the cycle wrap onto a second line on a narrow screen. maxWidth and flexShrink let a
 * single long text break within the card instead of running out of it.
 */
const styles = StyleSheet.create({
  cycle: {flexDirection: 'row', columnGap: Spacing.cards},
  days: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.cards},
  label: {...Typography.row, color: Colors.textDark2},
  day: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, maxWidth: '100%'},
  text: {...Typography.row, flexShrink: 1, color: Colors.textDark},
  settlement: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, marginTop: Spacing.tight},
});
