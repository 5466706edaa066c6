/*
 * Lists an operator's charges as cards that slide in one after another, and lets the customer buy
 * one in two steps. Pressing a card only records its index in the list's state; that card alone
 * then gets the purchase action, and pressing the action hands its charge to the caller. So at
 * most one card offers the purchase at a time, and none does before the first press.
 */
import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Image, ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {glide} from '../../../components/basics/motion';
import {ListCard} from '../../../components/lists/ListCard';
import {i18n} from '../../../i18n/i18n';
import type {TopUpOperator} from '../../../server/services/topUp';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {lookOf} from './operatorLook';

/** Comes up from below the screen, the later the lower it stands. */
const Rising = ({place, children}: {place: number; children: ReactNode}) => {
  // The initialiser function runs on the first render only, so the card keeps one animated value
  // and later renders don't send it back to the start.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The first card gets 500, the second 800, the third 1100.
    const rise = glide(progress, 1, 500 + 300 * place);
    rise.start();
    // Stops the movement when the card is unmounted, or before a changed place starts another.
    return () => rise.stop();
  }, [progress, place]);
  // Position and opacity share one value: at 0.5 the card is half a screen below its place and
  // half transparent.
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [Constants.screenHeight, 0]});
  return <Animated.View style={{opacity: progress, transform: [{translateY}]}}>{children}</Animated.View>;
};

interface TopUpCustomListProps {
  /**
   * Its charges are drawn in the order given. The index is both key and mark of the opened card,
   * so two equal charges stay separate cards.
   */
  operator: TopUpOperator;
  currency: string;
  purchaseClick: (charge: number) => unknown;
}

/** The charges that the operator offers. */
export const TopUpCustomList = ({operator, currency, purchaseClick}: TopUpCustomListProps) => {
  /** Its place in the list. */
  const [opened, setOpened] = useState<number>();
  // Both are undefined for an operator that the look tables don't hold; its cards are still
  // listed.
  const {color, logo} = lookOf(operator.operator);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
      {operator.charges.map((charge, index) => (
        <Rising key={index} place={index}>
          <ListCard
            color={color}
            onPress={() => setOpened(index)}
            actions={[
              index === opened && {
                icon: Icons.wallet,
                title: i18n('topUp.purchase'),
                onPress: () => purchaseClick(charge),
              },
            ]}
          >
            <View style={styles.charge}>
              <Image source={logo} style={styles.logo} />
              <View style={styles.texts}>
                <CustomText number fontWeight="bold" style={styles.amount}>
                  {formatAmountWithCurrency(charge, currency)}
                </CustomText>
                <CustomText
                  style={styles.title}
                >{`${i18n('topUp.chargeTitle')} ${operator.title}`}</CustomText>
              </View>
            </View>
          </ListCard>
        </Rising>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: {paddingBottom: Spacing.edge},
  charge: {flexDirection: 'row', alignItems: 'center', gap: Spacing.edge},
  logo: {width: 40, height: 40, resizeMode: 'contain'},
  texts: {flex: 1},
  amount: {...Typography.choice, color: Colors.textDark},
  title: {...Typography.row, color: Colors.textDark2},
});
