/*
 * Draws a white frame with a coloured edge on its start side, the title on a tab, and the children
 * below. One `backgroundColor` colours both the edge and the tab, while the title itself is white.
 * The arrow stands below the frame, centred, so that boxes stacked one after another read as a
 * chain.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

interface GroupBoxProps {
  /**
   * Without a title the tab is still drawn, just with no text on it.
   */
  title?: string;
  /** The colour of the title and the edge. */
  backgroundColor?: string;
  /** Draws an arrow to the next group. */
  arrowDown?: boolean;
  children: ReactNode;
}

/** A box with its title on a tab. */
export const GroupBox = ({
  title = '',
  backgroundColor = Colors.light,
  arrowDown,
  children,
}: GroupBoxProps) => (
  <View>
    <View style={[styles.frame, {borderStartColor: backgroundColor}]}>
      <View style={[styles.tab, {backgroundColor}]}>
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
    {arrowDown && <Icon icon={Icons.down} size={25} color={CustomerColors.primary} style={styles.arrow} />}
  </View>
);

/**
 * Start and end instead of left and right: edge and tab change sides together in a right-to-left
 * layout.
 */
const styles = StyleSheet.create({
  frame: {borderStartWidth: 5, borderRadius: 5, backgroundColor: Colors.white},
  tab: {
    alignSelf: 'flex-start',
    paddingHorizontal: Spacing.edge,
    borderTopEndRadius: 5,
    borderBottomEndRadius: 5,
  },
  title: {...Typography.text, color: Colors.white},
  content: {paddingHorizontal: Spacing.edge, paddingVertical: Spacing.tight},
  arrow: {alignSelf: 'center', marginTop: Spacing.tight},
});
