/*
 * Loads the newest statement entry of the selected deposit and shows it as a card with a link to
 * the full statement. The outer component owns the loading and tells apart still waiting, failed,
 * no entry and an entry; the inner one only lays out an entry and remembers whether its text is
 * opened. A change of deposit, an outdated notice and the retry button all go through the same
 * load function.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {DateAndTime} from '../../components/basics/DateAndTime';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {Loadable} from '../../core/Loadable';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {onOutdated} from '../../domain/outdated';
import {amountOf, titleOf} from '../../domain/statements/entries';
import {loadStatement} from '../../domain/statements/loadStatement';
import {i18n} from '../../i18n/i18n';
import type {StatementEntry} from '../../server/services/statements';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {isSmallScreen} from '../../util/ResponsiveUtils';
import {summarizeText} from '../../util/texts';
import {TransactionSkeleton} from './Skeleton';

interface TransactionsProps {
  /** Until it is known, there is nothing to ask the bank for. */
  selectedDeposit?: DepositItem;
  navigateToTransactionScreen: () => void;
}

const {dashboard} = Colors;

/**
 * Asks for a single row, relying on the statement to put the newest first. An empty statement
 * becomes null, because undefined already stands for "not loaded yet".
 */
const getLastTransaction = async (depositNumber: string): Promise<StatementEntry | null> => {
  const {rows} = await loadStatement({depositNumber, length: 1});
  return rows[0] ?? null;
};

const LastTransaction = ({entry, onMore}: {entry: StatementEntry; onMore: () => void}) => {
  const [showMore, setShowMore] = useState(false);
  const {amount, date} = entry;
  // With `||` an empty description also falls back to the title, not just a missing one.
  const description = entry.description || titleOf(entry);
  // An estimate by character count, not a measurement. On a small screen 35 characters still count
  // as short, while 36 make the entry pressable and its text summarized.
  const charsInLine = isSmallScreen() ? 35 : 45;
  const isLong = description.length > charsInLine;
  // Zero counts as an expense. A missing amount becomes NaN and gives false too, but then the
  // badge and the colour are left out, so the entry isn't shown as an expense.
  const isIncome = Number(amount) > 0;
  const color = isIncome ? dashboard.incomeText : dashboard.expenseText;
  // Used by both the pressable and the plain wrapper, so the two can't drift apart.
  const facts = (
    <>
      {amount !== undefined && (
        <View
          style={[styles.badge, {backgroundColor: isIncome ? dashboard.incomeTab : dashboard.expenseTab}]}
        >
          <Icon
            icon={isIncome ? Icons.dashboard.incoming : Icons.dashboard.outgoing}
            size={isIncome ? 15 : 12}
            color={color}
          />
        </View>
      )}
      <View style={styles.texts}>
        <CustomText style={styles.text}>
          {showMore ? description : summarizeText(description, charsInLine)}
        </CustomText>
        <CustomText number fontWeight="bold" style={[styles.text, amount !== undefined && {color}]}>
          {amountOf(entry)}
        </CustomText>
        <DateAndTime date={date} iconSize={14} />
      </View>
    </>
  );
  // For a long text the link to the statement appears only once the text is opened: the first
  // press unfolds, and the link then leads on. A short text shows the link at once.
  return (
    <>
      {isLong ? (
        <Touchable aria-expanded={showMore} style={styles.line} onPress={() => setShowMore(!showMore)}>
          {facts}
        </Touchable>
      ) : (
        <View accessible style={styles.line}>
          {facts}
        </View>
      )}
      {(showMore || !isLong) && (
        <Touchable style={styles.more} onPress={onMore}>
          <CustomText style={[styles.text, {color: CustomerColors.primary}]}>
            {i18n('dashboard.moreTransaction')}
          </CustomText>
        </Touchable>
      )}
    </>
  );
};

/** What has happened last on the deposit, and the way to its statement. */
export const Transactions = ({selectedDeposit, navigateToTransactionScreen}: TransactionsProps) => {
  const [lastTransaction] = useState(() => new Loadable<StatementEntry | null>());
  const {data, error} = useObservable(lastTransaction);
  const depositNumber = selectedDeposit?.depositNumber;
  // Does nothing until a deposit is selected; the effect below runs again when its number arrives.
  const load = () => {
    if (depositNumber) void lastTransaction.load(() => getLastTransaction(depositNumber));
  };
  useEffect(() => {
    load();
    // Lets go of the load for the previous deposit before the next one starts, and also on
    // unmounting.
    return () => lastTransaction.forget();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the rest is the same in each drawing
  }, [lastTransaction, depositNumber]);
  // Always calls the load of the latest drawing, so the subscription needn't be renewed when the
  // deposit changes.
  const askAgain = useEffectEvent(load);
  useEffect(() => onOutdated(askAgain), []);

  const renderContent = () => {
    // Undefined has to be checked before the falsy test below, or a pending load would be
    // announced as "no transaction". After an error nothing is drawn here, as the message above
    // takes the place.
    if (data === undefined) return error === undefined && <TransactionSkeleton />;
    if (!data) return <CustomText style={styles.nothing}>{i18n('dashboard.noLastTransaction')}</CustomText>;
    // An entry without a currency takes that of the deposit. It is a copy, so the loaded data
    // stays unchanged.
    const entry = {...data, currency: data.currency ?? selectedDeposit?.currency};
    return <LastTransaction entry={entry} onMore={navigateToTransactionScreen} />;
  };
  // Error and content are independent: if there is an entry as well as an error, the message
  // stands above it.
  return (
    <View style={styles.box}>
      <CustomText style={styles.heading}>{i18n('dashboard.lastTransaction')}</CustomText>
      <View style={styles.card}>
        {error !== undefined && (
          <ErrorMessage
            error={error}
            texts="dashboard.exceptions"
            onTrayAgainPress={load}
            style={styles.message}
          />
        )}
        {renderContent()}
      </View>
    </View>
  );
};

/**
 * `texts` takes the width left beside the badge, and `minWidth: 0` lets it shrink so that long
 * text wraps inside the card.
 */
const styles = StyleSheet.create({
  box: {gap: Spacing.tight, marginHorizontal: Spacing.edge},
  heading: {...Typography.row, color: Colors.white},
  card: {
    minHeight: 100,
    justifyContent: 'center',
    borderRadius: Constants.fieldRadius,
    backgroundColor: Colors.white,
  },
  line: {flexDirection: 'row', gap: Spacing.cards, padding: Spacing.edge},
  badge: {width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15},
  texts: {flex: 1, minWidth: 0, gap: Spacing.tight},
  text: {...Typography.row, color: Colors.textDark},
  more: {
    alignSelf: 'flex-end',
    minHeight: Constants.touchHeight,
    justifyContent: 'center',
    paddingHorizontal: Spacing.edge,
  },
  message: {paddingVertical: Spacing.edge},
  nothing: {...Typography.row, padding: Spacing.edge, textAlign: 'center', color: Colors.textDark2},
});
