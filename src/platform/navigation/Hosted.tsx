import {useEffect, useLayoutEffect, useMemo, useRef, type ComponentType} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {moveFocusTo, TitleContext} from '../reach';
import {FreeEdges} from './FreeEdges';
import {views} from './host';
import {OpenedWith} from './OpenedWith';
import {CoverableScreen} from './ScreenCover';
import type {Scene} from './state';
import type {HostedProps} from './types';

interface Props {
  scene: Scene;
  /** Appears without an animation. */
  still?: boolean;
  /** The animation has ended: a screen reader can start at the title. */
  inPlace?: boolean;
}

/** One screen or overlay with what its opener passed to it, below the status bar unless it draws behind that. */
export const Hosted = ({scene, still = false, inPlace = scene.settled}: Props) => {
  const {id, life, passProps, options} = scene;
  const Screen = scene.Screen as ComponentType<HostedProps>;
  const {top} = useSafeAreaInsets();
  const {statusBar} = options;
  const isBelow = statusBar?.visible === true && !statusBar.drawBehind;

  useEffect(() => {
    if (still) views.arrived(id, life);
  }, [still, id, life]);
  useLayoutEffect(() => () => views.unmounted(id, life), [id, life]);

  const title = useRef<View>(null);
  useEffect(() => {
    if (inPlace) moveFocusTo(title.current);
  }, [inPlace]);

  const content = useMemo(() => <Screen {...passProps} componentId={id} />, [Screen, passProps, id]);
  return (
    <CoverableScreen>
      {isBelow && <View style={{height: top, backgroundColor: statusBar.backgroundColor}} />}
      <FreeEdges top={isBelow}>
        <TitleContext value={title}>
          <OpenedWith value={passProps}>{content}</OpenedWith>
        </TitleContext>
      </FreeEdges>
    </CoverableScreen>
  );
};
