import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Spacing} from '../../../theme/Spacing';
import {BankHeader} from './BankHeader';

interface OtpPageProps {
  /**
   * Default: the title with which the screen was opened. A sheet needs another one: that of the screen below it may ask
   * for another code.
   */
  title?: string;
  /** Absent if the page has no back button. */
  onBack?: () => void;
  /** Drawn above the emblem. */
  top?: ReactNode;
  children: ReactNode;
}

/** The pages around the generator's password: the bank's emblem, and under it what to type. */
export const OtpPage = ({title, onBack, top, children}: OtpPageProps) => (
  <ScreenView
    title={title}
    backgroundImage={CustomerImages.otpHomeBackground}
    backgroundImageOpacity={1}
    backgroundColor={Colors.white}
    contentBackgroundColor={Colors.transparent}
    safeAreaTopColor={Colors.transparent}
    safeAreaBottomColor={CustomerColors.primary}
    topBarColor={Colors.transparent}
    topBarVisible={onBack !== undefined}
    onNavigationPress={onBack}
    hasMargin={false}
    hasRadius={false}
    paddingHorizontal={0}
  >
    {top}
    <View style={styles.head}>
      <BankHeader />
    </View>
    <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </ScreenView>
);

const styles = StyleSheet.create({
  head: {flexGrow: 1, justifyContent: 'center'},
  // As high as its content, as long as there is room.
  panel: {
    flexGrow: 0,
    flexShrink: 1,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    backgroundColor: CustomerColors.primary,
  },
  content: {
    flexGrow: 1,
    minHeight: 380,
    paddingVertical: Spacing.groups,
    paddingHorizontal: Spacing.edge,
  },
});
