import {Component, type ReactNode} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {useNativeDriver} from '../../platform/animation';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Icon} from './Icon';

/** Sizes along the run, which goes from 0 to 1. */
type Scale = {inputRange: number[]; outputRange: number[]};

interface Film {
  duration: number;
  color: string;
  /** The sizes of the disc and of the mark on it. */
  disc: Scale;
  mark: Scale;
  draw: (size: number) => ReactNode;
  /** A second disc swells under the first one and fades. */
  halo?: boolean;
}

const glyph = (icon: string) => (size: number) => (
  <Icon icon={icon} size={size * 0.5} color={Colors.white} resizable={false} />
);

const ExclamationMark = ({size}: {size: number}) => {
  const width = size * 0.1;
  return (
    <View style={{gap: size * 0.07}}>
      <View style={[styles.ink, {width, height: size * 0.32, borderRadius: width / 2}]} />
      <View style={[styles.ink, {width, height: width, borderRadius: width / 2}]} />
    </View>
  );
};

const FILMS = {
  success: {
    duration: 900,
    color: Colors.succeedTextColor,
    disc: {inputRange: [0, 0.45, 0.6], outputRange: [0, 1.12, 1]},
    mark: {inputRange: [0.4, 0.85, 1], outputRange: [0, 1.12, 1]},
    draw: glyph(Icons.tick),
  },
  /** Short, so that the customer needn't wait for their code. */
  unlock: {
    duration: 300,
    color: Colors.succeedTextColor,
    disc: {inputRange: [0, 0.6], outputRange: [0, 1]},
    mark: {inputRange: [0.4, 1], outputRange: [0, 1]},
    draw: glyph(Icons.tick),
  },
  failure: {
    duration: 600,
    color: Colors.failedTextColor,
    disc: {inputRange: [0, 0.6], outputRange: [0, 1]},
    mark: {inputRange: [0.4, 1], outputRange: [0, 1]},
    draw: glyph(Icons.close),
  },
  warning: {
    duration: 1400,
    color: Colors.notificationAndDialog.warning,
    disc: {inputRange: [0, 0.5, 1], outputRange: [1, 1.3, 1]},
    mark: {inputRange: [0, 1], outputRange: [1, 1]},
    draw: size => <ExclamationMark size={size} />,
    halo: true,
  },
  /** Beside the words that there is nothing to show. */
  nothing: {
    duration: 500,
    color: Colors.divider,
    disc: {inputRange: [0, 0.6, 1], outputRange: [0, 1.12, 1]},
    mark: {inputRange: [0.4, 1], outputRange: [0, 1]},
    draw: glyph(Icons.generalMedium.search),
  },
} satisfies Record<string, Film>;

interface AnimationProps {
  /** The animation to play. */
  source: keyof typeof FILMS;
  size?: number;
  /** Milliseconds until it plays by itself; without them it waits for `play`. */
  playAfter?: number;
  /** A run has ended. */
  onAnimationFinish?: () => void;
}

/** How something has ended, as a short film beside the words that say so. */
export class Animation extends Component<AnimationProps> {
  private readonly progress = new Animated.Value(0);
  private timer?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    const {playAfter} = this.props;
    if (playAfter !== undefined) this.timer = setTimeout(this.play, playAfter);
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
    this.progress.stopAnimation();
  }

  /** Plays from the beginning, also if it has played before. */
  play = () => {
    const {duration} = FILMS[this.props.source];
    this.progress.setValue(0);
    Animated.timing(this.progress, {toValue: 1, duration, easing: Easing.linear, useNativeDriver}).start(
      ({finished}) => finished && this.props.onAnimationFinish?.(),
    );
  };

  override render() {
    const {source, size = 100} = this.props;
    const {color, disc, mark, draw, halo}: Film = FILMS[source];
    const look = {width: size, height: size, borderRadius: size / 2, backgroundColor: color};
    const along = (scale: Scale) => this.progress.interpolate({...scale, extrapolate: 'clamp'});
    return (
      <View style={styles.place}>
        {halo && (
          <Animated.View
            style={[
              styles.halo,
              look,
              {
                opacity: along({inputRange: [0, 1], outputRange: [0.5, 0]}),
                transform: [{scale: along({inputRange: [0, 1], outputRange: [1, 1.8]})}],
              },
            ]}
          />
        )}
        <Animated.View style={[styles.disc, look, {transform: [{scale: along(disc)}]}]}>
          <Animated.View style={{transform: [{scale: along(mark)}]}}>{draw(size)}</Animated.View>
        </Animated.View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  place: {alignSelf: 'center'},
  halo: {position: 'absolute'},
  disc: {alignItems: 'center', justifyContent: 'center'},
  ink: {backgroundColor: Colors.white},
});
