import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {faceHeight, faceWidth} from './SliderStyles';

export interface FaceBoxProps {
  radius: number;
  onPress?: () => void;
  /** What a press does, for a screen reader. */
  label?: string;
  /** All that is written on the face: a screen reader reads this instead of the single parts. */
  text?: string;
  /** Texts and pictures let presses through; buttons take their own. */
  children: ReactNode;
}

/** For the parts that `text` already contains: a screen reader skips them. */
export const partOfText = {'aria-hidden': true} as const;

/** The white card on which a face is drawn. */
export const FaceBox = ({radius, onPress, label, text, children}: FaceBoxProps) => {
  const look: ViewStyle = {borderRadius: radius};
  const heard = {accessibilityLabel: text ?? label, accessibilityHint: text && label};
  return (
    <View style={styles.size}>
      {onPress ? (
        <Pressable {...heard} role="button" style={[styles.card, look]} onPress={onPress} />
      ) : (
        <View {...heard} accessible={text !== undefined} role="group" style={[styles.card, look]} />
      )}
      <View style={[styles.content, look]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  size: {width: faceWidth, height: faceHeight},
  card: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.12)',
  },
  content: {flex: 1, overflow: 'hidden', pointerEvents: 'box-none'},
});
