/*
 * Draws the drawer's scene in a panel that slides in from the start edge, over a shade that fades
 * in. The `visible` flag in the shared navigation state drives both: a swipe, a touch on the shade
 * and the back button just change that state through `close`, and the effects here follow it.
 * `isOut` lags behind `visible`, so the layer stays in sight until the panel has moved out.
 */
import {useEffect, useMemo, useState} from 'react';
import {Animated, Pressable, StyleSheet} from 'react-native';
import {addBackHandler} from '../backButton';
import {Hosted} from './Hosted';
import {Navigation} from './host';
import {Layer} from './Layer';
import {Motion} from './motion';
import {SecondTapShield} from './SecondTapShield';
import type {Drawer} from './state';
import {swipeHandlers} from './swipe';

const DURATION = 250;
const close = () => Navigation.setDrawer({visible: false, enabled: true});

/** Beside the first screen: closed by a swipe, a touch beside it or the back button. */
export const SideDrawer = ({drawer, rtl}: {drawer: Drawer; rtl: boolean}) => {
  const {scene, visible, width} = drawer;
  // With a width of 300 the closed panel stands at -300, or at 300 in a right-to-left layout:
  // beyond the edge that `start: 0` holds it to.
  const outside = rtl ? width : -width;
  const [panel] = useState(() => new Motion({translateX: {from: outside, to: outside}, duration: 0}));
  const [shade] = useState(() => new Motion({opacity: {from: 0, to: 0}, duration: 0}));
  const [isOut, setIsOut] = useState(true);

  useEffect(() => {
    const fade = shade.play({opacity: {from: 0, to: visible ? 1 : 0}, duration: DURATION}, () => undefined);
    const slide = panel.play(
      {translateX: {from: outside, to: visible ? 0 : outside}, duration: DURATION},
      () => setIsOut(!visible),
    );
    // A stopped slide doesn't call its `onEnd`, so a drawer that is reopened halfway isn't marked
    // as out by the earlier slide.
    return () => {
      fade.stop();
      slide.stop();
    };
  }, [visible, outside, panel, shade]);

  useEffect(() => {
    if (!visible) return undefined;
    const handler = addBackHandler(() => {
      close();
      return true;
    });
    return () => handler.remove();
  }, [visible]);

  const swipe = useMemo(() => swipeHandlers({rtl, way: 'out', onSwipe: close}), [rtl]);
  return (
    <Layer reach={visible ? 'open' : isOut ? 'hidden' : 'inSight'}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shade.style]}>
        <Pressable aria-hidden tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.panel, {width}, panel.style]} {...swipe}>
        <Hosted scene={scene} still inPlace={!isOut} />
      </Animated.View>
      {visible && <SecondTapShield />}
    </Layer>
  );
};

const styles = StyleSheet.create({
  shade: {backgroundColor: '#00000066'},
  panel: {position: 'absolute', top: 0, bottom: 0, start: 0},
});
