import {Component} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {getSafeAreaHeight, getTopBarMargin} from '../../core/safeArea';
import {addBackHandler, pressBack} from '../../platform/backButton';
import {Navigation, OpenedWith, ScreenCover} from '../../platform/navigation';
import {isChangeUnderWay} from '../../server/changesUnderWay';
import type {FrameProps} from '../../store/screens';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Loader} from '../basics/Loader';
import {WayOut} from '../basics/WayOut';
import {glide} from '../basics/motion';

interface ScreenLoaderProps {
  loading?: boolean;
  /** Runs when the layer has gone. */
  onDismiss?: () => void;
  /** The screen shows through. */
  transparent?: boolean;
  /** Ends the waiting. Without it the way out leaves the screen: on the first screen that would be the whole app. */
  onCancel?: () => void;
  /** It waits for the phone, not for the bank, such as for a file to be read: no way out is offered. */
  waitsForPhone?: boolean;
  /** That of the clock above the screen when absent: the layer lies behind it, too. */
  color?: 'dark' | 'light';
  width?: number;
  height?: number;
}

const topScreen = () => Navigation.stack().at(-1)?.id;

/**
 * Covers the screen while it waits, so that nothing below can be pressed. While something is being changed at the
 * bank, such as a payment, the back button does nothing, and the customer sees the outcome. Otherwise they can go
 * back.
 */
export class ScreenLoader extends Component<ScreenLoaderProps, {shown: boolean}> {
  static override contextType = OpenedWith;
  override state = {shown: false};
  private loading = false;
  private readonly opacity = new Animated.Value(0);
  private backButton?: {remove(): void};

  override componentDidMount() {
    this.setLoading(this.props.loading ?? false);
  }

  override componentDidUpdate({loading}: ScreenLoaderProps) {
    if (loading !== this.props.loading) this.setLoading(this.props.loading ?? false);
  }

  override componentWillUnmount() {
    this.backButton?.remove();
  }

  /** Shows or hides the layer without a change of `loading`. */
  setLoading = (loading: boolean) => {
    if (loading === this.loading) return;
    this.loading = loading;
    this.backButton?.remove();
    if (loading) {
      const screen = topScreen();
      this.backButton = addBackHandler(() => topScreen() === screen && this.onBackPress());
      this.setState({shown: true});
      glide(this.opacity, 1, 150).start();
    } else {
      glide(this.opacity, 0, 150).start(() => {
        if (!this.loading) this.setState({shown: false}, this.props.onDismiss);
      });
    }
  };

  /** Returns false to leave the screen. */
  private onBackPress(): boolean {
    if (isChangeUnderWay()) return true;
    this.props.onCancel?.();
    return this.props.onCancel !== undefined;
  }

  override render() {
    const {statusBar} = this.context as FrameProps;
    const {color = statusBar?.style ?? 'dark', width, height} = this.props;
    const {transparent = true, waitsForPhone = false} = this.props;
    if (!this.state.shown) return null;
    const brightLayer = transparent ? Colors.brightVeil : Colors.white;
    const backgroundColor = color === 'light' ? Colors.darkVeil : brightLayer;
    return (
      <ScreenCover>
        <Animated.View style={[styles.layer, {backgroundColor, opacity: this.opacity}]}>
          <Loader loading color={color} width={width} height={height} />
          {!waitsForPhone && (
            <WayOut
              color={color === 'light' ? Colors.white : Colors.textDark}
              // In the place of the top bar's own button, which is covered.
              style={{
                start: 0,
                top: getSafeAreaHeight('top') + getTopBarMargin(),
                height: Constants.topBarHeight,
              }}
              // While the layer fades out, a press would leave what has just come.
              onPress={() => this.loading && pressBack()}
            />
          )}
        </Animated.View>
      </ScreenCover>
    );
  }
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
