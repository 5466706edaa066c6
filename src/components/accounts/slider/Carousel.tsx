import {Component, createRef, type ReactElement} from 'react';
import {ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';
import {Directed} from '../../../platform/layoutDirection/Directed';
import {snapScrolling} from '../../../platform/snapScrolling';
import {isRtl} from '../../../store/screenInView';
import {Later} from '../../basics/Later';
import {itemWidth, SliderStyles} from './SliderStyles';

interface CarouselProps {
  /** From left to right, each with a key. */
  items: readonly ReactElement[];
  startPlace: number;
  onLayout: () => void;
  /** Called when another item is in the middle, even while the list still moves. */
  onPass: () => void;
  /** Called when the list has stopped at another item. */
  onRest: () => void;
}

/** This many items on either side of the middle are drawn: a fling can't pass more before the next ones are drawn. */
const DRAWN_AROUND = 10;

/** The list counts as stopped this long after its last movement, in milliseconds. */
const REST_DELAY = 60;

/** Keeps the place of items that aren't drawn. */
const Gap = ({items}: {items: number}) => items > 0 && <View style={{width: items * itemWidth}} />;

interface State {
  drawnAround: number;
  hasMoved: boolean;
}

/** Shows one item in the middle and the edges of its neighbours. */
export class Carousel extends Component<CarouselProps, State> {
  override state: State = {drawnAround: this.props.startPlace, hasMoved: false};
  /** The item in the middle, also while a finger moves the list. */
  place = this.props.startPlace;
  private restPlace = this.place;
  /** Where an animated scroll is going. That item counts as the middle at once; those on the way don't. */
  private target?: number;
  private offset = this.place * itemWidth;
  private isHidden = false;
  private timer?: ReturnType<typeof setTimeout>;
  private stopMouse?: () => void;
  private readonly list = createRef<ScrollView>();

  get isAtRest(): boolean {
    return this.place === this.restPlace;
  }

  override componentDidMount() {
    if (this.place > 0) this.move(this.place, false);
    this.stopMouse = snapScrolling.followMouse(this.list.current, itemWidth);
  }

  override componentDidUpdate() {
    const last = this.props.items.length - 1;
    if (this.restPlace > last) this.showAt(last);
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
    this.stopMouse?.();
  }

  /** At once, without a movement. */
  showAt(place: number): void {
    if (place === this.restPlace) return;
    this.restPlace = this.place = place;
    this.drawAround(place, () => this.move(place, false));
  }

  scrollTo = (place: number) => {
    const way = place - this.place;
    if (way === 0) {
      this.move(place, true);
      return;
    }
    this.target = place;
    this.pass(place, () => {
      // On a long way, the items in between aren't drawn: jump, and animate only the last step.
      if (Math.abs(way) > DRAWN_AROUND) this.move(place - Math.sign(way), false);
      this.move(place, true);
    });
  };

  override render() {
    const {items, startPlace, onLayout} = this.props;
    const {drawnAround, hasMoved} = this.state;
    // After a jump, the neighbours are in sight as well: draw them at once.
    const inSight = hasMoved ? 1 : 0;
    const first = Math.max(0, drawnAround - DRAWN_AROUND);
    const last = Math.min(items.length - 1, drawnAround + DRAWN_AROUND);
    return (
      // The items are laid out from left to right in every language; their content follows the language again.
      <Directed rtl={false} style={SliderStyles.carouselContainer}>
        <ScrollView
          ref={this.list}
          role="list"
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.items}
          scrollEventThrottle={16}
          onScroll={this.follow}
          onScrollBeginDrag={() => {
            this.target = undefined;
          }}
          onLayout={({nativeEvent}) => {
            this.setHidden(nativeEvent.layout.width === 0);
            onLayout();
          }}
          {...snapScrolling.listProps(itemWidth, items.length)}
        >
          <Gap items={first} />
          {items.slice(first, last + 1).map((item, index) => {
            const place = first + index;
            return (
              // When the keyboard moves the focus to a button, show the card that it belongs to.
              <View
                key={item.key}
                role="listitem"
                style={[styles.place, snapScrolling.itemStyle]}
                onFocus={() => this.scrollTo(place)}
              >
                <Later
                  now={place === startPlace || Math.abs(place - drawnAround) <= inSight}
                  behind={Math.abs(place - drawnAround) > 1}
                >
                  <Directed rtl={isRtl()} style={styles.item}>
                    {item}
                  </Directed>
                </Later>
              </View>
            );
          })}
          <Gap items={items.length - 1 - last} />
        </ScrollView>
      </Directed>
    );
  }

  private get nearest(): number {
    return Math.min(Math.max(Math.round(this.offset / itemWidth), 0), this.props.items.length - 1);
  }

  /**
   * While it is hidden, the list rests, also if it was swiped just before. It can't be moved, and a browser may show it
   * again at another item.
   */
  private setHidden(isHidden: boolean): void {
    if (isHidden) {
      clearTimeout(this.timer);
      this.target = undefined;
      this.restPlace = this.place;
    } else if (this.isHidden) this.move(this.place, false);
    this.isHidden = isHidden;
  }

  private readonly follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (this.isHidden) return;
    this.offset = nativeEvent.contentOffset.x;
    clearTimeout(this.timer);
    this.timer = setTimeout(this.rest, REST_DELAY);
    if (this.target === undefined) this.pass(this.nearest);
  };

  private move(place: number, animated: boolean): void {
    this.list.current?.scrollTo({x: place * itemWidth, animated});
  }

  /** Move the list in `then`: a browser stops only at items that are there. */
  private drawAround(place: number, then?: () => void): void {
    this.setState({drawnAround: place, hasMoved: true}, then);
  }

  private pass(place: number, then?: () => void): void {
    if (place === this.place) return;
    this.place = place;
    this.drawAround(place, then);
    this.props.onPass();
  }

  private readonly rest = () => {
    this.target = undefined;
    this.pass(this.nearest);
    const isHeldBetweenItems = Math.abs(this.offset - this.place * itemWidth) > 2;
    if (isHeldBetweenItems || this.place === this.restPlace) return;
    this.restPlace = this.place;
    this.props.onRest();
  };
}

const styles = StyleSheet.create({
  items: {paddingHorizontal: 25},
  place: {width: itemWidth, height: '100%'},
  item: {width: itemWidth, height: '100%', alignItems: 'center', justifyContent: 'center'},
});
