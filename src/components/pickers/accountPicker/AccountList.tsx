/*
 * Shows the accounts of a Loadable as a loader, a message or a list of rows, depending on its
 * state. It observes the Loadable, so the outcome of a retry appears without help from the parent.
 * The search text and the chosen number come from outside, and a pressed account goes back through
 * onChoose.
 */
import {FlatList, StyleSheet, View} from 'react-native';
import type {Loadable} from '../../../core/Loadable';
import {i18n} from '../../../i18n/i18n';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {rowKeys} from '../../../util/rowKeys';
import {numberOf} from '../../accounts/describeAccount';
import type {Account} from '../../accounts/SearchUtils';
import {ErrorMessage} from '../../basics/ErrorMessage';
import {Loader} from '../../basics/Loader';
import {findRows} from '../findRows';
import {AccountChoice, type AccountLook} from './AccountChoice';

interface AccountListProps<Item extends Account> {
  accounts: Loadable<Item[]>;
  look: AccountLook<Item>;
  searchText: string;
  /** The number in the field. */
  chosen: string;
  onChoose: (item: Item) => void;
  /**
   * Whether an empty result without an error offers another try as well; DepositPicker turns this
   * off.
   */
  retriesEmpty: boolean;
  onRetry: () => unknown;
}

/** The accounts to choose from, and what there is to say in their place. */
export const AccountList = <Item extends Account>({
  accounts,
  look,
  searchText,
  chosen,
  onChoose,
  retriesEmpty,
  onRetry,
}: AccountListProps<Item>) => {
  // Until something has been loaded, data is undefined and counts as an empty list.
  const {data = [], loading, error} = useObservable(accounts);
  // After a failed load, the accounts loaded before are shown only for a search.
  const items =
    error && searchText === '' ? [] : findRows(data, searchText, item => [numberOf(item), item.nickname]);
  // Has to come before the check for an empty list: during a first load there are no items yet,
  // and the message would show too early.
  if (loading)
    return (
      <View style={[styles.panel, styles.middle]}>
        <Loader loading />
      </View>
    );
  // Reached after a failed load, with no accounts and with a search that finds nothing. An error
  // can be retried in each case, the other two only with retriesEmpty.
  if (items.length === 0)
    return (
      <View style={[styles.panel, styles.middle]}>
        <ErrorMessage
          {...(error ? {title: i18n('general.error'), error} : {message: i18n('messages.noItemToShow')})}
          onTrayAgainPress={error || retriesEmpty ? onRetry : undefined}
          isEmpty={!error}
        />
      </View>
    );
  // Taps persist so that, with the keyboard still open from a search, the first press already
  // chooses a row instead of only closing the keyboard.
  return (
    <View style={styles.panel}>
      <FlatList
        data={items}
        windowSize={5}
        keyExtractor={rowKeys(items, numberOf)}
        renderItem={({item}) => (
          <AccountChoice
            account={item}
            look={look}
            isChosen={numberOf(item) === chosen}
            onPress={() => onChoose(item)}
          />
        )}
        keyboardShouldPersistTaps="always"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {flexShrink: 1, height: (Constants.screenHeight * 2) / 3, backgroundColor: Colors.white},
  middle: {alignItems: 'center', justifyContent: 'center'},
});
