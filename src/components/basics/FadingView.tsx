/*
 * Drives the opacity of a view from `visible`, and hides it from screen readers as soon as it
 * starts to fade out.
 */
import {useEffect, useState} from 'react';
import {Animated, type ViewProps} from 'react-native';
import {glide} from './motion';

interface FadingViewProps extends ViewProps {
  visible: boolean;
  duration?: number;
}

/** Keeps its place while it fades in and out. */
export const FadingView = ({visible, duration = 150, style, ...viewProps}: FadingViewProps) => {
  const [opacity] = useState(() => new Animated.Value(visible ? 1 : 0));
  useEffect(() => {
    const fade = glide(opacity, visible ? 1 : 0, duration);
    fade.start();
    // A change midway stops the running fade before the next one starts on the same value.
    return () => fade.stop();
  }, [opacity, visible, duration]);
  return <Animated.View aria-hidden={!visible} {...viewProps} style={[style, {opacity}]} />;
};
