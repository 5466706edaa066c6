/*
 * Builds the rows for the back of a face and the bar that goes under it. Both are plain functions
 * that return elements, so callers place the result directly in their own markup.
 */
import type {ReactElement, ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ReadFirst} from '../../basics/ReadFirst';
import {Touchable} from '../../basics/Touchable';
import {CopyButton} from './CopyButton';
import {FaceRow, FaceValue} from './FaceRow';
import {faceWidth} from './SliderStyles';

/** What a row says of a value that the bank hasn't given. */
export const NOTHING = '- - -';

/**
 * A string is wrapped in `FaceValue`, while an element is placed as it is. Without `onCopy` the
 * row has no copy button.
 */
const getCardAndDepositBackData = (label: string, value: string | ReactElement, onCopy?: () => unknown) => (
  <FaceRow
    side="back"
    label={label}
    value={typeof value === 'string' ? <FaceValue side="back">{value}</FaceValue> : value}
  >
    {onCopy && <CopyButton label={label} onPress={onCopy} />}
  </FaceRow>
);

/**
 * Gives nothing to draw when there is neither a view nor a button. The button also needs
 * `onPress`; a view alone is shown without it.
 */
const getCardAndDepositBottomToolbar = (
  backgroundColor: string | undefined,
  footerView: ReactNode,
  footerButton: ReactNode,
  onPress?: () => unknown,
) =>
  (footerView || footerButton) && (
    <ReadFirst leadsOn>
      <Touchable activeOpacity={0.6} style={[styles.toolbar, {backgroundColor}]} onPress={() => onPress?.()}>
        {footerView}
        {onPress && footerButton}
      </Touchable>
    </ReadFirst>
  );

/** What the faces of cards and deposits have in common. */
export const ViewUtils = {getCardAndDepositBackData, getCardAndDepositBottomToolbar};

const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: faceWidth,
    height: 50,
    marginTop: 15,
    paddingHorizontal: 15,
    borderRadius: 5,
  },
});
