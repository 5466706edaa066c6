import {createRef, memo, PureComponent, type ReactElement, type ReactNode} from 'react';
import {
  FlatList,
  Image,
  ScrollView,
  StyleSheet,
  View,
  type FlatListProps,
  type ImageSourcePropType,
  type ListRenderItem,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {forText} from '../../theme/forText';
import {Images} from '../../theme/Images';
import {ErrorMessage} from '../basics/ErrorMessage';
import {ListGoToUp} from './ListGoToUp';
import {Loader} from '../basics/Loader';
import {Resizable, Slides, SlidRow} from './SlidRow';

interface CustomListProps<Row> extends Omit<
  FlatListProps<Row>,
  'data' | 'extraData' | 'ListHeaderComponent'
> {
  data?: readonly Row[];
  /** Stands above the rows from the first moment, also when there are none. */
  ListHeaderComponent?: ReactElement;
  /** Stays in view above the rows while they scroll: why they may be out of date. */
  warning?: ReactNode;
  /** Other data that the rows show. When it changes, all rows are drawn again. */
  extraData?: unknown;
  /** A press on a row only shows something: it counts also when the row has just slid under the finger. */
  onlyShows?: boolean;
  /** The height of every row, so that they needn't be measured. */
  itemHeight?: number;
  loading?: boolean;
  showEmptyMessage?: boolean;
  emptyMessage?: string;
  emptyMessageImage?: ImageSourcePropType;
  emptyMessageCustomButton?: ReactNode;
  /** Loading has failed, for the reason that `emptyMessage` gives. Rows that are there already stay. */
  hasError?: boolean;
  onTrayAgainPress?: () => unknown;
}

interface RowProps extends ListRenderItemInfo<unknown> {
  draw: ListRenderItem<never>;
  extraData: unknown;
}

/** While scrolling, the list renders all its rows again and again: `memo` skips those that haven't changed. */
const ListRow = memo(({draw, item, index, separators}: RowProps) =>
  draw({item: item as never, index, separators}),
);
ListRow.displayName = 'ListRow';

/** A list of rows of equal height, or what to say in its place. */
export class CustomList<Row> extends PureComponent<CustomListProps<Row>> {
  private readonly list = createRef<FlatList<Row>>();
  private readonly goToUp = createRef<ListGoToUp>();
  private readonly slides = new Slides();

  override componentDidUpdate({data: before = [], keyExtractor: keyBefore}: CustomListProps<Row>) {
    const {data = [], keyExtractor, hasError} = this.props;
    if (hasError) this.goToUp.current?.hide();
    if (data === before || !keyBefore || !keyExtractor) return;
    const from = data.findIndex(
      (row, place) => place >= before.length || keyExtractor(row, place) !== keyBefore(before[place]!, place),
    );
    if (from >= 0 && from < before.length) this.slides.begin(from);
  }

  override render() {
    const {
      data = [],
      itemHeight = 100,
      onlyShows = false,
      loading = true,
      showEmptyMessage = true,
      hasError = false,
      emptyMessage = hasError ? i18n('general.inquiryError') : '',
      emptyMessageImage = Images.emptyLists.cardSliderEmpty,
      emptyMessageCustomButton,
      onTrayAgainPress,
      contentContainerStyle,
      ListHeaderComponent: header,
      warning,
      renderItem,
      ...listProps
    } = this.props;

    const textColor = hasError ? Colors.failedTextColor : undefined;
    const inPlaceOfRows = (content: ReactNode) => {
      const place = <View style={styles.centred}>{content}</View>;
      if (!header) return place;
      return (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {header}
          {place}
        </ScrollView>
      );
    };
    if (loading) return inPlaceOfRows(<Loader loading color="dark" />);
    if (showEmptyMessage && data.length === 0)
      return inPlaceOfRows(
        <>
          {emptyMessage !== '' && <Image source={emptyMessageImage} style={styles.image} />}
          <ErrorMessage
            message={emptyMessage}
            textColor={textColor}
            customButton={hasError ? undefined : emptyMessageCustomButton}
            onTrayAgainPress={onTrayAgainPress}
            isEmpty={!hasError}
          />
        </>,
      );
    return (
      <View style={styles.fill}>
        <Resizable onResize={this.slideAll}>{warning}</Resizable>
        <FlatList<Row>
          ref={this.list}
          data={data}
          // Larger text makes rows higher: then they are measured.
          getItemLayout={
            forText(itemHeight) > itemHeight
              ? undefined
              : (_, index) => ({length: itemHeight, offset: itemHeight * index, index})
          }
          // A smaller window than usual: every mounted row makes scrolling and searching slower.
          windowSize={11}
          keyboardDismissMode="on-drag"
          // A press on a search result must open it at once, not only close the keyboard.
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          ListFooterComponent={
            hasError ? (
              <ErrorMessage
                message={emptyMessage}
                textColor={textColor}
                onTrayAgainPress={onTrayAgainPress}
                style={styles.failure}
              />
            ) : undefined
          }
          // Don't let the content fill the view: a list that is always as high as the view requests further rows only
          // once.
          contentContainerStyle={contentContainerStyle}
          onScroll={this.onScroll}
          {...listProps}
          ListHeaderComponent={header && <Resizable onResize={this.slideAll}>{header}</Resizable>}
          renderItem={
            renderItem &&
            (row => {
              const drawn = <ListRow {...row} draw={renderItem} extraData={listProps.extraData} />;
              if (onlyShows) return drawn;
              return (
                <SlidRow slides={this.slides} place={row.index}>
                  {drawn}
                </SlidRow>
              );
            })
          }
        />
        <ListGoToUp ref={this.goToUp} onPress={this.scrollUp} />
      </View>
    );
  }

  private readonly slideAll = () => this.slides.begin(0);

  private readonly scrollUp = () => this.list.current?.scrollToOffset({offset: 0, animated: true});

  private readonly onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isFarDown = nativeEvent.contentOffset.y > 0.2 * Constants.screenHeight;
    // It would lie over what the failure offers at the end of the list.
    if (isFarDown && !this.props.hasError) this.goToUp.current?.show();
    else this.goToUp.current?.hide();
  };
}

const styles = StyleSheet.create({
  // Clips the button while it is away.
  fill: {flex: 1, overflow: 'hidden'},
  centred: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  image: {marginBottom: 15},
  failure: {paddingVertical: 15},
  content: {flexGrow: 1},
});
