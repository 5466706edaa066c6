import {useLayoutEffect, useMemo, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {pressBack} from '../backButton';
import {Hosted} from './Hosted';
import {views} from './host';
import {Layer, type Reach} from './Layer';
import {Motion} from './motion';
import type {Scene} from './state';
import {swipeHandlers} from './swipe';

interface Props {
  scene: Scene;
  reach: Reach;
  leaving: boolean;
  rtl: boolean;
  backgroundColor: string;
}

/** A screen above the first: it moves in once it is drawn, and out when it is popped. */
export const PushedScreen = ({scene, reach, leaving, rtl, backgroundColor}: Props) => {
  const {id, life, options} = scene;
  const {push, pop} = options.animations ?? {};
  const [motion] = useState(() => new Motion(push));

  // Begins before the first picture: the screen is still out of sight then, so its way in costs no time.
  useLayoutEffect(() => {
    const animation = leaving
      ? motion.play(pop, () => views.left(id))
      : motion.play(push, () => views.arrived(id, life));
    return () => animation.stop();
  }, [leaving, motion, push, pop, id, life]);

  const swipe = useMemo(() => swipeHandlers({rtl, way: 'in', onSwipe: pressBack}), [rtl]);
  return (
    <Layer reach={reach}>
      <Animated.View
        style={[StyleSheet.absoluteFill, {backgroundColor}, motion.style]}
        {...(options.popGesture ? swipe : undefined)}
      >
        <Hosted scene={scene} />
      </Animated.View>
    </Layer>
  );
};
