/*
 * Shows one deposit with a picker, its counted balance, its month and its last transactions. The
 * deposit comes from the observable favourite, which runs while the widget is mounted; a choice in
 * the picker goes back to it and returns as new data. The balance leads: the parts below get the
 * deposit only when its count is over. Most parts carry the deposit number in their key, so
 * another deposit gives them a fresh start instead of leftovers of the last one.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {OldBalances} from '../../components/accounts/OldBalances';
import {CustomText} from '../../components/basics/CustomText';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Icon} from '../../components/basics/Icon';
import {Loader} from '../../components/basics/Loader';
import {Touchable} from '../../components/basics/Touchable';
import {DepositPicker} from '../../components/pickers/DepositPicker';
import {openDepositStatement} from '../../components/statement/openStatement';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {i18n} from '../../i18n/i18n';
import {bankNow} from '../../server/bankClock';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {getCurrencyName} from '../../util/amounts';
import {CounterBalance} from './CounterBalance';
import type {FavouriteDeposit} from './favouriteDeposit';
import {GroupingIncomeExpense} from './GroupingIncomeExpense';
import {monthOf} from './months';
import {Transactions} from './Transactions';
import type {WidgetProps} from './WidgetProps';

/**
 * Stands outside the component because it needs nothing from it, and so stays the same function in
 * every render. The LTR character keeps the parts of the number in order within right-to-left
 * text.
 */
const renderPicker = (depositNumber: string, open: () => void) => (
  <Touchable style={styles.picker} onPress={open}>
    <CustomText number fontWeight="bold" style={styles.number}>
      {Constants.LTR_CHAR + depositNumber}
    </CustomText>
    <Icon icon={Icons.downSmall} size={12} color={Colors.white} />
  </Touchable>
);

interface DepositWidgetProps extends WidgetProps {
  favourite: FavouriteDeposit;
}

/** One of the customer's deposits: its balance, its month, and what has happened last. */
export const DepositWidget = ({favourite, changeShouldUpdateStatus}: DepositWidgetProps) => {
  // Start and stop come in pairs: the cleanup runs when the dashboard takes the widget out of
  // sight, and also before another favourite would be started.
  useEffect(() => {
    favourite.start();
    return () => favourite.stop();
  }, [favourite]);
  // `undefined` means that nothing has come yet, `null` that there is no deposit to show.
  const {data: deposit, error} = useObservable(favourite);
  // The other parts get the deposit, and load, only once the balance has stopped counting.
  const [isCounted, setIsCounted] = useState(false);

  // Four cases: a deposit is shown even if there is an error beside it; an error without a deposit
  // gives the error text; `null` without an error gives the text for no deposits; and `undefined`
  // without an error falls through to the loader below. The hooks stand above this return because
  // React needs them to run in the same order in every render.
  if (!deposit && (error || deposit === null))
    return (
      <View style={[styles.block, styles.failure]}>
        <ErrorMessage
          title={error ? `${i18n('general.error')} !` : undefined}
          message={i18n(
            error ? 'accountInfoScreen.errorDepositList' : 'accountInfoScreen.noDepositForSlider',
          )}
          textColor={Colors.white}
          onTrayAgainPress={favourite.tryAgain}
          isEmpty={!error}
        />
      </View>
    );

  // The type of the picker's item allows one without a number; such a choice changes nothing.
  const choose = (chosen: DepositItem | {depositNumber: undefined}) => {
    if (chosen.depositNumber === undefined) return;
    // Takes the deposit away from the lower parts until the new balance is counted. Another number
    // gives CounterBalance another key, so it mounts again, counts from 0 and calls onComplete,
    // which sets this back to true.
    setIsCounted(false);
    favourite.choose(chosen);
  };
  // The dashboard is asked to keep its widgets only if the statement call reports success.
  // Otherwise the flag stays as it was, and the next departure unmounts them as usual.
  const navigateToTransactionScreen = () => {
    if (deposit && openDepositStatement(deposit)) changeShouldUpdateStatus(false);
  };
  // While this is undefined, the parts below are mounted but have no deposit. The count takes 1000
  // ms by default, so they get it about a second after the balance appears. An unknown balance
  // does not hold them up: CounterBalance then shows "-" and completes within a few frames.
  const selectedDeposit = isCounted ? deposit : undefined;
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        {deposit ? (
          <>
            <DepositPicker
              // It reads its value only once, but the bank may name another deposit later.
              key={deposit.depositNumber}
              defaultValue={deposit.depositNumber}
              onSelectItem={choose}
              customInputView={renderPicker}
            />
            <View style={styles.balance}>
              <CustomText style={styles.label}>{`${i18n('dashboard.balance')}:`}</CustomText>
              <CounterBalance
                key={deposit.depositNumber}
                end={deposit.balance}
                onComplete={() => setIsCounted(true)}
                style={styles.amount}
              />
              {deposit.balance !== undefined && (
                <CustomText style={styles.label}>{getCurrencyName(deposit.currency)}</CustomText>
              )}
            </View>
            <OldBalances of={[deposit]} style={styles.oldBalance} />
          </>
        ) : (
          <Loader loading color="light" />
        )}
      </View>
      <GroupingIncomeExpense
        // At the turn of a month it begins anew, with the newest one.
        key={`${monthOf(bankNow()).month} ${deposit?.depositNumber}`}
        selectedDeposit={selectedDeposit}
      />
      <Transactions
        key={`last ${deposit?.depositNumber}`}
        selectedDeposit={selectedDeposit}
        navigateToTransactionScreen={navigateToTransactionScreen}
      />
    </View>
  );
};

/**
 * The header centres its children, so `oldBalance` needs its own stretch to fill the width. The
 * picker's radius is half its minimum height, which makes its ends round as long as the number
 * fits on one line.
 */
const styles = StyleSheet.create({
  block: {gap: Spacing.edge, paddingBottom: Spacing.groups, backgroundColor: CustomerColors.primary},
  failure: {minHeight: 300, justifyContent: 'center'},
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.tight,
    minHeight: 110,
    paddingTop: Spacing.cards,
  },
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.cards,
    minHeight: Constants.touchHeight,
    paddingHorizontal: Spacing.groups,
    borderRadius: Constants.touchHeight / 2,
    backgroundColor: 'rgba(255,255,255,0.15)',
  },
  number: {...Typography.text, flexShrink: 1, color: Colors.white},
  balance: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: Spacing.tight,
    paddingHorizontal: Spacing.edge,
  },
  oldBalance: {
    alignSelf: 'stretch',
    marginHorizontal: Spacing.edge,
    borderRadius: Constants.fieldRadius,
    backgroundColor: Colors.white,
  },
  label: {...Typography.text, color: Colors.dashboard.lightWhiteText},
  amount: {...Typography.title, color: Colors.white},
});
