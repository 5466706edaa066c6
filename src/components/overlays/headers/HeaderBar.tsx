import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {i18n} from '../../../i18n/i18n';
import {closeModal} from '../../../store/eventEmitter';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';

interface HeaderBarProps {
  backgroundColor: string;
  closeColor?: string;
  closeIcon?: string;
  closeSize?: number;
  /** What the close button closes; every open sheet when absent. */
  sheet?: Pick<OpenModal, 'close'>;
  children?: ReactNode;
}

/** What the headers of sheets have in common: their height, and the close button at the end. */
export const HeaderBar = ({
  backgroundColor,
  closeColor,
  closeIcon = Icons.generalMedium.close,
  closeSize = Constants.topBarIconSize(),
  sheet,
  children,
}: HeaderBarProps) => (
  <View style={[styles.bar, {backgroundColor}]}>
    <View style={styles.content}>{children}</View>
    <Touchable
      accessibilityLabel={AccessibilityLabels.MODAL_CLOSE_BUTTON}
      accessibilityHint={i18n('general.close')}
      style={styles.close}
      onPress={() => (sheet ? sheet.close() : closeModal())}
    >
      <Icon icon={closeIcon} size={closeSize} color={closeColor} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', width: '100%', minHeight: 65},
  content: {flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center'},
  close: {width: 65, alignItems: 'center', justifyContent: 'center'},
});
