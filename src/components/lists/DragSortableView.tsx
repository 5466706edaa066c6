import {Component, createRef, type ReactNode} from 'react';
import {
  Animated,
  PanResponder,
  Pressable,
  StyleSheet,
  View,
  type PanResponderGestureState,
} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {keepPageStill} from '../../platform/stillPage';
import {isRtl} from '../../store/screenInView';
import {Constants} from '../../theme/Constants';
import {offer, type OtherAction} from './otherActions';
import {Cell} from './dragGrid/Cell';
import {keepInside, makeRoom, moveItem, offsetOf, rowsOf, targetOf, type Grid} from './dragGrid/geometry';

export interface DragSortableViewProps<Item> {
  /** A new array puts every item back into its cell. With the same array, the dragged order stays. */
  dataSource: readonly Item[];
  renderItem: (item: Item, position: number) => ReactNode;
  childrenWidth: number;
  childrenHeight: number;
  marginChildrenTop?: number;
  marginChildrenBottom?: number;
  marginChildrenLeft?: number;
  marginChildrenRight?: number;
  parentWidth?: number;
  /** Where the grid is in view, measured from its top: cells elsewhere aren't drawn. By default all are. */
  inView?: {top: number; bottom: number};
  /** The key of an item; by default its place in the list. */
  keyExtractor?: (item: Item, position: number) => string;
  sortable?: boolean;
  /** How long a finger rests before it lifts an item, in milliseconds. */
  longPress?: number;
  /** These positions keep their items. */
  fixedItems?: readonly number[];
  /** The dragged item may leave the grid. */
  isDragFreely?: boolean;
  /** If false, dragging doesn't change the order: `onDragEnd` decides what a drop means. */
  isDragItem?: boolean;
  maxScale?: number;
  minOpacity?: number;
  scaleStatus?: 'scale' | 'scaleX' | 'scaleY';
  scaleDuration?: number;
  slideDuration?: number;
  onClickItem?: (items: Item[], item: Item, position: number) => void;
  onDragStart?: (position: number) => void;
  /** With the offsets of the dragged item, and the position that it would take now. */
  onDragging?: (gesture: PanResponderGestureState, x: number, y: number, target: number) => void;
  /** Without an item nothing was dropped: another list has ended the drag, or the grid is gone. */
  onDragEnd?: (from: number, to: number, dropped?: Item) => void;
  onDataChange?: (items: Item[]) => void;
  /** With the new position of an item that was moved without dragging: it may be out of view there. */
  onMoved?: (to: number) => void;
  /**
   * What can be done by dropping the item outside the grid, for customers who can't drag. Moving it within the grid is
   * offered anyway. Without `sortable` nothing is offered.
   */
  itemActions?: (item: Item) => readonly OtherAction[];
}

interface State<Item> {
  cells: readonly Cell<Item>[];
  grid: Grid;
  dataSource: readonly Item[];
  /** Drawn above the others. */
  lifted?: Cell<Item>;
}

interface Drag<Item> {
  cell: Cell<Item>;
  cells: readonly Cell<Item>[];
  from: number;
  to: number;
  /** Lifting: it still grows. Held: it waits for the finger. Released: the finger has gone before it was lifted. */
  phase: 'lifting' | 'released' | 'held' | 'moving' | 'dropping';
  /** The latest movement of the finger, and how far the page has scrolled under it. */
  gesture?: PanResponderGestureState;
  scrolled: number;
}

/** When a press ends, a drag may have taken it over. After this time, in milliseconds, we know which. */
const RELEASE_DELAY = 220;

const gridOf = <Item,>(props: DragSortableViewProps<Item>): Grid => {
  const {parentWidth = Constants.screenWidth, childrenWidth, childrenHeight} = props;
  const {marginChildrenLeft = 0, marginChildrenRight = 0} = props;
  const {marginChildrenTop = 0, marginChildrenBottom = 0} = props;
  const cellWidth = childrenWidth + marginChildrenLeft + marginChildrenRight;
  return {
    columns: Math.max(1, Math.floor(parentWidth / cellWidth + 0.001)),
    cellWidth,
    cellHeight: childrenHeight + marginChildrenTop + marginChildrenBottom,
    count: props.dataSource.length,
  };
};

/** A grid whose items can be pressed, and dragged after a long press. */
export class DragSortableView<Item> extends Component<DragSortableViewProps<Item>, State<Item>> {
  override state: State<Item> = {cells: [], grid: gridOf(this.props), dataSource: []};
  private readonly view = createRef<View>();
  private drag?: Drag<Item>;
  private releaseTimer?: ReturnType<typeof setTimeout>;
  private letPageScroll?: () => void;

