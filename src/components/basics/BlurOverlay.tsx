import {Component} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {Colors} from '../../theme/Colors';
import {glide} from './motion';

/** Veils what lies below it in its parent, so that the eye goes to what lies above. */
export class BlurOverlay extends Component<object, {visible: boolean}> {
  override state = {visible: false};
  private readonly opacity = new Animated.Value(0);

  show = () => {
    this.setState({visible: true});
    glide(this.opacity, 1, 250).start();
  };

  hide = () => {
    glide(this.opacity, 0, 250).start(({finished}) => finished && this.setState({visible: false}));
  };

  override render() {
    return this.state.visible && <Animated.View style={[styles.veil, {opacity: this.opacity}]} />;
  }
}

const styles = StyleSheet.create({
  veil: {...StyleSheet.absoluteFill, zIndex: 100, backgroundColor: Colors.transparentBoldWhite},
});
