/*
 * Warns that the balances of some accounts are outdated. The component follows `deposits`, so it
 * renders again when that state changes; `ageOfOld` gives the time to show or nothing, and
 * `describeAge` turns that time into the title. A retry asks `BalanceUtils` for the deposit list
 * again.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {ageOfOld} from '../../domain/accounts/balances';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {deposits} from '../../domain/accounts/CachedList';
import {i18n} from '../../i18n/i18n';
import {unknownError} from '../../server/errors';
import {useObservable} from '../../store/Observable';
import {Formats, toLocaleDate} from '../../util/dateFormats';
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {LoadFailure} from './LoadFailure';

const describeAge = (time: Date): string => {
  // Compares calendar days, not hours: at 00:05, a balance from 23:55 gets the date format
  // although it is ten minutes old.
  const isToday = time.toDateString() === new Date().toDateString();
  const TIME = toLocaleDate(time, isToday ? Formats.simpleTime : Formats.fullDate2);
  return replaceNamedPlaceholders(i18n('accountInfoScreen.oldBalances'), {TIME});
};

interface OldBalancesProps {
  /** The cards or deposits whose balances are shown. */
  of: readonly ({depositNumber?: string} | undefined)[];
  style?: StyleProp<ViewStyle>;
}

/** Shown next to outdated balances: how old they are, why, and a button to refresh them. */
export const OldBalances = ({of, style}: OldBalancesProps) => {
  const state = useObservable(deposits);
  const age = ageOfOld(
    state,
    of.map(account => account?.depositNumber),
  );
  // Without an age there is nothing to warn about.
  if (!age) return null;
  return (
    <LoadFailure
      isPartial
      style={style}
      title={describeAge(age)}
      error={state.oldBalances ? state.oldBalances.error : unknownError()}
      onRetry={() => BalanceUtils.getDepositListLite()}
    />
  );
};
