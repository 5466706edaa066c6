/*
 * Draws one row of an optional icon and a sub-title in light text. A string is wrapped in a
 * heading or in plain text, as `isTitle` says; any other node is placed as it is, so it brings its
 * own style and role. `memo` skips the redraw while the props are identical, which an element
 * created in each render never is.
 */
import {memo, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Typography} from '../../../theme/Typography';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {Title} from '../../basics/Title';

interface SubTitleViewProps {
  subTitle: ReactNode;
  /** The bar above has no title. */
  isTitle?: boolean;
  subTitleAlign?: 'center' | 'flex-start';
  /** A glyph code of `Icons`. */
  subTitleIcon?: string;
  subTitleIconSize?: number;
  hasMargin?: boolean;
}

/** The line under the top bar, on the background of the frame. */
export const SubTitleView = memo(function SubTitleView({
  subTitle,
  isTitle = false,
  subTitleAlign = 'flex-start',
  subTitleIcon,
  subTitleIconSize = 20,
  hasMargin = true,
}: SubTitleViewProps) {
  const Line = isTitle ? Title : CustomText;
  return (
    <View style={[styles.line, {justifyContent: subTitleAlign}, hasMargin && styles.margin]}>
      {subTitleIcon && <Icon icon={subTitleIcon} size={subTitleIconSize} color={Colors.textLight} />}
      {typeof subTitle === 'string' ? <Line style={styles.text}>{subTitle}</Line> : subTitle}
    </View>
  );
});

/**
 * `flexShrink` lets a long text wrap beside the icon instead of running out of the row. The colour
 * follows the spread, so it wins over one in `Typography.row`.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 5, paddingVertical: 5, paddingHorizontal: 15},
  margin: {marginEnd: 5},
  text: {...Typography.row, flexShrink: 1, color: Colors.textLight},
});
