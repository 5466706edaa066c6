/*
 * Draws the rows held by a Pages object and redraws whenever that object changes. Presses go to
 * the caller, while reaching the end of the list and retrying after a failure go straight back to
 * pages, so the list keeps no state of its own.
 */
import type {ReactElement} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import type {Pages} from '../../../core/Pages';
import {i18n} from '../../../i18n/i18n';
import {useObservable} from '../../../store/Observable';
import {Coverable} from '../../../platform/reach';
import {Colors} from '../../../theme/Colors';
import {rowKeys} from '../../../util/rowKeys';
import {ErrorMessage} from '../../basics/ErrorMessage';
import {Loader} from '../../basics/Loader';
import {Touchable} from '../../basics/Touchable';

interface PagedListProps<Row, Query extends object> {
  /**
   * Both the source of what is drawn and the receiver of more and retry.
   */
  pages: Pages<Row, Query>;
  renderRow: (row: Row) => ReactElement;
  onRowPress: (row: Row) => void;
  /** Rows are cards of their own; otherwise a thin line parts them. */
  asCards?: boolean;
}

/** The rows that are there so far, and what there is to say in their place. */
export const PagedList = <Row, Query extends object>({
  pages,
  renderRow,
  onRowPress,
  asCards,
}: PagedListProps<Row, Query>) => {
  const {rows, loading, failed} = useObservable(pages);
  // Shown in one of two places: below the rows if there are some, otherwise in the middle of the
  // area. Without a failure this is falsy, which lets the text for an empty list take its place
  // there.
  const failure = failed && <ErrorMessage error={failed.error} onTrayAgainPress={pages.retry} />;
  // The loader for a further page doesn't cover the rows that are there.
  const isCovered = loading !== undefined && loading !== 'more';
  // Ten rows with loading 'more' get a small loader in the footer and stay usable. Any other
  // loading covers the list, with or without rows. No rows and no loading leaves the failure or
  // the text that there is nothing to show.
  return (
    <View style={[styles.area, asCards && styles.behindCards]}>
      <Coverable covered={isCovered} style={styles.list}>
        <FlatList
          data={rows}
          keyExtractor={rowKeys(rows, pages.idOf)}
          renderItem={({item}) => (
            <Touchable
              style={[styles.row, asCards ? styles.card : styles.line]}
              onPress={() => onRowPress(item)}
            >
              {renderRow(item)}
            </Touchable>
          )}
          keyboardShouldPersistTaps="always"
          onEndReached={pages.more}
          onEndReachedThreshold={0.5}
          ListFooterComponent={
            <>
              {rows.length > 0 && failure}
              {loading === 'more' && (
                <View style={styles.more}>
                  <Loader loading height={40} />
                </View>
              )}
            </>
          }
          contentContainerStyle={styles.content}
        />
      </Coverable>
      {rows.length === 0 && !loading && (
        <View style={styles.message}>
          {failure || <ErrorMessage message={i18n('messages.noItemToShow')} />}
        </View>
      )}
      {isCovered && (
        <View style={[styles.message, styles.cover]}>
          <Loader loading />
        </View>
      )}
    </View>
  );
};

/**
 * The area is 300 high but shrinks where there is less room. The message fills it on top of the
 * list, and the cover adds a translucent white through which the old rows still show.
 */
const styles = StyleSheet.create({
  area: {flexShrink: 1, height: 300, backgroundColor: Colors.white},
  behindCards: {backgroundColor: Colors.grayBackGround},
  list: {flexShrink: 1},
  content: {paddingVertical: 6},
  more: {alignItems: 'center'},
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 12, paddingVertical: 8},
  card: {
    marginVertical: 4,
    marginHorizontal: 12,
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  line: {marginHorizontal: 16, borderBottomWidth: 1, borderBottomColor: Colors.lightDivider},
  message: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  cover: {backgroundColor: 'rgba(255, 255, 255, 0.8)'},
});