  static getDerivedStateFromProps<Item>(
    props: DragSortableViewProps<Item>,
    {dataSource, grid: before}: State<Item>,
  ): Partial<State<Item>> | null {
    const grid = gridOf(props);
    const hasSameCells = grid.cellWidth === before.cellWidth && grid.cellHeight === before.cellHeight;
    if (dataSource === props.dataSource && hasSameCells) return null;
    const cells = props.dataSource.map(
      (item, position) =>
        new Cell(item, props.keyExtractor?.(item, position) ?? String(position), offsetOf(grid, position)),
    );
    return {cells, grid, dataSource: props.dataSource, lifted: undefined};
  }

  private readonly responder = PanResponder.create({
    onMoveShouldSetPanResponderCapture: () => this.drag?.phase === 'held',
    onPanResponderGrant: () => {
      if (this.drag) this.drag.phase = 'moving';
    },
    onPanResponderMove: (_, gesture) => this.moveTouch(gesture),
    onPanResponderRelease: () => this.endTouch(),
    onPanResponderTerminate: () => this.endTouch(),
    onPanResponderTerminationRequest: () => false,
  });

  override componentDidMount() {
    this.letPageScroll = keepPageStill(this.view.current, () => this.drag !== undefined);
  }

  /** A new list, or a new size of the cells, ends the drag, since the positions have changed. */
  override componentDidUpdate(before: DragSortableViewProps<Item>) {
    // Call the old props: only they belong to that position.
    if (this.drag?.cells !== this.state.cells) this.giveUp(before);
  }

  override componentWillUnmount() {
    clearTimeout(this.releaseTimer);
    this.letPageScroll?.();
    this.giveUp(this.props);
  }

  override render() {
    const {grid, cells} = this.state;
    const {parentWidth = Constants.screenWidth} = this.props;
    return (
      <View
        ref={this.view}
        style={{width: parentWidth, height: rowsOf(grid) * grid.cellHeight}}
        {...this.responder.panHandlers}
      >
        {cells.map((cell, position) => this.isInView(cell, position) && this.renderCell(cell, position))}
      </View>
    );
  }

  /** Call when the page has scrolled during a drag. */
  followPage(distance: number): void {
    const {drag} = this;
    if (!drag?.gesture) return;
    drag.scrolled += distance;
    this.moveTouch(drag.gesture);
  }

  private isInView(cell: Cell<Item>, position: number): boolean {
    const {inView} = this.props;
    const {grid, lifted} = this.state;
    const {y} = offsetOf(grid, position);
    return !inView || cell === lifted || (y + grid.cellHeight > inView.top && y < inView.bottom);
  }

  private renderCell(cell: Cell<Item>, position: number) {
    const {renderItem, onClickItem, childrenWidth, childrenHeight, longPress = 400} = this.props;
    const {maxScale = 1.1, minOpacity = 0.8, scaleStatus = 'scale'} = this.props;
    const {x, y} = cell.position;
    const opacity =
      maxScale === 1
        ? 1
        : cell.scale.interpolate({
            inputRange: maxScale > 1 ? [1, maxScale] : [maxScale, 1],
            outputRange: maxScale > 1 ? [1, minOpacity] : [minOpacity, 1],
          });
    const transform = [
      {translateX: isRtl() ? Animated.multiply(x, -1) : x},
      {translateY: y},
      {[scaleStatus]: cell.scale},
    ] as Animated.WithAnimatedValue<{translateX: number}>[];
    return (
      <Animated.View
        key={cell.key}
        style={[
          styles.cell,
          {
            marginTop: this.props.marginChildrenTop,
            marginBottom: this.props.marginChildrenBottom,
            marginStart: this.props.marginChildrenLeft,
            marginEnd: this.props.marginChildrenRight,
            width: childrenWidth,
            height: childrenHeight,
            opacity,
            transform,
          },
          cell === this.state.lifted && styles.lifted,
        ]}
      >
        <Pressable
          accessibilityRole="button"
          {...offer([...this.movesOf(position), ...this.otherActionsOf(cell.item)])}
          delayLongPress={longPress}
          onPress={() => onClickItem?.(this.getOriginalData(), cell.item, position)}
          // Stop the timer of an earlier press, or it would end this one.
          onPressIn={() => clearTimeout(this.releaseTimer)}
          onLongPress={() => this.startTouch(position)}
          onPressOut={this.onPressOut}
        >
          {renderItem(cell.item, position)}
        </Pressable>
      </Animated.View>
    );
  }

