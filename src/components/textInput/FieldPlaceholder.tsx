import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {CustomText} from '../CustomText';

/** Lies over an empty input, with a star when the customer has to fill it. */
export const FieldPlaceholder = ({text, required}: {text?: string; required?: boolean}) => (
  <View style={styles.row} pointerEvents="none" aria-hidden>
    {required && (
      <CustomText resizable={false} style={styles.star}>
        *
      </CustomText>
    )}
    <CustomText resizable={false} numberOfLines={1} style={styles.text}>
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  row: {...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10},
  star: {marginEnd: 5, fontSize: 13, color: '#FD6067', transform: [{translateY: 3}]},
  text: {flexShrink: 1, fontSize: 13, color: Colors.textSemiDark},
});
