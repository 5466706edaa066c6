import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** How fast a finger leaves content that it pulls down, in points per millisecond. */
const FLICK = 0.6;

const isAtTop = ({contentOffset}: NativeScrollEvent): boolean => contentOffset.y <= 0;

/** The scroll view in something that can be pulled down by it: pulling scrolls it back first. */
export class ScrolledContent {
  /** The finger is scrolling back, and pulls nothing down before it begins anew. */
  isScrolling = false;
  private offset = 0;
  private beganAtTop = false;

  constructor(private readonly onFlickDown: () => void) {}

  /** For the scroll view. */
  readonly handlers = {
    scrollEventThrottle: 16,
    onScroll: ({nativeEvent}: ScrollEvent) => {
      this.offset = nativeEvent.contentOffset.y;
    },
    onTouchStart: () => {
      this.isScrolling = this.offset > 0;
    },
    onTouchEnd: () => {
      this.isScrolling = false;
    },
    onTouchCancel: () => {
      this.isScrolling = false;
    },
    onScrollBeginDrag: ({nativeEvent}: ScrollEvent) => {
      this.beganAtTop = isAtTop(nativeEvent);
    },
    /** Android's scroll view keeps the finger to itself where there is more to see below, and tells how it left. */
    onScrollEndDrag: ({nativeEvent}: ScrollEvent) => {
      const {contentSize, layoutMeasurement, velocity} = nativeEvent;
      const isPulled =
        this.beganAtTop && isAtTop(nativeEvent) && contentSize.height > layoutMeasurement.height;
      if (isPulled && (velocity?.y ?? 0) > FLICK) this.onFlickDown();
    },
  };
}
