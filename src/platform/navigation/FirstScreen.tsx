import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Hosted} from './Hosted';
import {Navigation} from './host';
import {Layer} from './Layer';
import {SideDrawer} from './SideDrawer';
import type {Base} from './state';
import {swipeHandlers} from './swipe';

/** Wide, because Android takes a swipe that begins within some 40 units of the edge for its own back gesture. */
const DRAWER_REACH = 80;
const openDrawer = () => Navigation.setDrawer({visible: true, enabled: true});

/** The screen at the bottom of the stack, with or without its drawer. */
export const FirstScreen = ({scene, drawer, rtl}: Base & {kind: 'screen'} & {rtl: boolean}) => {
  const swipe = useMemo(
    () => swipeHandlers({rtl, way: 'in', reach: DRAWER_REACH, onSwipe: openDrawer}),
    [rtl],
  );
  return (
    <>
      <Layer reach={drawer?.visible ? 'inSight' : 'open'}>
        <View style={styles.fill} {...(drawer?.enabled ? swipe : undefined)}>
          <Hosted scene={scene} still />
        </View>
      </Layer>
      {drawer && <SideDrawer drawer={drawer} rtl={rtl} />}
    </>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