  private movesOf(from: number): OtherAction[] {
    const {fixedItems = [], sortable = true, isDragItem = true} = this.props;
    if (!sortable || !isDragItem || fixedItems.includes(from)) return [];
    const labelled = [
      [i18n('general.moveEarlier'), -1],
      [i18n('general.moveLater'), 1],
    ] as const;
    return labelled.flatMap(([label, step]) => {
      let to = from + step;
      while (fixedItems.includes(to)) to += step;
      return this.state.cells[to] ? {label, run: () => this.move(from, to)} : [];
    });
  }

  private otherActionsOf(item: Item): readonly OtherAction[] {
    const {sortable = true, itemActions} = this.props;
    return (sortable && itemActions?.(item)) || [];
  }

  private move(from: number, to: number): void {
    if (this.drag) return;
    const {grid, cells} = this.state;
    cells.forEach((cell, position) => {
      const place = position === from ? to : makeRoom(position, from, to);
      cell.moveTo(offsetOf(grid, place), this.props.slideDuration ?? 300);
    });
    this.changePosition(from, to);
    this.props.onMoved?.(to);
  }

  private changePosition(from: number, to: number): void {
    this.setState(({cells}) => ({lifted: undefined, cells: moveItem(cells, from, to)}), this.tellOrder);
  }

  private readonly tellOrder = (): void => this.props.onDataChange?.(this.getOriginalData());

  private getOriginalData(): Item[] {
    return this.state.cells.map(({item}) => item);
  }

  private startTouch(from: number): void {
    const {fixedItems = [], sortable = true, maxScale = 1.1, scaleDuration = 100, onDragStart} = this.props;
    const {cells} = this.state;
    const cell = cells[from];
    if (this.drag || !cell || !sortable || fixedItems.includes(from)) return;
    const drag: Drag<Item> = {cell, cells, from, to: from, phase: 'lifting', scrolled: 0};
    this.drag = drag;
    onDragStart?.(from);
    this.setState({lifted: cell});
    cell.grow(maxScale, scaleDuration, () => {
      if (this.drag !== drag) return;
      const wasReleased = drag.phase === 'released';
      drag.phase = 'held';
      if (wasReleased) this.endTouch();
    });
  }

  /** Also called when the drag takes the touch over. The phase is "moving" then, before the timer ends. */
  private readonly onPressOut = (): void => {
    clearTimeout(this.releaseTimer);
    this.releaseTimer = setTimeout(() => {
      if (this.drag?.phase === 'held') this.endTouch();
      else if (this.drag?.phase === 'lifting') this.drag.phase = 'released';
    }, RELEASE_DELAY);
  };

  private moveTouch(gesture: PanResponderGestureState): void {
    const {drag} = this;
    if (!drag || drag.phase === 'dropping') return;
    drag.gesture = gesture;
    const {grid} = this.state;
    const {
      parentWidth = Constants.screenWidth,
      isDragFreely,
      isDragItem = true,
      fixedItems = [],
    } = this.props;
    const own = offsetOf(grid, drag.from);
    const wanted = {x: own.x + (isRtl() ? -gesture.dx : gesture.dx), y: own.y + gesture.dy + drag.scrolled};
    const {x, y} = isDragFreely ? wanted : keepInside(grid, parentWidth, wanted);
    drag.cell.moveTo({x, y});
    const target = targetOf(grid, drag.from, {x: x - own.x, y: y - own.y});
    this.props.onDragging?.(gesture, x, y, target);
    if (target === drag.to || !isDragItem || fixedItems.includes(target)) return;
    drag.to = target;
    drag.cells.forEach((cell, position) => {
      if (cell !== drag.cell)
        cell.moveTo(offsetOf(grid, makeRoom(position, drag.from, target)), this.props.slideDuration ?? 300);
    });
  }

  private endTouch(): void {
    const {drag} = this;
    if (!drag || drag.phase === 'dropping') return;
    drag.phase = 'dropping';
    this.props.onDragEnd?.(drag.from, drag.to, drag.cell.item);
    drag.cell.grow(1, this.props.scaleDuration ?? 100, () => this.settle(drag));
  }

  private giveUp({onDragEnd}: DragSortableViewProps<Item>): void {
    const {drag} = this;
    this.drag = undefined;
    if (drag && drag.phase !== 'dropping') onDragEnd?.(drag.from, drag.from);
  }

  private settle(drag: Drag<Item>): void {
    if (this.drag !== drag) return;
    this.drag = undefined;
    const {cell, from, to} = drag;
    cell.moveTo(offsetOf(this.state.grid, to));
    if (from === to) this.setState({lifted: undefined});
    else this.changePosition(from, to);
  }
}

const styles = StyleSheet.create({
  cell: {position: 'absolute', top: 0, start: 0, zIndex: 8, userSelect: 'none'},
  lifted: {zIndex: 99},
});
