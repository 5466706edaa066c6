import {useEffect} from 'react';
import {SectionList, StyleSheet, View} from 'react-native';
import {useOwner} from '../../../components/accounts/useOwner';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Loader} from '../../../components/basics/Loader';
import {TryAgainButton} from '../../../components/basics/TryAgainButton';
import {useForm} from '../../../core/Form';
import type {TransferDestinationItem} from '../../../domain/contacts/sortedDestinations';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {SessionManager} from '../../../server/SessionManager';
import {Spacing} from '../../../theme/Spacing';
import {DestinationRow} from './DestinationRow';
import {ListTitle} from './ListTitle';
import {NumberField} from './NumberField';
import {OwnerLine} from './OwnerLine';
import {searchDestinations} from './searchDestinations';
import {toDestination, TYPED} from './typedNumber';
import type {ChosenDestination} from './useChoice';

interface DestinationTabProps {
  /** What the switch calls it. */
  title: string;
  kind: DestinationKind;
  isInView: boolean;
  /** Absent until it is loaded. */
  list?: readonly TransferDestinationItem[];
  /** Only where something is missing from it. */
  onRetry?: () => unknown;
  /** While the customer searches, only the list shows. */
  search?: string;
  onSearchPress: () => unknown;
  onSortPress: () => unknown;
  onChoose: (destination: ChosenDestination) => unknown;
}

/** A number is typed, or one of the customer's own and their contacts' is chosen. */
export const DestinationTab = ({
  kind,
  isInView,
  list,
  onRetry,
  search,
  onSearchPress,
  onSortPress,
  onChoose,
}: DestinationTabProps) => {
  const {isReady, getFault, getCopied} = TYPED[kind];
  const form = useForm({
    first: {number: ''},
    check: ({number}) => {
      const fault = getFault(number);
      return {number: fault && i18n(fault)};
    },
    done: ({number}) => onChoose({kind, number: toDestination(kind, number), owner: owner.data}),
  });
  const {number} = form.state.values;
  const owner = useOwner(kind, isReady(number) ? toDestination(kind, number) : undefined);

  useEffect(() => {
    if (!isInView) return;
    void getCopied?.().then(copied => {
      if (copied && form.state.values.number === '') form.set('number', copied);
    });
  }, [isInView, getCopied, form]);

  const isSearching = search !== undefined;
  const entry = (
    <View style={styles.entry}>
      <NumberField {...form.field('number')} kind={kind} />
      <OwnerLine kind={kind} number={toDestination(kind, number)} owner={owner} />
      <ActionButtons title={i18n('general.continue')} onPress={form.send} />
    </View>
  );
  const found = searchDestinations(list ?? [], search ?? '');
  return (
    <SectionList
      sections={SessionManager.isLogin() ? [{data: found}] : []}
      keyExtractor={({id, value}) => `${id ?? ''} ${value}`}
      renderItem={({item}) => (
        <DestinationRow item={item} onPress={({value, isOwn}) => onChoose({kind, number: value, isOwn})} />
      )}
      ListHeaderComponent={isSearching ? null : entry}
      renderSectionHeader={() =>
        list && list.length > 1 ? (
          <ListTitle {...{kind, onSearchPress}} onSortPress={onRetry ? undefined : onSortPress} />
        ) : null
      }
      renderSectionFooter={() => {
        if (!list) return <Loader loading />;
        if (onRetry) return <TryAgainButton onPress={onRetry} />;
        return isSearching && found.length === 0 ? (
          <ErrorMessage message={i18n('messages.noItemToShow')} style={styles.nothing} />
        ) : null;
      }}
      stickySectionHeadersEnabled
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  content: {paddingBottom: Spacing.groups},
  entry: {padding: Spacing.edge},
  nothing: {marginTop: Spacing.wide},
});
