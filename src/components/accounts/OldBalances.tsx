import type {StyleProp, ViewStyle} from 'react-native';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {deposits} from '../../domain/accounts/CachedList';
import {i18n} from '../../i18n/i18n';
import {useObservable} from '../../store/Observable';
import {Formats, toLocaleDate} from '../../util/dateFormats';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {LoadFailure} from './LoadFailure';

const describeAge = (time: Date): string => {
  const isToday = time.toDateString() === new Date().toDateString();
  const TIME = toLocaleDate(time, isToday ? Formats.simpleTime : Formats.fullDate2);
  return replaceNamedPlaceholders(i18n('accountInfoScreen.oldBalances'), {TIME});
};

/** Shown next to outdated balances: how old they are, why, and a button to refresh them. */
export const OldBalances = ({style}: {style?: StyleProp<ViewStyle>}) => {
  const {balancesOf, oldBalances} = useObservable(deposits);
  if (!balancesOf || !oldBalances) return null;
  return (
    <LoadFailure
      isPartial
      style={style}
      title={describeAge(balancesOf)}
      error={oldBalances.error}
      onRetry={() => BalanceUtils.getDepositListLite()}
    />
  );
};
