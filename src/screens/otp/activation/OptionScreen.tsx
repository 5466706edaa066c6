/*
 * Lays out a help text above a scrolling list of options that run from edge to edge. The frame
 * props are spread first, so the margin, padding and footer style set here win over them. The
 * loader stands outside the ScrollView and doesn't scroll with the options.
 */
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import type {ScreenViewProps} from '../../../components/frame/screenView/props';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';

interface OptionScreenProps extends Pick<ScreenViewProps, 'subTitle' | 'subTitleIcon' | 'footerButtons'> {
  /** What to choose. */
  help: string;
  children: ReactNode;
  /** Drawn over the whole screen. */
  loader?: ReactNode;
}

/** A few things to choose from. */
export const OptionScreen = ({help, children, loader, ...frame}: OptionScreenProps) => (
  <ScreenView {...frame} hasMargin={false} paddingHorizontal={0} footerButtonsStyle="flat">
    <ScrollView>
      <CustomText style={styles.help}>{help}</CustomText>
      {children}
    </ScrollView>
    {loader}
  </ScreenView>
);

/**
 * The frame has no horizontal padding, so the help text brings its own.
 */
const styles = StyleSheet.create({
  help: {...Typography.text, padding: Spacing.edge, color: Colors.textDark2},
});
