import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '../../../theme/Colors';
import {Loader} from '../../basics/Loader';
import {WayOut} from '../../basics/WayOut';

interface SheetCoverProps {
  /** The sheet goes on behind a black clock, which has to stay readable. */
  isBright: boolean;
  onClose?: () => void;
}

/** Covers a sheet while it waits. */
export const SheetCover = ({isBright, onClose}: SheetCoverProps) => {
  const {top} = useSafeAreaInsets();
  return (
    <View style={[styles.cover, isBright && styles.bright]}>
      <Loader loading color={isBright ? 'dark' : 'light'} />
      {onClose && (
        <WayOut
          color={isBright ? Colors.textDark : Colors.white}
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
  bright: {backgroundColor: Colors.brightVeil},
});
