/*
 * Draws grey placeholders for content that is still loading. Both outlines share one pulse, a
 * single kind of bar and the same accessibility description, so a screen reader meets one waiting
 * element instead of many empty shapes.
 */
import {useEffect, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {PieChart} from '../../components/basics/chart/PieChart';
import {DashView} from '../../components/basics/DashView';
import {useNativeDriver} from '../../platform/animation';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';

/** It pulses as long as it is there. */
const usePulse = () => {
  // Created once and kept between drawings; a new value each time would restart the pulse.
  const [skeletonOpacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(skeletonOpacity, {toValue, duration: 500, useNativeDriver});
    // One round takes 1.2 seconds: 500 ms up, 500 ms down and a pause of 200 ms. It ends at 0,
    // where the next begins, so there is no jump.
    const pulse = Animated.loop(Animated.sequence([to(1), to(0), Animated.delay(200)]));
    pulse.start();
    // A loop has no end of its own, so it must be stopped on unmounting.
    return () => pulse.stop();
  }, [skeletonOpacity]);
  // Maps the pulse to a faint range: 0 gives 0.2, 0.5 gives 0.35 and 1 gives 0.5, so the outline
  // never vanishes.
  return skeletonOpacity.interpolate({inputRange: [0, 1], outputRange: [0.2, 0.5]});
};

const Bar = ({width}: {width: number}) => <View style={[styles.bar, {width}]} />;

/**
 * A function, so the label is looked up at drawing time rather than once on import.
 */
const waits = () =>
  ({accessible: true, role: 'progressbar', accessibilityLabel: i18n('general.pleaseWait')}) as const;

/** The outline of a month's incomes or expenses. */
export const GroupSkeleton = () => (
  <Animated.View {...waits()} style={[styles.groups, {opacity: usePulse()}]}>
    <Bar width={140} />
    <Bar width={90} />
    <PieChart
      doughnut
      radius={90}
      coverRadius={0.65}
      series={[100]}
      sliceColor={[Colors.dashboard.skeleton]}
    />
    {[0, 1].map(row => (
      <View key={row} style={styles.row}>
        <Bar width={60} />
        <DashView borderStyle="solid" />
        <Bar width={90} />
      </View>
    ))}
  </Animated.View>
);

/** The outline of a transaction. */
export const TransactionSkeleton = () => (
  <Animated.View {...waits()} style={[styles.transaction, {opacity: usePulse()}]}>
    <View style={styles.circle} />
    <View style={styles.bars}>
      <Bar width={180} />
      <Bar width={120} />
      <Bar width={150} />
    </View>
  </Animated.View>
);

const styles = StyleSheet.create({
  bar: {height: 10, borderRadius: Constants.roundRadius, backgroundColor: Colors.dashboard.skeleton},
  groups: {alignItems: 'center', gap: Spacing.edge, padding: Spacing.edge},
  row: {flexDirection: 'row', alignItems: 'center', width: '100%'},
  transaction: {flexDirection: 'row', gap: Spacing.cards, padding: Spacing.edge},
  circle: {width: 30, height: 30, borderRadius: 15, backgroundColor: Colors.dashboard.skeleton},
  bars: {gap: Spacing.cards},
});
