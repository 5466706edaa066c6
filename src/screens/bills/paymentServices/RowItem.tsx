/*
 * Draws one row that can be tapped, with an icon, a title and an arrow that points onward in the
 * reading direction. An empty title gives way to a general name, so the row is not left blank.
 */
import {StyleSheet} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {i18n} from '../../../i18n/i18n';
import {isRtl} from '../../../store/screenInView';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';

interface RowItemProps {
  /** Empty where the organisation has given none. */
  title: string;
  /**
   * The result may be anything, so a handler can return what it started, as the one in Catalogue
   * does for a preview.
   */
  onPress: () => unknown;
}

/** A service, or a group of them. */
export const RowItem = ({title, onPress}: RowItemProps) => (
  <Touchable style={styles.row} onPress={onPress}>
    <Icon icon={Icons.payment} size={20} color={CustomerColors.menuIconColor} />
    <CustomText number fontWeight="bold" style={styles.title}>
      {title || i18n('thirdPartyPayments.paymentService')}
    </CustomText>
    <Icon icon={isRtl() ? Icons.left : Icons.right} size={16} color={Colors.textDark2} />
  </Touchable>
);

/**
 * The title takes the room that the icons leave, which keeps the arrow at the far edge. The height
 * is a minimum, so a title that wraps makes the row taller.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.edge,
    minHeight: 68,
    paddingHorizontal: Spacing.edge,
    backgroundColor: Colors.white,
    borderTopWidth: 1,
    borderTopColor: Colors.lightDivider,
  },
  title: {...Typography.row, flex: 1, color: Colors.textDark},
});
