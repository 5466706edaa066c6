import {Component, createRef} from 'react';
import {ScrollView, View, type PanResponderGestureState} from 'react-native';
import {Constants} from '../../theme/Constants';
import {DragSortableView, type DragSortableViewProps} from './DragSortableView';

interface SortableListProps<Item> extends Pick<
  DragSortableViewProps<Item>,
  'dataSource' | 'renderItem' | 'keyExtractor' | 'onDragStart' | 'onDataChange'
> {
  rowWidth: number;
  rowHeight: number;
}

/** A row held nearer than this to an edge scrolls the list. */
const EDGE = 60;
/** How far the list scrolls in each frame. */
const STEP = 6;

/** So much is drawn above and below what is in view, and the next rows come when the list has moved by as much. */
const AHEAD = Constants.screenHeight / 2;

interface State {
  dragging: boolean;
  /** How far the list had moved when its rows were drawn last, in whole steps of `AHEAD`. */
  drawnAt: number;
}

/** Rows that the customer can drag into another order. The list scrolls while a row is dragged to its edge. */
export class SortableList<Item> extends Component<SortableListProps<Item>, State> {
  override state: State = {dragging: false, drawnAt: 0};
  private readonly frame = createRef<View>();
  private readonly page = createRef<ScrollView>();
  private readonly grid = createRef<DragSortableView<Item>>();
  /** Where the list stands in the window while a row is dragged. */
  private top = 0;
  private height = Infinity;
  private scrolledBy = 0;
  private direction: -1 | 0 | 1 = 0;
  private nextStep?: number;

  override componentWillUnmount() {
    this.stop();
  }

  override render() {
    const {rowWidth, rowHeight, onDragStart, ...list} = this.props;
    const {drawnAt} = this.state;
    return (
      <View ref={this.frame} style={{flex: 1}}>
        <ScrollView
          ref={this.page}
          scrollEnabled={!this.state.dragging}
          scrollEventThrottle={16}
          onScroll={({nativeEvent}) => {
            if (!this.state.dragging) this.follow(nativeEvent.contentOffset.y);
          }}
        >
          <DragSortableView
            {...list}
            ref={this.grid}
            childrenWidth={rowWidth}
            childrenHeight={rowHeight}
            parentWidth={rowWidth}
            inView={{top: drawnAt - AHEAD, bottom: drawnAt + Constants.screenHeight + 2 * AHEAD}}
            longPress={150}
            maxScale={1.04}
            minOpacity={1}
            slideDuration={200}
            onDragStart={position => {
              this.frame.current?.measureInWindow((_x, y, _width, height) => {
                this.top = y;
                this.height = height;
              });
              this.setState({dragging: true});
              onDragStart?.(position);
            }}
            onMoved={this.keepInView}
            onDragging={this.scrollAtEdge}
            onDragEnd={() => {
              this.stop();
              this.setState({dragging: false});
            }}
          />
        </ScrollView>
      </View>
    );
  }

  private follow(scrolledBy: number): void {
    this.scrolledBy = scrolledBy;
    const drawnAt = Math.floor(scrolledBy / AHEAD) * AHEAD;
    if (drawnAt !== this.state.drawnAt) this.setState({drawnAt});
  }

  private readonly keepInView = (position: number): void => {
    const {rowHeight} = this.props;
    this.frame.current?.measureInWindow((_x, _y, _width, height) => {
      const highest = position * rowHeight;
      const lowest = highest + rowHeight - height;
      if (this.scrolledBy > highest) this.page.current?.scrollTo({y: highest});
      else if (this.scrolledBy < lowest) this.page.current?.scrollTo({y: lowest});
    });
  };

  private readonly scrollAtEdge = ({moveY}: PanResponderGestureState): void => {
    const y = moveY - this.top;
    this.direction = y < EDGE ? -1 : y > this.height - EDGE ? 1 : 0;
    if (this.direction === 0) this.stop();
    else this.nextStep ??= requestAnimationFrame(this.step);
  };

  private readonly step = (): void => {
    const {dataSource, rowHeight} = this.props;
    const end = Math.max(0, dataSource.length * rowHeight - this.height);
    const before = this.scrolledBy;
    this.follow(Math.min(Math.max(before + this.direction * STEP, 0), end));
    if (this.scrolledBy === before) return this.stop();
    this.page.current?.scrollTo({y: this.scrolledBy, animated: false});
    this.grid.current?.followPage(this.scrolledBy - before);
    this.nextStep = requestAnimationFrame(this.step);
  };

  private stop(): void {
    if (this.nextStep !== undefined) cancelAnimationFrame(this.nextStep);
    this.nextStep = undefined;
  }
}
