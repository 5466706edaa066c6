/*
 * Draws one pressable row of an address-book list: a photo or a placeholder icon, the name if
 * there is one, the number and an optional mark. The row keeps no state of its own; a press hands
 * the same row object back through onPress. A mark colours the edge of the row and adds a line of
 * text below the number.
 */
import {Image, StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {listRow} from '../../theme/listRow';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';
import type {PhoneRow} from './phoneRows';

/** Further information about a number, such as its operator. */
export interface NumberMark {
  text: string;
  textColor: string;
  /** Colour of the row's edge. */
  color?: string;
}

interface PhoneContactRowProps {
  row: PhoneRow;
  mark?: NumberMark;
  onPress: (row: PhoneRow) => void;
}

export const PhoneContactRow = ({row, mark, onPress}: PhoneContactRowProps) => {
  // The number is drawn from digits, the form to dial, while onPress passes the whole row, so the
  // caller can still use the number as it was written.
  const {name, digits, thumbnail} = row;
  return (
    <Touchable
      style={[styles.row, mark && [styles.kind, {borderStartColor: mark.color}]]}
      onPress={() => onPress(row)}
    >
      {thumbnail ? (
        <Image source={{uri: thumbnail}} style={styles.picture} />
      ) : (
        <Icon icon={Icons.userCircle} size={50} color={Colors.lightGray} />
      )}
      <View style={styles.texts}>
        {name !== '' && (
          <CustomText fontWeight="bold" style={styles.text}>
            {name}
          </CustomText>
        )}
        <CustomText number style={styles.text}>
          {localizeNumbers(digits)}
        </CustomText>
        {mark && <CustomText style={[styles.text, {color: mark.textColor}]}>{mark.text}</CustomText>}
      </View>
    </Touchable>
  );
};

/**
 * The photo has the size of the placeholder icon, 50 by 50, so the texts start at the same place
 * in both cases. Its radius of 25, half the side, makes it a circle.
 */
const styles = StyleSheet.create({
  row: listRow,
  kind: {borderStartWidth: 4},
  picture: {width: 50, height: 50, borderRadius: 25},
  texts: {flex: 1, minWidth: 0},
  text: {...Typography.row, color: Colors.textDark},
});
