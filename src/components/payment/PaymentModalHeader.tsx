import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {Colors} from '../../theme/Colors';
import {HeaderBar} from '../overlays/headers/HeaderBar';

export interface PaymentModalHeaderProps {
  /** What the close button closes; every open sheet when absent. */
  modalRef?: Pick<OpenModal, 'close'>;
  titleView?: ReactNode;
  /** At the start, such as a back button. */
  actionView?: ReactNode;
  headerBackgroundColor?: string;
  closeButtonColor?: string;
}

/** The header of each step of a payment. */
export const PaymentModalHeader = ({
  modalRef,
  titleView,
  actionView,
  headerBackgroundColor = Colors.white,
  closeButtonColor,
}: PaymentModalHeaderProps) => (
  <HeaderBar backgroundColor={headerBackgroundColor} closeColor={closeButtonColor} sheet={modalRef}>
    <View style={styles.action}>{actionView}</View>
    <View style={styles.title}>{titleView}</View>
  </HeaderBar>
);

const styles = StyleSheet.create({
  // As wide as the close button, so that the title stands in the middle.
  action: {flexDirection: 'row', alignSelf: 'stretch', minWidth: 65},
  title: {flex: 1, minWidth: 0, alignItems: 'center', justifyContent: 'center', paddingVertical: 5},
});
