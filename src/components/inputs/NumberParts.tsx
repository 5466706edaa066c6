import type {Ref, RefObject} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {CustomTextInput} from './CustomTextInput';
import type {CustomTextInputProps} from './textInput/props';

interface Part extends CustomTextInputProps {
  value: string;
  /** How many digits it has. */
  maxLength: number;
  ref?: Ref<CustomTextInput>;
}

interface NumberPartsProps {
  parts: readonly Part[];
  fields: RefObject<(CustomTextInput | null)[]>;
  /** Stands between two parts. */
  dash?: string;
  style?: StyleProp<ViewStyle>;
}

const DIGIT_WIDTH = 20;
const LEAST_WIDTH = 44;

/**
 * The parts of a number, with a field for each. What is typed goes on from one to the next, and a deletion goes back, as
 * if they were one.
 */
export const NumberParts = ({parts, fields, dash, style}: NumberPartsProps) => {
  const hasRoom = (index: number): boolean =>
    (fields.current[index]?.text.length ?? 0) < (parts[index]?.maxLength ?? 0);
  return (
    <View style={[styles.row, style]}>
      {parts.map(({ref, onChangeText, ...part}, index) => (
        <View
          key={index}
          style={[
            styles.part,
            {flexGrow: part.maxLength, flexBasis: Math.max(part.maxLength * DIGIT_WIDTH, LEAST_WIDTH)},
          ]}
        >
          {index > 0 && dash && <CustomText style={styles.dash}>{dash}</CustomText>}
          <CustomTextInput
            {...part}
            ref={field => {
              fields.current[index] = field;
              if (typeof ref === 'function') ref(field);
            }}
            keyboardType="number-pad"
            onChangeText={text => {
              onChangeText?.(text);
              if (text.length === part.maxLength && hasRoom(index + 1)) fields.current[index + 1]?.goOn();
            }}
            passOn={(key, by, isInside) => {
              // One key too many inside a part doesn't replace the next one.
              if (!isInside || hasRoom(index + by)) fields.current[index + by]?.type(key, by);
            }}
            backgroundStyles={styles.field}
          />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  part: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, minWidth: LEAST_WIDTH},
  dash: {...Typography.title, width: 12, textAlign: 'center'},
  field: {flex: 1, minWidth: 0},
});
