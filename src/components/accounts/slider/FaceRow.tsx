import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {CustomText} from '../../basics/CustomText';
import {DashView} from '../../basics/DashView';
import {lines} from './SliderStyles';

export interface OnSide {
  side: keyof typeof lines;
}

interface FaceRowProps extends OnSide {
  label: string;
  /** Presses go through it to the card. */
  value?: ReactNode;
  /** What stands at the end and takes its own presses. */
  children?: ReactNode;
}

/** A label and its value, joined by a dashed line. */
export const FaceRow = ({side, label, value, children}: FaceRowProps) => (
  <View style={[styles.row, {height: lines[side].height}]}>
    <View accessible style={styles.still}>
      <CustomText
        resizable={false}
        numberOfLines={1}
        style={[styles.label, {fontSize: lines[side].fontSize}]}
      >
        {label}
      </CustomText>
      <DashView />
      {value}
    </View>
    {children}
  </View>
);

interface FaceValueProps extends OnSide {
  children: string;
  color?: string;
}

export const FaceValue = ({side, children, color = Colors.textDark2}: FaceValueProps) => (
  <CustomText
    resizable={false}
    numberOfLines={1}
    fontWeight="bold"
    style={[styles.value, {color, fontSize: lines[side].fontSize}]}
  >
    {children}
  </CustomText>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none'},
  still: {flex: 1, flexDirection: 'row', alignItems: 'center', pointerEvents: 'none'},
  // A long label is cut before a digit of the value is.
  label: {flexShrink: 100, color: Colors.textSemiDark},
  value: {flexShrink: 1},
});
