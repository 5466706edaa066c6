/*
 * Stacks a front and a back in the same place and turns them together. `turnTo` changes two things
 * at once: the `rotated` state, which decides the side that is covered, and the animated `turn`,
 * which moves both sides. A press on either side leads to `turnTo`, as does a call through a ref.
 */
import {Component} from 'react';
import {Animated, StyleSheet, View, type ViewProps} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import {Coverable} from '../../../platform/reach';
import {Later} from '../../basics/Later';
import {glide} from '../../basics/motion';
import {FaceBox, type FaceBoxProps} from './FaceBox';
import {faceHeight, faceWidth} from './SliderStyles';

interface SideProps extends FaceBoxProps {
  inSight: boolean;
  style: Animated.WithAnimatedValue<ViewProps['style']>;
}

/**
 * Both sides fill the face and hide their reverse, so the one that is turned away isn't drawn over
 * the other.
 */
const Side = ({inSight, style, ...box}: SideProps) => (
  <Animated.View pointerEvents="box-none" style={[styles.side, style]}>
    <Coverable forgetsFocus covered={!inSight} style={styles.fill}>
      <FaceBox {...box} />
    </Coverable>
  </Animated.View>
);

/** `text` is about the front only: a screen reader reads the back line by line. */
interface TurningFaceProps extends Pick<FaceBoxProps, 'radius' | 'text'> {
  front: FaceBoxProps['children'];
  /** Without one the face can't be turned. */
  back?: FaceBoxProps['children'];
}

/** A face that turns over when it is pressed. */
export class TurningFace extends Component<TurningFaceProps, {rotated: boolean}> {
  /**
   * The side that the face is turning to: it changes when the turn starts, not when it ends.
   */
  override state = {rotated: false};
  private readonly turn = new Animated.Value(0);

  turnTo = (rotated: boolean) => {
    // A call for the side already chosen starts no second animation.
    if (!this.props.back || rotated === this.state.rotated) return;
    this.setState({rotated});
    glide(this.turn, rotated ? 1 : 0, 350).start();
  };

  override render() {
    const {radius, text, front, back} = this.props;
    const {rotated} = this.state;
    return (
      <View style={styles.face}>
        <Side
          inSight={!rotated}
          style={this.turned('0deg', '180deg')}
          radius={radius}
          text={text}
          label={back ? i18n('general.more') : undefined}
          onPress={back ? () => this.turnTo(true) : undefined}
        >
          {front}
        </Side>
        {back && (
          <Side
            inSight={rotated}
            style={this.turned('180deg', '360deg')}
            radius={radius}
            label={i18n('general.back')}
            onPress={() => this.turnTo(false)}
          >
            <Later behind now={rotated}>
              {back}
            </Later>
          </Side>
        )}
      </View>
    );
  }

  /**
   * The two sides stay 180 degrees apart. Halfway, at 0.5, the front is at 90 and the back at 270,
   * so both are edge-on and shrunk to 0.6; at 1 the back is at 360, upright and at full size.
   */
  private turned(start: string, end: string) {
    const rotateY = this.turn.interpolate({inputRange: [0, 1], outputRange: [start, end]});
    const scale = this.turn.interpolate({inputRange: [0, 0.5, 1], outputRange: [1, 0.6, 1]});
    return {transform: [{perspective: 1000}, {rotateY}, {scale}]};
  }
}

const styles = StyleSheet.create({
  face: {width: faceWidth, height: faceHeight},
  fill: {flex: 1},
  side: {...StyleSheet.absoluteFill, backfaceVisibility: 'hidden'},
});
