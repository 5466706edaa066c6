import {StyleSheet, View} from 'react-native';
import {Loader} from '../../basics/Loader';

/** Lies over a sheet that waits. */
export const SheetCover = () => (
  <View style={styles.cover}>
    <Loader loading color="light" />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000cc',
  },
});
