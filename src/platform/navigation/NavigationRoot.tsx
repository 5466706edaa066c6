import {useEffect, useMemo, useSyncExternalStore} from 'react';
import {StatusBar, StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider, type Metrics} from 'react-native-safe-area-context';
import {Directed} from '../layoutDirection/Directed';
import {noteTouch} from '../presence';
import {windowSize} from '../window';
import {AboveFoot} from './AboveFoot';
import {AboveKeyboard} from './AboveKeyboard';
import {DeviceInsets} from './DeviceInsets';
import {FirstScreen} from './FirstScreen';
import {Hosted} from './Hosted';
import {views} from './host';
import {Layer, type Reach} from './Layer';
import {PushedScreen} from './PushedScreen';
import {Shield} from './Shield';
import {clipped} from './sight';
import {statusBarInView, type Base, type HostState, type Scene} from './state';
import {Tabs} from './Tabs';

/** Used until the browser has measured the safe area: the first render doesn't wait for that. */
const NO_INSETS: Metrics = {
  frame: {x: 0, y: 0, ...windowSize},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

const keyOf = (base: Base) => (base.kind === 'tabs' ? base.tabs[0]!.scene.id : base.scene.id);

const reachBelow = (overlays: HostState['overlays']): Reach => {
  const above = overlays.filter(({modal}) => modal);
  if (above.length === 0) return 'open';
  return above.every(({options}) => options.isLeaving) ? 'returning' : 'inSight';
};

const reachUnder = (above: readonly Scene[]): Reach => {
  if (above.some(scene => scene.settled)) return 'hidden';
  return above.length > 0 ? 'inSight' : 'open';
};

/** The stack of screens and the overlays above it. */
const Stage = ({backgroundColor}: {backgroundColor: string}) => {
  const state = useSyncExternalStore(views.watch, views.getState);
  useEffect(() => views.drawn(state), [state]);
  useEffect(() => views.closed, []);

  const {rtl, base, pushed, guard, leaving, overlays, awaited} = state;
  const open = guard ? [...pushed, guard] : pushed;
  const isMoving = leaving.length > 0 || open.at(-1)?.settled === false;
  const statusBar = statusBarInView(state);
  return (
    <>
      {statusBar && (
        <StatusBar barStyle={`${statusBar.style}-content`} hidden={!statusBar.visible} animated />
      )}
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NO_INSETS}>
        <DeviceInsets>
          {/* The keyboard covers a notice at the foot: on a small phone there is no room for both. */}
          <AboveFoot>
            <AboveKeyboard>
              <Layer reach={reachBelow(overlays)}>
                {base && (
                  <Layer key={keyOf(base)} reach={reachUnder(open)}>
                    {base.kind === 'tabs' ? (
                      <Tabs {...base} isMoving={isMoving} />
                    ) : (
                      <FirstScreen {...base} rtl={rtl} />
                    )}
                  </Layer>
                )}
                {[...pushed, ...leaving, ...(guard ? [guard] : [])].map(scene => (
                  <PushedScreen
                    key={scene.id}
                    scene={scene}
                    reach={
                      leaving.includes(scene) ? 'inSight' : reachUnder(open.slice(open.indexOf(scene) + 1))
                    }
                    leaving={leaving.includes(scene)}
                    rtl={rtl}
                    backgroundColor={backgroundColor}
                  />
                ))}
                {/* Blocks touches while a screen moves: a quick second tap must not hit the screen below. */}
                {isMoving && <Shield />}
              </Layer>
              {overlays.map((overlay, index) => (
                <Layer
                  key={overlay.id}
                  reach={reachBelow(overlays.slice(index + 1))}
                  letsTouchesThrough={!overlay.modal}
                >
                  <Hosted scene={overlay} still />
                </Layer>
              ))}
              {/* Blocks touches while a screen or sheet loads: a quick second tap must not open another one. */}
              {awaited > 0 && <Shield />}
            </AboveKeyboard>
          </AboveFoot>
        </DeviceInsets>
      </SafeAreaProvider>
    </>
  );
};

/** Takes no touch: it only tells that somebody is there. */
const watchTouch = (): boolean => {
  noteTouch();
  return false;
};

const isRtl = () => views.getState().rtl;
const isEmpty = () => views.getState().base === null;

/**
 * Draws the whole app. `Stage` is memoized and reads the navigation state itself: if this component did, each change of
 * the screen would render all screens again.
 */
export const NavigationRoot = ({backgroundColor}: {backgroundColor: string}) => {
  const rtl = useSyncExternalStore(views.watch, isRtl);
  const empty = useSyncExternalStore(views.watch, isEmpty);
  const style = useMemo(() => [styles.fill, clipped, !empty && {backgroundColor}], [empty, backgroundColor]);
  const stage = useMemo(
    () => (
      <View style={styles.fill} onStartShouldSetResponderCapture={watchTouch}>
        <Stage backgroundColor={backgroundColor} />
      </View>
    ),
    [backgroundColor],
  );
  return (
    <Directed rtl={rtl} style={style}>
      {stage}
    </Directed>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
