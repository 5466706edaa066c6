import {Component, type Key, type ReactElement} from 'react';
import {Animated, PanResponder, StyleSheet, View} from 'react-native';
import {clipped, hidden} from '../../../platform/navigation/sight';
import {Coverable} from '../../../platform/reach';
import {isRtl} from '../../../store/screenInView';
import {Constants} from '../../../theme/Constants';
import {Later} from '../../basics/Later';
import {glide} from '../../basics/motion';

interface PagerProps {
  /** Each needs a key. */
  pages: readonly ReactElement[];
  /** The one in sight. */
  page: number;
  /** Called when the customer has swiped to another page. Without it, swiping does nothing. */
  onSwipe?: (index: number) => void;
}

interface State {
  /** The key of the page that is still in sight while it slides out. */
  leaving?: Key | null;
}

/** Pages side by side, of which one is in sight; the others follow it. All stay mounted. */
export class Pager extends Component<PagerProps, State> {
  override state: State = {};
  private width = Constants.screenWidth;
  private readonly offset = new Animated.Value(this.offsetOf(this.props.page));

  private readonly touches = PanResponder.create({
    onMoveShouldSetPanResponder: (_, {dx, dy}) =>
      this.props.onSwipe !== undefined && Math.abs(dx) > 20 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_, {dx}) => {
      const next = this.props.page + (dx < 0 === isRtl() ? -1 : 1);
      if (next in this.props.pages) this.props.onSwipe?.(next);
    },
  });

  override componentDidUpdate({pages, page}: PagerProps) {
    const leaving = pages[page]?.key;
    if (leaving === this.props.pages[this.props.page]?.key) {
      // The page is the same, but pages before it were added or removed: move without an animation.
      if (page !== this.props.page) this.offset.setValue(this.offsetOf(this.props.page));
      return;
    }
    this.setState({leaving});
    glide(this.offset, this.offsetOf(this.props.page), 250).start(({finished}) => {
      if (finished) this.setState({leaving: undefined});
    });
  }

  override render() {
    const {pages, page} = this.props;
    return (
      <View
        {...this.touches.panHandlers}
        style={[styles.window, clipped]}
        onLayout={({nativeEvent}) => this.fit(nativeEvent.layout.width)}
      >
        <Animated.View
          style={[styles.row, {width: `${pages.length * 100}%`, transform: [{translateX: this.offset}]}]}
        >
          {pages.map((content, index) => (
            <Coverable
              key={content.key}
              covered={index !== page}
              style={[styles.page, index !== page && content.key !== this.state.leaving && hidden]}
            >
              <Later behind now={index === page}>
                {content}
              </Later>
            </Coverable>
          ))}
        </Animated.View>
      </View>
    );
  }

  private offsetOf(page: number): number {
    return page * this.width * (isRtl() ? 1 : -1);
  }

  private fit(width: number) {
    if (width === this.width) return;
    this.width = width;
    this.offset.setValue(this.offsetOf(this.props.page));
  }
}

const styles = StyleSheet.create({
  window: {flexGrow: 1, flexShrink: 1, minHeight: 0, width: '100%'},
  // As wide as all pages together: Android lets nobody scroll what lies outside of it.
  row: {flexGrow: 1, flexShrink: 1, minHeight: 0, flexDirection: 'row'},
  page: {flex: 1},
});
