import {Component, type ReactNode} from 'react';
import {Animated, PanResponder, StyleSheet, View} from 'react-native';
import {clipped, hidden} from '../../../platform/navigation/sight';
import {Coverable} from '../../../platform/reach';
import {isRtl} from '../../../store/screenInView';
import {Constants} from '../../../theme/Constants';
import {Later} from '../../basics/Later';
import {glide} from '../../basics/motion';

interface PagerProps {
  pages: readonly ReactNode[];
  initialPage: number;
  /** A finger has turned to another page. Without this, fingers can't. */
  onSwipe?: (index: number) => void;
}

interface State {
  page: number;
  /** Still in sight while it slides out. */
  leaving?: number;
}

/** Pages side by side, of which one is in sight; the others follow it. All stay mounted. */
export class Pager extends Component<PagerProps, State> {
  override state: State = {page: this.props.initialPage};
  private readonly firstPage = this.state.page;
  private width = Constants.screenWidth;
  private readonly offset = new Animated.Value(this.offsetOf(this.state.page));

  private readonly touches = PanResponder.create({
    onMoveShouldSetPanResponder: (_, {dx, dy}) =>
      this.props.onSwipe !== undefined && Math.abs(dx) > 20 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_, {dx}) => {
      const next = this.state.page + (dx < 0 === isRtl() ? -1 : 1);
      if (next in this.props.pages) this.props.onSwipe?.(next);
    },
  });

  turnTo = (page: number) => {
    if (page === this.state.page) return;
    this.setState({page, leaving: this.state.page});
    glide(this.offset, this.offsetOf(page), 250).start(({finished}) => {
      if (finished) this.setState({leaving: undefined});
    });
  };

  override render() {
    const {page, leaving} = this.state;
    return (
      <View
        {...this.touches.panHandlers}
        style={[styles.window, clipped]}
        onLayout={({nativeEvent}) => this.fit(nativeEvent.layout.width)}
      >
        <Animated.View style={[styles.row, {transform: [{translateX: this.offset}]}]}>
          {this.props.pages.map((content, index) => (
            <Coverable
              key={index}
              covered={index !== page}
              style={[styles.page, index !== page && index !== leaving && hidden]}
            >
              {index === this.firstPage ? content : <Later>{content}</Later>}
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
    this.offset.setValue(this.offsetOf(this.state.page));
  }
}

const styles = StyleSheet.create({
  window: {flexGrow: 1, flexShrink: 1, minHeight: 0, width: '100%'},
  row: {flexGrow: 1, flexShrink: 1, minHeight: 0, flexDirection: 'row'},
  page: {width: '100%', flexShrink: 0},
});
