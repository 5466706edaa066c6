/*
 * Draws a dashed frame with a hint over its parent, fading in over 300 ms and out over 200. The
 * colour of the frame follows `isValid`; the caller decides when to show it.
 */
import {StyleSheet} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {FadingView} from '../../../components/basics/FadingView';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';

/** Lies over the favourites while another entry is dragged, and tells whether it would become one of them. */
export const DropHere = ({visible, isValid}: {visible: boolean; isValid: boolean}) => (
  <FadingView visible={visible} duration={visible ? 300 : 200} style={styles.layer}>
    <CustomText
      fontWeight="bold"
      style={[styles.border, {borderColor: isValid ? Colors.succeedTextColor : Colors.lightDivider}]}
    >
      {i18n('favorite.dropHere')}
    </CustomText>
  </FadingView>
);

/**
 * Without `pointerEvents: 'none'` the layer would take the touches meant for what lies below it.
 */
const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, padding: 10, backgroundColor: Colors.white, pointerEvents: 'none'},
  border: {
    flex: 1,
    lineHeight: 94,
    borderWidth: 3,
    borderStyle: 'dashed',
    borderRadius: 15,
    textAlign: 'center',
    color: Colors.textDark2,
  },
});
