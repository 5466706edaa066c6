import type {ReactNode, Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';

interface CaptureViewProps {
  /** The view to capture as a picture. */
  ref: Ref<View>;
  children: ReactNode;
}

/**
 * Draws its content outside the screen, so that it can be captured as a picture. It is 400 units wide on every phone.
 */
export const CaptureView = ({ref, children}: CaptureViewProps) => (
  <View aria-hidden style={styles.besideScreen}>
    <View ref={ref} collapsable={false} style={styles.picture}>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  // Placed by its lower edge, so that it grows upwards: otherwise a sheet in the browser could scroll down to it.
  besideScreen: {position: 'absolute', left: 2000, bottom: 0, pointerEvents: 'none'},
  picture: {width: 400, backgroundColor: Colors.white},
});
