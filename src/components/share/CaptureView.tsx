import type {ReactNode, Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';

interface CaptureViewProps {
  /** What becomes the picture. */
  ref: Ref<View>;
  children: ReactNode;
}

/** Draws a picture beside the screen: 400 units wide on every phone, and as high as its content. */
export const CaptureView = ({ref, children}: CaptureViewProps) => (
  <View aria-hidden style={styles.besideScreen}>
    <View ref={ref} collapsable={false} style={styles.picture}>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  // Upwards from where it stands: below, a sheet in the browser would scroll to it.
  besideScreen: {position: 'absolute', left: 2000, bottom: 0, pointerEvents: 'none'},
  picture: {width: 400, backgroundColor: Colors.white},
});
