/*
 * Shows the sums of a statement in a dialog, with its fees below them as a list that can be
 * folded. The dialog holds a function that returns the bill instead of the bill itself, and each
 * row formats its amount in the bill's currency.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {OperationRow} from '../../../components/basics/OperationRow';
import {Touchable} from '../../../components/basics/Touchable';
import {showModal} from '../../../core/overlays/show';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {CreditBillRecord} from '../../../server/services/creditBills';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountOf} from '../formatAmountOf';

/**
 * Missing fees count as an empty list, and neither gets a heading. The rows have their index as
 * key, since nothing rules out two fees of the same type.
 */
const Fees = ({fees = [], currency}: CreditBillRecord) => {
  const [isOpen, setOpen] = useState(true);
  // Has to stay below `useState`: React needs the same hooks at each render, also if a bill drawn
  // later has fees and the earlier one had none.
  if (fees.length === 0) return null;
  return (
    <>
      <Touchable aria-expanded={isOpen} style={styles.header} onPress={() => setOpen(!isOpen)}>
        <Icon icon={isOpen ? Icons.upSmall : Icons.downSmall} size={12} color={Colors.textDark} />
        <CustomText fontWeight="bold" style={Typography.choice}>
          {i18n('creditDossier.fees')}
        </CustomText>
      </Touchable>
      {isOpen && (
        <View style={styles.fees}>
          {fees.map(({type, amount}, index) => (
            <OperationRow key={index} label={textOfCode('creditDossier.feeType', type)}>
              {formatAmountOf(amount, currency)}
            </OperationRow>
          ))}
        </View>
      )}
    </>
  );
};

const Sums = ({bill}: {bill: CreditBillRecord}) => {
  // The order here is the order on the screen. `as const` keeps each label a literal, which `i18n`
  // can check as a text key, and the labels differ, so they serve as React keys too. A sum that
  // the bank leaves out keeps its row.
  const sums = [
    ['creditDossier.currentBillTransaction', bill.amount],
    ['creditDossier.feePaidAmount', bill.feePaidAmount],
    ['creditDossier.preDebitAmount', bill.preDebitAmount],
    ['creditDossier.withdrawableAmount', bill.withdrawableAmount],
  ] as const;
  return (
    <>
      {sums.map(([label, amount]) => (
        <OperationRow key={label} label={i18n(label)}>
          {formatAmountOf(amount, bill.currency)}
        </OperationRow>
      ))}
      <Fees {...bill} />
    </>
  );
};

/** Shows the sums of a statement. `updateModal` draws them again. */
export const showTotalBill = (getBill: () => CreditBillRecord): void =>
  showModal({
    title: i18n('creditDossier.totalBill'),
    // `getBill` is called at each drawing. A bill read once outside this function would stay as it
    // was when the dialog opened, whatever `updateModal` does.
    innerView: () => <Sums bill={getBill()} />,
    buttons: sheet => <ActionButtons leadsOn title={i18n('general.close')} onPress={() => sheet.close()} />,
  });

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards, minHeight: 44},
  fees: {paddingStart: Spacing.edge},
});
