import {useCallback, useEffect, useLayoutEffect, useMemo, useState} from 'react';
import type {ComponentType, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import {Coverable} from '../reach';
import {views} from './host';
import {CoverContext, type CoverScreen} from './ScreenCover';
import type {Scene} from './state';
import type {HostedProps} from './types';

interface Props {
  scene: Scene;
  /** It is in place as soon as it is drawn. */
  still?: boolean;
}

/** One screen or overlay with what its opener passed to it, below the status bar unless it draws behind that. */
export const Hosted = ({scene, still = false}: Props) => {
  const {id, life, passProps, options} = scene;
  const Screen = scene.Screen as ComponentType<HostedProps>;
  const insets = useSafeAreaInsets();
  const {statusBar} = options;
  const isBelow = statusBar?.visible === true && !statusBar.drawBehind;

  useEffect(() => {
    if (still) views.arrived(id, life);
  }, [still, id, life]);
  useLayoutEffect(() => () => views.unmounted(id, life), [id, life]);

  const content = useMemo(() => <Screen {...passProps} componentId={id} />, [Screen, passProps, id]);
  const top = isBelow ? 0 : insets.top;
  const insetsInside = useMemo(() => ({...insets, top}), [insets, top]);
  const [cover, setCover] = useState<ReactNode>(null);
  const coverScreen = useCallback<CoverScreen>(next => {
    setCover(next);
    return () => setCover((current: ReactNode) => (current === next ? null : current));
  }, []);
  return (
    <>
      <Coverable covered={cover !== null} pointerEvents="box-none" style={styles.fill}>
        {isBelow && <View style={{height: insets.top, backgroundColor: statusBar.backgroundColor}} />}
        <SafeAreaInsetsContext.Provider value={insetsInside}>
          <CoverContext value={coverScreen}>{content}</CoverContext>
        </SafeAreaInsetsContext.Provider>
      </Coverable>
      {cover}
    </>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
