/*
 * Draws one direction of a month's figures from a flow that is already loaded: the total or a
 * "nothing found" message, a doughnut chart, and a list of groups. The direction picks colours and
 * texts from a fixed table, while the flow supplies the numbers. One piece of local state decides
 * whether the list is cut short, and the same content is wrapped in a pressable or a plain view
 * depending on whether there is more to open.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Animation} from '../../components/basics/Animation';
import {PieChart} from '../../components/basics/chart/PieChart';
import {CustomText} from '../../components/basics/CustomText';
import {DashView} from '../../components/basics/DashView';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {SectionKey} from '../../i18n/keys';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import type {Direction, Flow, Group} from './monthFigures';

interface FlowViewProps {
  direction: Direction;
  flow: Flow;
  currency: string;
}

/**
 * Keyed by Direction, so a new direction needs an entry here. `as const` keeps the text keys as
 * literal types instead of plain strings.
 */
const LOOK = {
  income: {
    color: Colors.dashboard.incomeText,
    caption: 'dashboard.totalIncome',
    nothing: 'dashboard.noCreditFound',
  },
  expense: {
    color: Colors.dashboard.expenseText,
    caption: 'dashboard.totalExpense',
    nothing: 'dashboard.noDebitFound',
  },
} as const;

/** So many groups show before the list is opened. */
const FIRST_GROUPS = 2;

const nameOf = ({titleKey}: Group): string => {
  // Despite its name this is the position of the last dot: a key "a.b.c" splits into section "a.b"
  // and code "c". The split relies on the key having a dot.
  const name = titleKey.lastIndexOf('.');
  const section = titleKey.slice(0, name) as SectionKey;
  return textOfCode(section, titleKey.slice(name + 1), i18n('dashboard.transactionGroups.other'));
};

/**
 * A group without any amount stays in the list but is dimmed, so the rows don't depend on which
 * groups were used.
 */
const GroupRow = ({group, currency}: {group: Group; currency: string}) => (
  <View style={[styles.row, group.value === 0 && styles.empty]}>
    <View style={[styles.dot, {backgroundColor: group.color}]} />
    <CustomText style={styles.text}>{nameOf(group)}</CustomText>
    <DashView borderStyle="solid" color={Colors.lightDivider} />
    <CustomText number fontWeight="bold" style={[styles.text, styles.value]}>
      {formatAmountWithCurrency(group.value, currency)}
    </CustomText>
  </View>
);

/** A month's incomes or expenses: their sum, and how the groups share it. */
export const FlowView = ({direction, flow: {total, groups}, currency}: FlowViewProps) => {
  // Switching direction keeps this state, because the same component stays mounted; it starts
  // closed again only after an unmount.
  const [showMore, setShowMore] = useState(false);
  const {color, caption, nothing} = LOOK[direction];
  // With two groups nothing is hidden and the view isn't pressable; with three, one is hidden
  // until a press.
  const hasMore = groups.length > FIRST_GROUPS;
  // The chart needs at least one positive slice. A total of 0 with a positive group still shows
  // total and chart; a nonzero total without one shows the total alone.
  const hasValues = groups.some(({value}) => value > 0);
  // Shared by both wrappers below. The chart takes all groups even while the list is closed, and
  // its values and colours must stay in the same order, as they are matched by position.
  const facts = (
    <>
      {total === 0 && !hasValues ? (
        <>
          <CustomText style={styles.nothing}>{i18n(nothing)}</CustomText>
          <Animation source="nothing" size={90} playAfter={0} />
        </>
      ) : (
        <View>
          <CustomText number fontWeight="bold" style={[styles.total, {color}]}>
            {formatAmountWithCurrency(total, currency)}
          </CustomText>
          <CustomText style={styles.caption}>{i18n(caption)}</CustomText>
        </View>
      )}
      {hasValues && (
        <PieChart
          doughnut
          radius={90}
          coverRadius={0.65}
          coverFill={Colors.white}
          series={groups.map(({value}) => value)}
          sliceColor={groups.map(group => group.color)}
        />
      )}
      <View style={styles.groups}>
        {(showMore ? groups : groups.slice(0, FIRST_GROUPS)).map(group => (
          <GroupRow key={group.id} group={group} currency={currency} />
        ))}
      </View>
    </>
  );
  // Nothing to open, so the content is grouped as one accessible element without a press action.
  if (!hasMore)
    return (
      <View accessible style={styles.content}>
        {facts}
      </View>
    );
  return (
    <Touchable
      activeOpacity={0.8}
      aria-expanded={showMore}
      style={styles.content}
      onPress={() => setShowMore(!showMore)}
    >
      {facts}
      <Icon icon={showMore ? Icons.upSmall : Icons.downSmall} size={14} color={Colors.textDark2} />
    </Touchable>
  );
};

/**
 * The automatic start margin of `value` pushes the amount to the end of the row, also when it
 * wraps onto a line of its own.
 */
const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: Spacing.cards, padding: Spacing.edge},
  total: {...Typography.title, textAlign: 'center'},
  caption: {...Typography.caption, textAlign: 'center', color: Colors.textDark2},
  nothing: {...Typography.text, paddingVertical: Spacing.wide, textAlign: 'center', color: Colors.textDark2},
  groups: {alignSelf: 'stretch'},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', alignContent: 'center', minHeight: 40},
  empty: {opacity: 0.4},
  dot: {width: 10, height: 10, marginEnd: Spacing.tight, borderRadius: 5},
  text: {...Typography.row, color: Colors.textDark},
  value: {marginStart: 'auto'},
});
