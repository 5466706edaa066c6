import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {FreeEdges} from './FreeEdges';
import {createOutlet, useOutlet} from './outlet';

/** A place at the bottom edge, below all screens and overlays, for notices that stay until the customer closes them. */
export const FootOutlet = createOutlet();

/** Makes room for what is drawn in `FootOutlet`, so that it covers no part of a screen. */
export const AboveFoot = ({children}: {children: ReactNode}) => {
  const [foot, draw] = useOutlet();
  const {bottom} = useSafeAreaInsets();
  const hasFoot = foot !== null;
  return (
    <>
      <FreeEdges bottom={hasFoot}>
        <View style={styles.fill}>
          <FootOutlet value={draw}>{children}</FootOutlet>
        </View>
      </FreeEdges>
      {hasFoot && <View style={{paddingBottom: bottom}}>{foot}</View>}
    </>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
