/*
 * Lays out a cheque as scrolling content above a fixed foot with a warning and the buttons, and
 * opens such pages as full-screen modals. showChequePage turns off the modal's own scrolling and
 * padding, because ChequePage brings its own.
 */
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ActionButtons, type ActionButtonsProps} from '../../../components/basics/ActionButtons';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {Spacing} from '../../../theme/Spacing';

interface ChequePageProps extends ActionButtonsProps {
  children: ReactNode;
  /** Stands above the buttons. */
  warning?: ReactNode;
}

/** A cheque on the whole screen, and what can be done with it at the foot. */
export const ChequePage = ({children, warning, ...buttons}: ChequePageProps) => (
  <View style={styles.page}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    <View style={styles.foot}>
      {warning}
      <ActionButtons {...buttons} />
    </View>
  </View>
);

export const showChequePage = (title: string, innerView: (sheet: OpenModal) => ReactNode): void =>
  showModal({
    title,
    fullScreen: true,
    draggable: false,
    innerViewPadding: 0,
    useScrollView: false,
    innerView,
  });

/**
 * With flex 1 the page fills the modal, so the content scrolls in what the foot leaves and the
 * buttons stay in view.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  content: {padding: Spacing.edge},
  foot: {paddingHorizontal: Spacing.edge, paddingBottom: Spacing.edge},
});
