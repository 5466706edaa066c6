/*
 * Draws two independently loaded lists as sections of one, both narrowed by the same search. Each
 * `Loadable` is observed, so a change in either redraws the list. A section carries its own
 * waiting state, error and retry, which its footer shows, so one part can fail while the other
 * stays usable.
 */
import {SectionList, StyleSheet, View} from 'react-native';
import type {Loadable, LoadableState} from '../../../core/Loadable';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {listRow} from '../../../theme/listRow';
import {Spacing} from '../../../theme/Spacing';
import {ErrorMessage} from '../../basics/ErrorMessage';
import {Loader} from '../../basics/Loader';
import {SectionTitle} from '../../basics/SectionTitle';
import {Touchable} from '../../basics/Touchable';
import {findRows} from '../findRows';
import type {ObjectKind} from './ObjectKind';

interface ObjectListProps<Row> {
  kind: ObjectKind<Row>;
  own: Loadable<Row[]>;
  contacts: Loadable<Row[]>;
  searchText: string;
  onChoose: (row: Row) => void;
  onRetryOwn: () => unknown;
  onRetryContacts: () => unknown;
}

/** The customer's own rows, then those of the contact book; each part says for itself what is missing. */
export const ObjectList = <Row,>({
  kind,
  own,
  contacts,
  searchText,
  onChoose,
  onRetryOwn,
  onRetryContacts,
}: ObjectListProps<Row>) => {
  // The loader shows only while there is nothing to display yet; when rows are loaded again, the
  // old ones stay. The search narrows `data` alone, so a part that is waiting or has failed stays
  // visible even if none of its rows match.
  const toSection = (rows: LoadableState<Row[]>, title: TextKey, onRetry: () => unknown) => ({
    title: i18n(title),
    data: findRows(rows.data ?? [], searchText, kind.searched),
    isWaiting: rows.loading && !rows.data,
    error: rows.error,
    onRetry,
  });
  const fromMe = toSection(useObservable(own), 'bpms.fromMe', onRetryOwn);
  const fromContacts = toSection(useObservable(contacts), 'bpms.fromContacts', onRetryContacts);
  // A section without rows, loader or error is dropped. Only when both are dropped does the list
  // count as empty and show its message, which also covers a search that finds nothing.
  const sections = [fromMe, fromContacts].filter(
    ({data, isWaiting, error}) => data.length > 0 || isWaiting || error,
  );
  // Titles appear only when contacts are listed, since the customer's own rows alone need no
  // telling apart. The index in the key keeps it unique when the same number occurs twice.
  return (
    <SectionList
      style={styles.list}
      sections={sections}
      windowSize={5}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="always"
      keyExtractor={(row, index) => `${kind.numberOf(row)} ${index}`}
      renderSectionHeader={({section}) =>
        fromContacts.data.length > 0 ? <SectionTitle title={section.title} style={styles.title} /> : null
      }
      renderItem={({item}) => (
        <Touchable style={styles.row} onPress={() => onChoose(item)}>
          {kind.renderRow(item)}
        </Touchable>
      )}
      renderSectionFooter={({section: {isWaiting, error, onRetry}}) => (
        <View style={styles.foot}>
          <Loader loading={isWaiting} />
          {Boolean(error) && <ErrorMessage error={error} onTrayAgainPress={onRetry} style={styles.message} />}
        </View>
      )}
      ListEmptyComponent={<ErrorMessage message={i18n('messages.noItemToShow')} style={styles.message} />}
    />
  );
};

const styles = StyleSheet.create({
  list: {flexShrink: 1, height: Constants.screenHeight / 2, backgroundColor: Colors.white},
  title: {marginHorizontal: Spacing.edge},
  row: {
    ...listRow,
    paddingHorizontal: 0,
    marginHorizontal: Spacing.edge,
  },
  foot: {alignItems: 'center'},
  message: {marginVertical: Spacing.groups},
});
