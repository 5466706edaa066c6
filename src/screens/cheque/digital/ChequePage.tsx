import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ActionButtons, type ActionButtonsProps} from '../../../components/basics/ActionButtons';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {Spacing} from '../../../theme/Spacing';

/** A cheque on the whole screen, and what can be done with it at the foot. */
export const ChequePage = ({children, ...buttons}: ActionButtonsProps & {children: ReactNode}) => (
  <View style={styles.page}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    <View style={styles.foot}>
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

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {padding: Spacing.edge},
  foot: {paddingHorizontal: Spacing.edge, paddingBottom: Spacing.edge},
});
