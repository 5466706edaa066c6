import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** The least speed of a finger that pulls the content down, in points per millisecond. */
const FLICK = 0.6;

const isAtTop = ({contentOffset}: NativeScrollEvent): boolean => contentOffset.y <= 0;

/** For a scroll view inside content that can be pulled down: pulling first scrolls back to the top. */
export class ScrolledContent {
  /** True while a touch scrolls: only the next touch can pull the content down. */
  isScrolling = false;
  private offset = 0;
  private beganAtTop = false;

  constructor(private readonly onFlickDown: () => void) {}

  /** The props for the scroll view. */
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
    /**
     * On Android a scroll view with more content below doesn't pass on the touch, so a pull is recognised by the speed
     * at its end.
     */
    onScrollEndDrag: ({nativeEvent}: ScrollEvent) => {
      const {contentSize, layoutMeasurement, velocity} = nativeEvent;
      const isPulled =
        this.beganAtTop && isAtTop(nativeEvent) && contentSize.height > layoutMeasurement.height;
      if (isPulled && (velocity?.y ?? 0) > FLICK) this.onFlickDown();
    },
  };
}
