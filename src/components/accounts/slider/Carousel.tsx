import {Component, createRef, startTransition, type ReactElement} from 'react';
import {ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';
import {Directed} from '../../../platform/layoutDirection/Directed';
import {snapScrolling} from '../../../platform/snapScrolling';
import {isRtl} from '../../../store/screenInView';
import {itemWidth, SliderStyles} from './SliderStyles';

interface CarouselProps {
  /** From left to right, each with a key. */
  items: readonly ReactElement[];
  startPlace: number;
  onLayout: () => void;
  /** It has come to rest on another item. */
  onRest: () => void;
}

interface CarouselState {
  /** By their keys, the items that the customer has come near; they stay drawn. */
  drawn: ReadonlySet<string | null>;
}

/** So many items are drawn on each side of the middle one: the next shows its edge, the one after comes with a swipe. */
const NEAR = 2;

/** So long after its last movement the list rests, in milliseconds. */
const REST_DELAY = 60;

/** Shows one item in the middle and the edges of its neighbours. */
export class Carousel extends Component<CarouselProps, CarouselState> {
  override state: CarouselState = {drawn: new Set(this.keysAround(this.props.startPlace, 0))};
  /** The item in the middle, also while a finger moves the list. */
  place = this.props.startPlace;
  private restPlace = this.place;
  private offset = this.place * itemWidth;
  private timer?: ReturnType<typeof setTimeout>;
  private stopMouse?: () => void;
  private readonly list = createRef<ScrollView>();

  get isAtRest(): boolean {
    return this.place === this.restPlace;
  }

  override componentDidMount() {
    if (this.place > 0) this.scrollTo(this.place, false);
    this.drawAround(this.place);
    this.stopMouse = snapScrolling.followMouse(this.list.current, itemWidth);
  }

  override componentDidUpdate() {
    this.drawAround(this.place);
    const last = this.props.items.length - 1;
    if (this.restPlace <= last) return;
    this.restPlace = this.place = last;
    this.scrollTo(last, false);
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
    this.stopMouse?.();
  }

  scrollTo = (place: number, animated = true) => {
    this.drawAround(place);
    this.list.current?.scrollTo({x: place * itemWidth, animated});
  };

  override render() {
    const {items, onLayout} = this.props;
    return (
      // Places run from left to right; inside each, the language's direction holds again.
      <Directed rtl={false} style={SliderStyles.carouselContainer}>
        <ScrollView
          ref={this.list}
          role="list"
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.items}
          scrollEventThrottle={16}
          onScroll={this.follow}
          onLayout={onLayout}
          {...snapScrolling.listProps(itemWidth)}
        >
          {items.map((item, place) => (
            // Who moves from button to button sees the card whose button it is.
            <View
              key={item.key}
              role="listitem"
              style={snapScrolling.itemStyle}
              onFocus={() => this.scrollTo(place)}
            >
              <Directed rtl={isRtl()} style={styles.item}>
                {this.state.drawn.has(item.key) && item}
              </Directed>
            </View>
          ))}
        </ScrollView>
      </Directed>
    );
  }

  private keysAround(place: number, distance: number) {
    return this.props.items.slice(Math.max(0, place - distance), place + distance + 1).map(({key}) => key);
  }

  /** In pauses: neither the first picture nor a finger waits for it. */
  private drawAround(place: number) {
    const keys = this.keysAround(place, NEAR);
    if (keys.every(key => this.state.drawn.has(key))) return;
    startTransition(() => this.setState(({drawn}) => ({drawn: new Set([...drawn, ...keys])})));
  }

  private readonly follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.offset = nativeEvent.contentOffset.x;
    const place = Math.round(this.offset / itemWidth);
    this.place = Math.min(Math.max(place, 0), this.props.items.length - 1);
    this.drawAround(this.place);
    clearTimeout(this.timer);
    this.timer = setTimeout(this.rest, REST_DELAY);
  };

  private readonly rest = () => {
    const isHeldBetweenItems = Math.abs(this.offset - this.place * itemWidth) > 2;
    if (isHeldBetweenItems || this.place === this.restPlace) return;
    this.restPlace = this.place;
    this.props.onRest();
  };
}

const styles = StyleSheet.create({
  items: {paddingHorizontal: 25},
  item: {width: itemWidth, height: '100%', alignItems: 'center', justifyContent: 'center'},
});
