import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {closeModal} from '../../../store/eventEmitter';
import {CloseButton} from './CloseButton';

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
  closeIcon,
  closeSize,
  sheet,
  children,
}: HeaderBarProps) => (
  <View style={[styles.bar, {backgroundColor}]}>
    <View style={styles.content}>{children}</View>
    <CloseButton
      icon={closeIcon}
      size={closeSize}
      color={closeColor}
      style={styles.close}
      onPress={() => (sheet ? sheet.close() : closeModal())}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', width: '100%', minHeight: 65},
  content: {flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center'},
  close: {width: 65},
});
