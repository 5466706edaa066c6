import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '../../../theme/Colors';
import {Loader} from '../../basics/Loader';
import {WayOut} from '../../basics/WayOut';

/** Covers a sheet while it waits. */
export const SheetCover = ({onClose}: {onClose?: () => void}) => {
  const {top} = useSafeAreaInsets();
  return (
    <View style={styles.cover}>
      <Loader loading color="light" />
      {onClose && (
        <WayOut
          color={Colors.white}
          // In the same place as the close button of the header.
          style={{top: top + 10, end: 12}}
          onPress={onClose}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.darkVeil,
  },
});
