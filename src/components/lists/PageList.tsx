import {useCallback, useEffect, type ReactElement} from 'react';
import {StyleSheet, View, type FlatListProps, type ImageSourcePropType} from 'react-native';
import type {Pages} from '../../core/Pages';
import {onOutdated} from '../../domain/outdated';
import type {SectionKey} from '../../i18n/keys';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {ServiceError} from '../../server/ServiceError';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Images} from '../../theme/Images';
import {rowKeys} from '../../util/rowKeys';
import {ErrorMessage} from '../basics/ErrorMessage';
import {Loader} from '../basics/Loader';
import {CustomList} from './CustomList';
import {emptyTextUnder} from './listFilter';

export interface PageListProps<Row, Query extends object> extends Pick<
  FlatListProps<Row>,
  'contentContainerStyle' | 'extraData'
> {
  /** Stands above the rows from the first moment, also when there are none. */
  ListHeaderComponent?: ReactElement;
  pages: Pages<Row, Query>;
  /** Pass the same function in each render, or every row is drawn again. */
  renderRow: (row: Row) => ReactElement;
  /** As in `CustomList`. */
  onlyShows?: boolean;
  /** The text of an empty list; empty if no text is needed. */
  emptyText: string;
  /** What the customer has narrowed the list down by: an empty list says that a filter is in use. */
  filter?: object;
  /** The list's own words for that. */
  filteredText?: string;
  emptyImage?: ImageSourcePropType;
  /** The section of the texts to look in first for the reason of a failure. */
  texts?: SectionKey;
  /**
   * The request can't be repeated, because its password or code has been used. Offers to try again only if the bank
   * didn't answer.
   */
  isAskedOnce?: boolean;
  /** Filters the loaded rows. Pass the same function until the filter changes. */
  isFound?: (row: Row) => boolean;
}

/**
 * A list that comes page by page: it loads itself, says when there is nothing and why something is missing, and goes on
 * when the customer reaches its end. Filters and searches go to `pages.ask`.
 */
export const PageList = <Row, Query extends object>({
  pages,
  renderRow,
  emptyText,
  filter = {},
  filteredText,
  emptyImage = Images.emptyLists.transactionListEmpty,
  texts,
  isAskedOnce = false,
  isFound,
  ListHeaderComponent,
  ...list
}: PageListProps<Row, Query>) => {
  const {rows, loading, failed} = useObservable(pages);
  useEffect(() => {
    void pages.show();
    return pages.forget;
  }, [pages]);
  useEffect(() => (isAskedOnce ? undefined : onOutdated(pages.refresh)), [isAskedOnce, pages]);
  const renderItem = useCallback(({item}: {item: Row}) => renderRow(item), [renderRow]);

  const mayRetry = !isAskedOnce || (failed?.error instanceof ServiceError && failed.error.isUnanswered);
  const retry = failed && mayRetry ? pages.retry : undefined;
  const askAgain = emptyText === '' || isAskedOnce || rows.length > 0 ? undefined : () => pages.search();
  const reason = failed && ExceptionMessageResolver.getMessage(failed.error, texts);
  const failure = failed && (
    <ErrorMessage
      message={reason}
      textColor={Colors.failedTextColor}
      onTrayAgainPress={retry}
      style={styles.strip}
    />
  );
  const data = isFound ? rows.filter(isFound) : rows;
  return (
    <CustomList<Row>
      {...list}
      data={data}
      loading={loading === 'first'}
      hasError={failed !== undefined}
      emptyMessage={reason ?? emptyTextUnder(filter, emptyText, filteredText)}
      emptyMessageImage={emptyImage}
      onTrayAgainPress={failed ? retry : askAgain}
      keyExtractor={rowKeys(data, pages.idOf)}
      renderItem={renderItem}
      // Rows are as high as their content.
      getItemLayout={undefined}
      onEndReached={pages.more}
      onEndReachedThreshold={0.5}
      refreshing={loading === 'again'}
      onRefresh={isAskedOnce ? undefined : pages.show}
      ListHeaderComponent={ListHeaderComponent}
      warning={failed?.load === 'again' && failure}
      ListFooterComponent={
        loading === 'more' ? (
          <View style={styles.strip}>
            <Loader loading height={40} />
          </View>
        ) : (
          <>{failed?.load === 'more' && failure}</>
        )
      }
    />
  );
};

const styles = StyleSheet.create({strip: {alignItems: 'center', paddingVertical: 15}});
