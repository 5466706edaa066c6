import {StyleSheet} from 'react-native';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';

interface CopyButtonProps {
  /** What is copied, for a screen reader. */
  label: string;
  onPress: () => unknown;
}

/** Stands beside the value that it copies. */
export const CopyButton = ({label, onPress}: CopyButtonProps) => (
  <Touchable
    accessibilityLabel={`${i18n('general.copy')} ${label}`}
    style={styles.button}
    onPress={() => onPress()}
  >
    <Icon icon={Icons.generalMedium.copy} size={20} color={Colors.textDark} resizable={false} />
  </Touchable>
);

const styles = StyleSheet.create({
  // Wide enough for a finger, but no higher than its row: the button in the next row copies something else.
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: 12,
    marginStart: -7,
    marginEnd: -12,
  },
});
