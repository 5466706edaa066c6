/*
 * Draws the top row of a sheet: a title of at most two lines, or three with large text, and a
 * close button laid over the end of the row. The colours come from the sheet's options, and a
 * press on the button goes to onClose.
 */
import {StyleSheet, View} from 'react-native';
import type {ModalOptions} from '../../../core/overlays/modalOptions';
import {hasLargeText} from '../../../theme/forText';
import {CustomText} from '../../basics/CustomText';
import {CloseButton} from '../headers/CloseButton';

type SheetHeaderProps = Pick<
  ModalOptions,
  'title' | 'titleColor' | 'titleAlign' | 'headerColor' | 'closeButtonColor'
> & {onClose: () => void};

/**
 * Without a closeButtonColor, the button takes the colour of the title. An empty title gets no
 * heading role.
 */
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
    <CloseButton color={closeButtonColor} style={styles.close} onPress={onClose} />
  </View>
);

/**
 * The side padding of 62 is the button's width of 50 plus its 12 from the edge, so these change
 * together.
 */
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
  close: {position: 'absolute', end: 12, width: 50, height: 50},
});
