import {StyleSheet, View} from 'react-native';
import type {ModalOptions} from '../../../core/overlays/modalOptions';
import {i18n} from '../../../i18n/i18n';
import {Constants} from '../../../theme/Constants';
import {hasLargeText} from '../../../theme/forText';
import {Icons} from '../../../theme/Icons';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';

type SheetHeaderProps = Pick<
  ModalOptions,
  'title' | 'titleColor' | 'titleAlign' | 'headerColor' | 'closeButtonColor'
> & {onClose: () => void};

export const SheetHeader = ({
  title,
  titleColor,
  titleAlign,
  headerColor,
  closeButtonColor = titleColor,
  onClose,
}: SheetHeaderProps) => (
  <View style={[styles.header, {backgroundColor: headerColor, justifyContent: titleAlign}]}>
    <CustomText
      role={title ? 'heading' : undefined}
      numberOfLines={hasLargeText ? 3 : 2}
      maxFontSizeMultiplier={1.3}
      style={[styles.title, {color: titleColor}]}
    >
      {title}
    </CustomText>
    <Touchable
      accessibilityLabel={AccessibilityLabels.MODAL_CLOSE_BUTTON}
      accessibilityHint={i18n('general.close')}
      style={styles.close}
      onPress={onClose}
    >
      <Icon icon={Icons.generalMedium.close} size={Constants.topBarIconSize()} color={closeButtonColor} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 70,
    paddingVertical: 10,
    // A long title keeps clear of the close button, and stays in the middle.
    paddingHorizontal: 62,
  },
  title: {flex: 1, paddingHorizontal: 5, fontSize: 16, lineHeight: 25, textAlign: 'center'},
  close: {
    position: 'absolute',
    end: 12,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
