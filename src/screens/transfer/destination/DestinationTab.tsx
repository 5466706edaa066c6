import {memo, useCallback, useRef} from 'react';
import {SectionList, StyleSheet} from 'react-native';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Loader} from '../../../components/basics/Loader';
import {TryAgainButton} from '../../../components/basics/TryAgainButton';
import {keyOfDestination, type TransferDestinationItem} from '../../../domain/contacts/sortedDestinations';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {SessionManager} from '../../../server/SessionManager';
import {Spacing} from '../../../theme/Spacing';
import type {DestinationStepInputs} from '../steps';
import {DestinationRow} from './DestinationRow';
import {ListTitle} from './ListTitle';
import {NumberEntry, type TypedEntry} from './NumberEntry';
import {searchDestinations} from './searchDestinations';
import type {ChosenDestination} from './useChoice';

interface DestinationTabProps extends Pick<DestinationStepInputs, 'typed' | 'onTyped'> {
  /** Title of the tab's button. */
  title: string;
  kind: DestinationKind;
  isInView: boolean;
  /** Absent until it is loaded. */
  list?: readonly TransferDestinationItem[];
  /** Set if the list is incomplete. */
  onRetry?: () => unknown;
  /** The search text. During a search only the list is shown. */
  search?: string;
  onSearchPress: () => unknown;
  onSortPress: (kind: DestinationKind) => unknown;
  onChoose: (destination: ChosenDestination) => unknown;
}

/**
 * Takes a typed number, or one chosen from the customer's own accounts and contacts. Pass functions that stay the same:
 * otherwise the whole list is drawn again with every change on the screen.
 */
export const DestinationTab = memo(function DestinationTab({
  kind,
  typed,
  onTyped,
  isInView,
  list,
  onRetry,
  search,
  onSearchPress,
  onSortPress,
  onChoose,
}: DestinationTabProps) {
  const isSearching = search !== undefined;
  const isLoading = !list && SessionManager.isLogin();
  const found = searchDestinations(list ?? [], search ?? '');
  const entry = useRef<TypedEntry>(null);
  const choose = useCallback(
    ({value, isOwn}: TransferDestinationItem) => {
      // Whoever comes back finds no other number above the button.
      entry.current?.reset();
      onTyped({kind, number: ''});
      return onChoose({kind, number: value, isOwn});
    },
    [kind, onTyped, onChoose],
  );
  return (
    <SectionList
      sections={list ? [{data: found}] : []}
      keyExtractor={keyOfDestination}
      renderItem={({item}) => <DestinationRow item={item} onPress={choose} />}
      windowSize={5}
      initialNumToRender={8}
      maxToRenderPerBatch={5}
      // Hidden, not removed, during a search, so that the typed number is kept.
      ListHeaderComponent={
        <NumberEntry ref={entry} {...{kind, typed, onTyped, isInView, onChoose}} isHidden={isSearching} />
      }
      renderSectionHeader={() =>
        list && list.length > 1 ? (
          <ListTitle {...{kind, onSearchPress}} onSortPress={onRetry ? undefined : () => onSortPress(kind)} />
        ) : null
      }
      renderSectionFooter={() => {
        if (onRetry) return <TryAgainButton onPress={onRetry} />;
        return isSearching && found.length === 0 ? (
          <ErrorMessage message={i18n('messages.noItemToShow')} style={styles.nothing} />
        ) : null;
      }}
      ListFooterComponent={isLoading ? <Loader loading /> : null}
      stickySectionHeadersEnabled
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  content: {paddingBottom: Spacing.groups},
  nothing: {marginTop: Spacing.wide},
});
