/*
 * Draws one cash order as a card in the list, with its amounts, its dates and, while it can still
 * be used, its actions. The remaining time drives the card: useTimeLeft asks timeLeft for a
 * percentage at each render, and renders again every five seconds as long as that is above zero.
 * The percentage sets the bar and decides whether the buttons appear, so both change in the same
 * render. The actions themselves are left to the caller, which gets the order back through
 * onCancel or onSendAgain.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {LabelledLine} from '../../components/basics/LabelledLine';
import {ListCard} from '../../components/lists/ListCard';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {CardlessCashReportItem} from '../../server/services/cardlessCash';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import {Formats, toLocaleDate} from '../../util/dateFormats';
import {isForOther} from './receiver';
import {timeLeft} from './timeLeft';
import {TimeLeftAnimationBar} from './TimeLeftAnimationBar';

/**
 * In milliseconds: twelve renders a minute for each card whose order is still running.
 */
const TICK = 5000;

/** Follows the clock while the order can be used. */
const useTimeLeft = (order: CardlessCashReportItem): number => {
  // The count isn't read: changing it makes React render again, and timeLeft is then worked out
  // afresh.
  const [, tick] = useState(0);
  const share = timeLeft(order);
  const isRunning = share > 0;
  // Depends on isRunning and not on share, which falls with time and would start a new timer at
  // each change. When share reaches 0, isRunning turns false, and React clears the old timer
  // before the effect runs again and sets none.
  useEffect(() => {
    if (!isRunning) return undefined;
    // The function form takes the latest count. The effect doesn't run again between ticks, so a
    // count taken from its closure would stay the same, and the renders would stop.
    const timer = setInterval(() => tick(count => count + 1), TICK);
    return () => clearInterval(timer);
  }, [isRunning]);
  return share;
};

/**
 * With || an empty text becomes a dash too, which ?? would let through.
 */
const moment = (time: number): string => toLocaleDate(new Date(time), Formats.simpleDateAndTime2) || '-';

interface CashOrderActions {
  onCancel: (order: CardlessCashReportItem) => unknown;
  /** Sends the code once more to whoever takes the cash. */
  onSendAgain: (order: CardlessCashReportItem) => unknown;
}

export const CashOrderCard = ({
  order,
  onCancel,
  onSendAgain,
}: CashOrderActions & {order: CardlessCashReportItem}) => {
  // A percentage: at 40, the bar with its height of 45 is filled up to 18; at 0 it is empty and
  // the actions are gone.
  const share = useTimeLeft(order);
  // The bank needs the reference number for both actions.
  const mayAct = share > 0 && order.referenceId !== '';
  const {status, currency} = order;
  // Without a status, or with one that has no colour in the table, the card is light gray.
  const color = (status && Colors.cardlessCash[status]) ?? Colors.lightGray;
  return (
    <ListCard
      color={color}
      actions={[
        mayAct && {
          icon: Icons.close,
          color: Colors.failedTextColor,
          title: i18n('cardlessCash.cancelRequest'),
          isFinal: true,
          // The list gives the same function to all its cards, so the order has to go along.
          onPress: () => onCancel(order),
        },
        mayAct &&
          isForOther(order) && {
            icon: Icons.envelope,
            color: Colors.shareButton,
            title: i18n('cardlessCash.sendAgain'),
            isFinal: true,
            onPress: () => onSendAgain(order),
          },
      ]}
    >
      <View style={styles.head}>
        <CustomText number fontWeight="bold" style={styles.title}>
          {order.title}
        </CustomText>
        <View style={styles.status}>
          <Icon icon={Icons.userCircle} size={16} color={color} />
          <CustomText style={styles.statusText}>{textOfCode('cardlessCash.statusList', status)}</CustomText>
        </View>
      </View>
      <LabelledLine label={i18n('cardlessCash.registeredAmount')}>
        {formatAmountWithCurrency(order.amount, currency)}
      </LabelledLine>
      <LabelledLine label={i18n('cardlessCash.referenceId')}>{order.referenceId}</LabelledLine>
      {isForOther(order) && (
        <LabelledLine label={i18n('cardlessCash.receiverMobileNumber')}>
          {order.receiverMobileNumber}
        </LabelledLine>
      )}
      <View style={styles.times}>
        <TimeLeftAnimationBar share={share} maxHeight={45} />
        <View style={styles.timeLines}>
          <LabelledLine label={i18n('cardlessCash.registerDate')}>
            {moment(order.registrationDate)}
          </LabelledLine>
          <LabelledLine label={i18n('cardlessCash.expireDate')}>{moment(order.expirationDate)}</LabelledLine>
        </View>
      </View>
      <LabelledLine label={i18n('accountInfoScreen.depositNumber')}>{order.depositNumber}</LabelledLine>
      <LabelledLine label={i18n('cardlessCash.withdrawalAmount')}>
        {formatAmountWithCurrency(order.withdrawalAmount ?? 0, currency)}
      </LabelledLine>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.tight,
    marginBottom: Spacing.tight,
  },
  /** A long one has the line to itself. */
  title: {...Typography.text, flexGrow: 1, maxWidth: '100%', color: Colors.textDark},
  status: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  statusText: {...Typography.row, flexShrink: 1, color: Colors.textDark},
  times: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards},
  timeLines: {flex: 1},
});
