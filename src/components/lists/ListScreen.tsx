/*
 * Frames a paged list as a whole screen: the props for the list go to `PageList`, which does the
 * loading, and the remaining ones to `ScreenView`. The screen watches `pages` itself as well, so
 * that the filter button in the top bar follows the current query.
 */
import {StyleSheet} from 'react-native';
import type {Pages} from '../../core/Pages';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import type {ScreenViewProps} from '../frame/screenView/props';
import {ScreenView} from '../frame/screenView/ScreenView';
import {filterAction} from './listFilter';
import {PageList, type PageListProps} from './PageList';

interface ListScreenProps<Row, Query extends object>
  extends
    Pick<
      ScreenViewProps,
      'accessibilityLabel' | 'subTitle' | 'subTitleIcon' | 'topBarActionButtons' | 'footerButtons'
    >,
    Pick<
      PageListProps<Row, Query>,
      'renderRow' | 'emptyText' | 'filteredText' | 'emptyImage' | 'texts' | 'ListHeaderComponent'
    > {
  /**
   * Keep the same object between renders: `PageList` forgets the old one and loads again when it
   * changes.
   */
  pages: Pages<Row, Query>;
  /** Opens the filter. A list that has none is always whole. */
  onFilter?: () => unknown;
  /** What that filter has set, if the query holds more. */
  filter?: object;
}

/** A screen that is one list of cards. */
export const ListScreen = <Row, Query extends object>({
  pages,
  renderRow,
  emptyText,
  filteredText,
  emptyImage,
  texts,
  ListHeaderComponent,
  onFilter,
  filter,
  topBarActionButtons = [],
  ...frame
}: ListScreenProps<Row, Query>) => {
  const {query} = useObservable(pages);
  // An empty `filter` still wins over the query: with `{}` and a query of `{account: 7}` the
  // button shows no filter in use. Without `onFilter` the list gets no filter at all, so an empty
  // one shows the plain `emptyText`.
  const inUse = filter ?? query;
  return (
    <ScreenView
      {...frame}
      hasMargin={false}
      paddingHorizontal={0}
      contentBackgroundColor={Colors.grayBackGround}
      footerButtonsStyle="flat"
      topBarActionButtons={
        onFilter ? [...topBarActionButtons, filterAction(inUse, onFilter)] : topBarActionButtons
      }
    >
      <PageList
        {...{pages, renderRow, emptyText, filteredText, emptyImage, texts, ListHeaderComponent}}
        filter={onFilter && inUse}
        contentContainerStyle={styles.list}
      />
    </ScreenView>
  );
};

const styles = StyleSheet.create({list: {paddingBottom: Spacing.cards}});
