/*
 * Draws one bill as a card: a picture, its two numbers, and either the amount or the error with a
 * button to try again. The helpers isBusy and hasFailed reduce the entry to busy, failed or
 * neither, and the picture, the lines and the badge follow from that. The card keeps nothing of
 * the bill itself; its one piece of state is the progress of the shake, which bill.repeats sets
 * off.
 */
import {useEffect, useState} from 'react';
import {Animated, Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {LabelledLine} from '../../../components/basics/LabelledLine';
import {Loader} from '../../../components/basics/Loader';
import {TryAgainButton} from '../../../components/basics/TryAgainButton';
import {useNativeDriver} from '../../../platform/animation';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Images} from '../../../theme/Images';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {localizeNumbers} from '../../../util/digits';
import {hasFailed, isBusy, type BillEntry} from './BillList';
import {lookOfBill} from './billTypes';

/**
 * Maps the progress from 0 to 1 to a sideways shift: at 0.2 the card is 10 to the right, at 0.25
 * halfway to -7, so at 1.5. Both lists must be equally long and the inputs must ascend. The shift
 * ends at 0, so the card comes to rest in its place.
 */
const SHAKE = {
  inputRange: [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 1],
  outputRange: [0, -10, 10, -7, 7, -4, 4, -1, 1, 0],
};

/** Shakes sideways each time the number grows. */
const useShaking = (repeats: number) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // A bill that was entered once stays still when its card appears. A card that is mounted with
    // a count above 0 shakes at once.
    if (repeats === 0) return;
    // The last run has left the value at 1, or in between if it was stopped; from 1 there would be
    // no way left to go.
    progress.setValue(0);
    const shake = Animated.timing(progress, {toValue: 1, duration: 700, easing: x => x, useNativeDriver});
    shake.start();
    // Runs before the next shake as well as on unmounting, so two shakes never drive the same
    // value.
    return () => shake.stop();
  }, [repeats, progress]);
  return {transform: [{translateX: progress.interpolate(SHAKE)}]};
};

/**
 * The badge is 74 wide and turned by 270 degrees, so its text runs upwards. Turning doesn't change
 * the layout, which is why the place around it sets the narrow width of 24 itself.
 */
const PaidBadge = () => (
  <View style={styles.badgePlace}>
    <View style={styles.badge}>
      <CustomText resizable={false} style={styles.badgeText}>
        {i18n('exceptions.isPaidBill').trim()}
      </CustomText>
    </View>
  </View>
);

interface BillItemProps {
  bill: BillEntry;
  /** Asks the bank again about one that it hasn't told anything of. */
  onTryAgain: () => unknown;
}

/** One bill of the list: what the bank says of it, or why it says nothing. */
export const BillItem = ({bill, onTryAgain}: BillItemProps) => {
  const {billId, payId, amount, currency, type, errorMessage, repeats = 0} = bill;
  const shaking = useShaking(repeats);
  const busy = isBusy(bill);
  // Never true together with busy: a failed bill that is asked for again still has its old
  // errorMessage, but counts as busy until the answer is there.
  const failed = hasFailed(bill);
  const {color, picture} = lookOfBill(busy || failed ? 'UNKNOWN' : type);
  const shown = failed ? Images.thirdParty.errorBillItem : picture;
  return (
    // What is heard as one has no button that could be reached.
    <Animated.View accessible={!failed} style={[styles.card, {borderStartColor: color}, shaking]}>
      <View style={styles.picturePlace}>
        {busy ? (
          <Loader loading width={40} height={40} />
        ) : (
          shown !== undefined && <Image source={shown} style={styles.picture} />
        )}
      </View>
      <View style={styles.lines}>
        <LabelledLine label={i18n('billPaymentScreen.billId')}>
          {busy ? '---' : localizeNumbers(billId)}
        </LabelledLine>
        <LabelledLine label={i18n('billPaymentScreen.payId')}>
          {busy ? '---' : localizeNumbers(payId)}
        </LabelledLine>
        {failed ? (
          <>
            <CustomText style={styles.error}>{errorMessage}</CustomText>
            <View style={styles.retry}>
              <TryAgainButton onPress={onTryAgain} />
            </View>
          </>
        ) : (
          <LabelledLine label={i18n('billPaymentScreen.amount')}>
            {busy ? '---' : formatAmountWithCurrency(amount, currency)}
          </LabelledLine>
        )}
      </View>
      {bill.isPaid && !busy && !failed && <PaidBadge />}
    </Animated.View>
  );
};

/**
 * The place of the picture measures 40 by 40 whether it holds the loader, a picture or nothing, so
 * the lines beside it don't move when the answer arrives.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.cards,
    paddingVertical: Spacing.cards,
    paddingEnd: Spacing.edge,
    borderColor: Colors.lightDivider,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderStartWidth: Constants.billBorderStartWidth,
    backgroundColor: Colors.white,
  },
  picturePlace: {width: 40, height: 40, marginStart: Spacing.cards, justifyContent: 'center'},
  picture: {width: 40, height: 40, resizeMode: 'contain'},
  lines: {flex: 1},
  retry: {marginTop: Spacing.tight},
  error: {...Typography.text, color: Colors.failedTextColor},
  badgePlace: {width: 24, alignItems: 'center'},
  badge: {
    width: 74,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.succeedTextColor,
    transform: [{rotate: '270deg'}],
  },
  badgeText: {...Typography.caption, color: Colors.succeedTextColor},
});
